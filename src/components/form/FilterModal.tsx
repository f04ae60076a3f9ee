import { type ReactNode, useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { TitleModal } from '@/components/dialog/TitleModal'
import { Text } from '@/components/text/Text'
import type { DistrictOption } from '@/services/endpoints/stations.records'
import { Colors, Dimension } from '@/theme/index'
import { toggled } from '@/utils/toggled'
import { FilterButtons } from './filter/FilterButtons'
import { FilterTrigger } from './filter/FilterTrigger'
import { RegionPicker } from './station-filter/RegionPicker'
import { useRegions } from './station-filter/regions'

const services = [
  { label: '质量监管', key: 'isQuality' },
  { label: '智慧金融', key: 'isFinance' },
] as const

type Service = (typeof services)[number]['key']

export interface ServiceFilterResult {
  /** In the order in which they were chosen. */
  service: Service[]
  /** The chosen regions from the top down, joined. */
  address?: string
}

interface Props {
  /** Without regions only services are offered. */
  options?: readonly DistrictOption[]
  onConfirm: (filter: ServiceFilterResult) => void
  /** The trigger in place of a funnel. */
  children?: ReactNode
}

/** Filters stations by service and region. What was chosen stays when the sheet closes. */
export function FilterModal({ options = [], onConfirm, children }: Props) {
  const [open, setOpen] = useState(false)
  const [chosen, setChosen] = useState<Service[]>([])
  const [confirmed, setConfirmed] = useState(0)
  const { reset: resetRegions, ...regions } = useRegions(options)

  function toggle(service: Service) {
    setChosen(toggled(chosen, service))
  }

  function reset() {
    setChosen([])
    resetRegions()
  }

  function confirm() {
    const address = regions.path.map(({ value }) => value).join('')
    onConfirm({ service: chosen, ...(address && { address }) })
    setConfirmed(chosen.length + (address ? 1 : 0))
    setOpen(false)
  }

  return (
    <>
      <FilterTrigger count={confirmed} onPress={() => setOpen(true)}>
        {children}
      </FilterTrigger>
      <TitleModal title="筛选" visible={open} onClose={() => setOpen(false)} maskClosable isSafeArea>
        <View style={styles.content}>
          <Text style={styles.heading}>服务</Text>
          <View style={styles.services}>
            {services.map(({ label, key }) => (
              <Pressable
                key={key}
                role="checkbox"
                aria-checked={chosen.includes(key)}
                onPress={() => toggle(key)}
                style={[styles.chip, chosen.includes(key) && styles.chosenChip]}
              >
                <Text style={[styles.chipText, chosen.includes(key) && styles.chosenText]}>{label}</Text>
              </Pressable>
            ))}
          </View>
          <View style={styles.regions}>
            <RegionPicker {...regions} />
          </View>
        </View>
        <FilterButtons onReset={reset} onConfirm={confirm} />
      </TitleModal>
    </>
  )
}

const styles = StyleSheet.create({
  content: { height: Dimension.deviceH - 280 },
  heading: {
    marginLeft: 16,
    marginBottom: 14,
    fontSize: 14,
    lineHeight: 20,
    fontWeight: 'bold',
    color: Colors.txtDark,
  },
  services: { flexDirection: 'row', marginLeft: 16 },
  chip: {
    height: 32,
    marginRight: 16,
    paddingHorizontal: 8,
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 16,
    borderColor: Colors.borderDark,
  },
  chosenChip: { borderColor: Colors.blue },
  chipText: { fontSize: 14, lineHeight: 20, color: '#323233' },
  chosenText: { color: Colors.blue },
  regions: { flex: 1, marginTop: 26 },
})
