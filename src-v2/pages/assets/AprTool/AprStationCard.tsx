import type { ReactNode } from 'react'
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import picture from '@/assets/img/device/icon-inverter.png'
import { StationTags } from '@/components/station/StationTags'
import { Text } from '@/components/text/Text'
import type { AprStation } from '@/services/endpoints/assets.records'
import { Colors } from '@/theme'
import { MISSING } from '@/utils/number'
import { tagsOf } from './rates'

interface Props {
  station: AprStation['station']
  showIcon?: boolean
  style?: StyleProp<ViewStyle>
  /** At the right. */
  children: ReactNode
}

/** A station by its name, its place and its size. */
export const AprStationCard = ({ station, showIcon = true, style, children }: Props) => (
  <View style={[styles.row, style]}>
    <View style={styles.station}>
      <View style={styles.name}>
        {showIcon && <Image source={picture} fadeDuration={0} style={styles.picture} />}
        <Text numberOfLines={1} style={styles.title}>
          {station?.name || MISSING}
        </Text>
      </View>
      <StationTags tags={tagsOf(station ?? {})} />
    </View>
    {children}
  </View>
)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 81,
    marginHorizontal: 16,
    paddingVertical: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#EDEDED',
  },
  station: { flex: 1, gap: 8 },
  name: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  picture: { width: 16, height: 16 },
  title: { flexShrink: 1, fontSize: 16, lineHeight: 22, fontWeight: 'bold', color: Colors.txtDark },
})
