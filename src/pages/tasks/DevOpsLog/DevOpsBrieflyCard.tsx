import { useState } from 'react'
import { Image, Pressable, StyleSheet, View } from 'react-native'
import down from '@/assets/img/components/icon-arrow-bottom.png'
import up from '@/assets/img/components/icon-arrow-up.png'
import { StatusTag } from '@/components/text/StatusTag'
import { Text } from '@/components/text/Text'
import type { MonthStatistics } from '@/services/endpoints/tasks.records'
import { Colors, FIGURE_FONT } from '@/theme'

const others = { text: '其它', color: 'rgba(100, 101, 102, 1)', backgroundColor: 'rgba(100, 101, 102, 0.1)' }

const kinds: Readonly<Record<string, typeof others>> = {
  troubleShootingCount: { text: '故障检修', color: 'rgba(255, 72, 72, 1)', backgroundColor: 'rgba(255, 72, 72, 0.1)' },
  deviceCleanCount: { text: '设备清洗', color: 'rgba(247, 147, 0, 1)', backgroundColor: 'rgba(247, 147, 0, 0.1)' },
  regularCheckCount: { text: '定期巡检', color: 'rgba(77, 119, 226, 1)', backgroundColor: 'rgba(77, 119, 226, 0.1)' },
  deviceReplaceCount: { text: '设备更换', color: 'rgba(0, 177, 161, 1)', backgroundColor: 'rgba(0, 177, 161, 0.1)' },
  othersCount: others,
}

/** What was done this month. It can be folded to leave more room for the records. */
export function DevOpsBrieflyCard({ showCard, ...counts }: MonthStatistics) {
  const [isFolded, setIsFolded] = useState(false)
  if (!showCard) return null
  return (
    <>
      {!isFolded && (
        <View style={styles.panel}>
          <Text role="heading" style={styles.title}>
            本月完成：
          </Text>
          <View style={styles.counts}>
            {Object.entries(counts).map(([kind, count]) =>
              count ? (
                <View key={kind} style={styles.count}>
                  <StatusTag {...(kinds[kind] ?? others)} borderColor="transparent" width={72} />
                  <Text style={styles.times}>
                    <Text style={styles.figure}>{count}</Text> 次
                  </Text>
                </View>
              ) : null,
            )}
          </View>
        </View>
      )}
      <Pressable
        role="button"
        aria-expanded={!isFolded}
        aria-label={isFolded ? undefined : '收起'}
        style={styles.bar}
        onPress={() => setIsFolded(!isFolded)}
      >
        {isFolded && <Text style={styles.unfold}>展开日志记录及计划</Text>}
        <Image source={isFolded ? down : up} fadeDuration={0} />
      </Pressable>
      <View style={styles.divider} />
    </>
  )
}

const styles = StyleSheet.create({
  panel: { paddingTop: 16, paddingHorizontal: 16 },
  title: { fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: Colors.txtDark },
  counts: { flexDirection: 'row', flexWrap: 'wrap' },
  count: { width: '50%', flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 12 },
  times: { fontSize: 12, color: Colors.txtLight },
  figure: { fontFamily: FIGURE_FONT, fontSize: 20, color: Colors.txtDark },
  bar: { height: 50, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4 },
  unfold: { fontSize: 14, color: Colors.txtLight },
  divider: { height: 16, backgroundColor: '#F5F9FC' },
})
