import { Image, StyleSheet, View } from 'react-native'
import warning from '@/assets/img/state-item/warning.png'
import { offlineDataToast } from '@/components/dialog/tooltip/hints'
import { LmSwitch } from '@/components/form/LmSwitch'
import { TapToastView } from '@/components/text/TapToastView'
import { Text } from '@/components/text/Text'
import { TextNumber } from '@/components/text/TextNumber'
import type { InverterMpptData, SingleSeriesData } from '@/services/endpoints/devices.records'
import { Colors } from '@/theme'
import { fixed } from '@/utils/convert'
import { MISSING } from '@/utils/number'
import type { DraftMppt } from './draft'
import { InverterSeriesStatusTextColor, statusOf } from './seriesStatus'

type Props = { data: InverterMpptData; onSwitch?: undefined } | EditProps

interface EditProps {
  data: DraftMppt
  /** Lets the user connect strings and take them off. */
  onSwitch: (number: number, on: boolean) => void
}

/** An input of an inverter with its strings. */
export function MpptCard(props: Props) {
  const { mpptNo, current, voltage, currentIsOffline, voltageIsOffline, singleSeriesDatas } = props.data
  return (
    <View style={styles.card}>
      {singleSeriesDatas.some(({ isOffline }) => isOffline) && (
        <View style={styles.offline}>
          <Image source={warning} fadeDuration={0} style={styles.warning} />
          <Text style={styles.offlineText}>灰色数据表示已离线，仅供参考</Text>
        </View>
      )}
      <View style={styles.header}>
        <Text style={styles.name}>MPPT {mpptNo}</Text>
        <Measured value={current} unit="A" isOffline={currentIsOffline} fades={!props.onSwitch} />
        <Measured value={voltage} unit="V" isOffline={voltageIsOffline} fades={!props.onSwitch} />
      </View>
      <View style={styles.strings}>
        {props.onSwitch
          ? props.data.singleSeriesDatas.map(({ number, enableFlag }) => (
              <View key={number} style={styles.string}>
                <Text style={styles.number}>PV-{number}</Text>
                <LmSwitch
                  aria-label={`PV-${number}`}
                  value={enableFlag}
                  onValueChange={(on) => props.onSwitch(number, on)}
                />
              </View>
            ))
          : singleSeriesDatas.map((string) => <StringCell key={string.number} {...string} />)}
      </View>
    </View>
  )
}

interface MeasuredProps {
  value?: number
  unit: string
  isOffline?: boolean
  /** Whether a figure fades that is missing or no longer measured. */
  fades: boolean
}

function Measured({ value, unit, isOffline, fades }: MeasuredProps) {
  const text = fixed(value)
  const isMissing = text === MISSING
  const faded = fades && (isOffline || isMissing)
  return (
    <TapToastView
      showModal={faded}
      toastInfo={isMissing ? undefined : offlineDataToast}
      style={[styles.measured, faded && styles.faded]}
    >
      <TextNumber style={styles.figure}>{text}</TextNumber>
      <Text style={styles.unit}>{unit}</Text>
    </TapToastView>
  )
}

function StringCell(string: SingleSeriesData) {
  const { number, current, isOffline } = string
  return (
    <TapToastView showModal={isOffline} toastInfo={offlineDataToast} style={[styles.string, isOffline && styles.faded]}>
      <TextNumber style={styles.current}>{current ? `${current}A` : MISSING}</TextNumber>
      <Text style={styles.number}>PV-{number}</Text>
      <View style={[styles.status, { backgroundColor: InverterSeriesStatusTextColor[statusOf(string)] }]} />
    </TapToastView>
  )
}

const BORDER = '#E2E2E2'

const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    marginHorizontal: 16,
    marginTop: 12,
    borderWidth: 0.5,
    borderColor: BORDER,
    borderRadius: 4,
    backgroundColor: Colors.white,
  },
  offline: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 12,
    paddingVertical: 6,
    backgroundColor: 'rgba(234, 234, 234, 0.4)',
  },
  warning: { width: 14, height: 14 },
  offlineText: { fontSize: 12, lineHeight: 17, color: Colors.txtDesc },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 12,
    paddingVertical: 10,
    borderBottomWidth: 0.5,
    borderBottomColor: BORDER,
    backgroundColor: '#FBFBFB',
  },
  name: { flex: 1, fontSize: 14, lineHeight: 20, fontWeight: '500', color: Colors.txtDark },
  measured: { flexDirection: 'row', alignItems: 'baseline' },
  faded: { opacity: 0.4 },
  figure: { fontSize: 14, lineHeight: 20, color: Colors.txtDark },
  unit: { marginLeft: 2, fontSize: 12, lineHeight: 20, color: Colors.txtLight },
  strings: { flexDirection: 'row', flexWrap: 'wrap', paddingVertical: 6 },
  string: { width: '25%', alignItems: 'center', gap: 4, paddingVertical: 8 },
  current: { fontSize: 16, lineHeight: 20, color: Colors.txtDark },
  number: { fontSize: 12, lineHeight: 17, color: Colors.txtLight },
  status: { width: 22, height: 4, borderRadius: 2 },
})
