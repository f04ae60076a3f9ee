import { useState } from 'react'
import { Image, Pressable, StyleSheet, View } from 'react-native'
import arrowDown from '@/assets/img/components/icon-arrow-bottom.png'
import arrowUp from '@/assets/img/components/icon-arrow-up.png'
import warning from '@/assets/img/gate/warning.png'
import badge from '@/assets/img/power-factor/algorithm-badge.png'
import watermark from '@/assets/img/power-factor/algorithm-watermark.png'
import { NoGate } from '@/components/gate/NoGate'
import { PfStandardCompare } from '@/components/gate/PfStandardCompare'
import { alarmStateOf, PowerAlarm } from '@/components/gate/PowerAlarm'
import { StationRow } from '@/components/station/StationRow'
import { TextNumber } from '@/components/text/TextNumber'
import { TextNumberToast } from '@/components/text/TextNumberToast'
import { useNavigate } from '@/hooks/useNavigate'
import type { PowerFactorMonthRecord } from '@/services/endpoints/powerFactor.records'
import { Colors } from '@/theme'
import { valueFixedConvert } from '@/utils/convert'
import { entriesOf } from '@/utils/entriesOf'
import { MISSING } from '@/utils/number'

/** How many gates a card shows until it is opened. */
const FEW = 3

/** A station with the power factor of its gates in one month. */
export function PowerFactorStationCard({ station }: { station: PowerFactorMonthRecord }) {
  const { stationId, stationAliasName, isInWhitelist, pfEvaluation, pfAdjustGridNodeBoList } = station
  const navigate = useNavigate()
  const [open, setOpen] = useState(false)
  const gates = entriesOf(pfAdjustGridNodeBoList)
  const hidesRisk = !open && gates.slice(FEW).some((gate) => alarmStateOf(gate) === 'warning')
  return (
    <StationRow
      hasButtons
      title={stationAliasName || MISSING}
      titleLines={2}
      onPress={() => navigate('StationDetail', { stationId, activeTab: 'run' })}
      style={[styles.card, isInWhitelist === true && styles.belowBadge]}
    >
      {isInWhitelist === true && (
        <>
          <Image source={watermark} fadeDuration={0} style={styles.watermark} />
          <Image source={badge} aria-label="智能算法已启用" fadeDuration={0} style={styles.badge} />
        </>
      )}
      {gates.length === 0 && <NoGate />}
      {gates.slice(0, open ? undefined : FEW).map((gate, index) => (
        <View key={gate.gridNodeId ?? index} style={index > 0 && styles.next}>
          <PowerAlarm detail={gate} />
          <View style={styles.figures}>
            <TextNumber style={styles.figure}>关口点{index + 1}：</TextNumber>
            <TextNumberToast style={styles.figure}>cosφ={valueFixedConvert(gate.pf)}</TextNumberToast>
            <PfStandardCompare pf={gate.pf} pfEvaluation={pfEvaluation} />
          </View>
        </View>
      ))}
      {gates.length > FEW && (
        <Pressable
          role="button"
          aria-label={open ? '收起' : hidesRisk ? '展开，功率因数需关注' : '展开'}
          aria-expanded={open}
          onPress={() => setOpen(!open)}
          style={styles.toggle}
        >
          {hidesRisk && <Image source={warning} fadeDuration={0} style={styles.risk} />}
          <Image source={open ? arrowUp : arrowDown} fadeDuration={0} />
        </Pressable>
      )}
    </StationRow>
  )
}

const styles = StyleSheet.create({
  card: { marginTop: 12, marginHorizontal: 16 },
  belowBadge: { paddingTop: 24 },
  badge: { position: 'absolute', top: 0, right: 0, width: 104, height: 20 },
  watermark: { position: 'absolute', right: 0, bottom: 0, width: 60, height: 60 },
  next: { paddingTop: 10, borderTopWidth: 1, borderTopColor: '#F2F2F2' },
  figures: { flexDirection: 'row', alignItems: 'center', minHeight: 34, marginLeft: 30, marginBottom: -8 },
  figure: { fontSize: 14, lineHeight: 20, color: Colors.txtDark },
  // Reaches over the whole width of the card's foot.
  toggle: {
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
    gap: 4,
    marginBottom: -16,
    paddingTop: 10,
    paddingBottom: 15,
  },
  risk: { width: 16, height: 16 },
})
