import { useMemo, useState } from 'react'
import { Pressable, ScrollView, StyleSheet, View } from 'react-native'
import { Charts } from '@/components/chart/Charts'
import { Text } from '@/components/text/Text'
import { LedgerDeviceListModal } from '@/pages/assets/StationLedger/LedgerDeviceListModal'
import type { LedgerDeviceStatistics } from '@/services/endpoints/ledger.records'
import { Colors } from '@/theme'
import { auxiliaryCounts, COLORS, type DeviceCount, inverterCounts, option } from './deviceCounts'

/** The devices of a station in two rings; a slice or its name opens the list behind it. */
export function LedgerDeviceChartTab({ data }: { data: LedgerDeviceStatistics }) {
  const [listed, setListed] = useState<DeviceCount>()
  const [open, setOpen] = useState(false)
  const inverters = useMemo(() => inverterCounts(data), [data])
  const auxiliaries = useMemo(() => auxiliaryCounts(data), [data])

  function list(count: DeviceCount) {
    setListed(count)
    setOpen(true)
  }

  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.cards}>
      <RingCard title="光伏逆变器" counts={inverters} onPress={list} />
      <RingCard title="辅助设备" counts={auxiliaries} onPress={list} />
      <LedgerDeviceListModal
        visible={open}
        title={listed?.title ?? ''}
        devices={listed?.devices ?? []}
        onClose={() => setOpen(false)}
      />
    </ScrollView>
  )
}

interface RingCardProps {
  title: string
  counts: readonly DeviceCount[]
  onPress: (count: DeviceCount) => void
}

function RingCard({ title, counts, onPress }: RingCardProps) {
  const options = useMemo(() => option(counts), [counts])
  return (
    <View style={styles.card}>
      <Text style={styles.title}>{title}</Text>
      <Charts
        options={options}
        height={160}
        style={styles.chart}
        onPress={({ dataIndex }) => {
          const count = counts[Number(dataIndex ?? 0)]
          if (count) onPress(count)
        }}
      />
      <View style={styles.legend}>
        {counts.length === 0 && <Text style={styles.nothing}>暂无数据</Text>}
        {counts.map((count, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: kinds that the app does not know share their name
          <Pressable key={index} role="button" style={styles.item} onPress={() => onPress(count)}>
            <View style={[styles.mark, { borderColor: COLORS[index % COLORS.length] }]} />
            <Text numberOfLines={1} style={styles.label}>
              {count.label}
            </Text>
            <Text style={styles.count}>：{count.count}个</Text>
          </Pressable>
        ))}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  cards: { gap: 16, padding: 16, paddingBottom: 24 },
  card: { padding: 16, borderWidth: 1, borderColor: '#E9E9E9', borderRadius: 4 },
  title: { fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: Colors.txtDark },
  chart: { width: '100%' },
  legend: { flexDirection: 'row', flexWrap: 'wrap' },
  nothing: {
    width: '100%',
    paddingVertical: 8,
    fontSize: 12,
    lineHeight: 18,
    textAlign: 'center',
    color: Colors.txtDesc,
  },
  item: { width: '50%', flexDirection: 'row', alignItems: 'center', paddingVertical: 8, paddingRight: 8 },
  mark: { width: 10, height: 10, marginRight: 6, borderWidth: 3, borderRadius: 5, backgroundColor: Colors.white },
  label: { flexShrink: 1, fontSize: 12, lineHeight: 18, color: Colors.txtLight },
  count: { flexShrink: 0, fontSize: 12, lineHeight: 18, color: Colors.txtLight },
})
