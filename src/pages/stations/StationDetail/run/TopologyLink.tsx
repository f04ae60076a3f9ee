import { Image, Pressable, StyleSheet } from 'react-native'
import arrow from '@/assets/img/common/arrow_right.png'
import picture from '@/assets/img/run/topology.png'
import { Text } from '@/components/text/Text'
import { useNavigate } from '@/hooks/useNavigate'
import { Colors } from '@/theme'

interface Props {
  /** Without a system, the link shows the whole station. */
  systemId?: string | number
  systemName?: string
  stationId?: string | number
  /** Leaves room for a neighbour. */
  narrow?: boolean
}

/** Leads to the picture of how devices are connected. */
export function TopologyLink({ systemId, systemName, stationId, narrow }: Props) {
  const navigate = useNavigate()
  const open = () =>
    navigate('SingleStationInfo', {
      ...(systemId ? { id: systemId, systemName, showTab: true } : { id: stationId, showTab: false }),
      isOverviewProgress: false,
      initKey: 'topography',
      detailTitle: '拓扑图',
    })
  return (
    <Pressable role="link" onPress={open} style={[styles.link, narrow && styles.narrow]}>
      <Image source={picture} fadeDuration={0} style={styles.picture} />
      <Text style={[styles.text, narrow && styles.narrowText]}>{narrow ? '查看拓扑图' : '点击查看拓扑图'}</Text>
      {!narrow && <Image source={arrow} fadeDuration={0} />}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    flexGrow: 1,
    minHeight: 50,
    paddingHorizontal: 16,
    borderRadius: 8,
    backgroundColor: Colors.white,
  },
  narrow: {
    flexGrow: 0,
    flexDirection: 'column',
    justifyContent: 'center',
    gap: 4,
    paddingVertical: 10,
    paddingHorizontal: 12,
  },
  picture: { width: 24, height: 24 },
  text: { flex: 1, fontSize: 14, lineHeight: 20, color: Colors.txtDark },
  narrowText: { flex: 0, fontSize: 12, lineHeight: 18 },
})
