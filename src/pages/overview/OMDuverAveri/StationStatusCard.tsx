import type { ReactNode } from 'react'
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  View,
} from 'react-native'
import question from '@/assets/img/common/question.png'
import abnormal from '@/assets/img/super-brain/abnormal.png'
import normal from '@/assets/img/super-brain/normal.png'
import { holdsButtons } from '@/components/basic/holdsButtons'
import { homeCardStyles } from '@/components/home/homeCardStyles'
import { Text } from '@/components/text/Text'
import { TextNumberToast } from '@/components/text/TextNumberToast'
import { useNavigate } from '@/hooks/useNavigate'
import type { StationCountSummary } from '@/services/endpoints/home.records'
import { Colors } from '@/theme'
import { getNumber } from '@/utils/number'
import { AbnormalCountTip } from './AbnormalCountTip'

/** How many stations are in trouble, or that all run. */
export function StationStatusCard({ counts }: { counts?: StationCountSummary }) {
  const navigate = useNavigate()
  const { abnormalStationCount, normalStationCount, totalStationCount } = counts ?? {}
  const allRun = abnormalStationCount === 0
  return (
    <TouchableOpacity
      role="link"
      {...holdsButtons}
      activeOpacity={0.8}
      onPress={() => navigate('MaintainanceStations', { type: allRun ? 'normal' : 'abnormal' })}
      style={homeCardStyles.card}
    >
      <View style={styles.headline}>
        <Image source={allRun ? normal : abnormal} fadeDuration={0} style={styles.picture} />
        <Count stations={allRun ? normalStationCount : abnormalStationCount} isGood={allRun} style={styles.large} />
      </View>
      <Text style={styles.state}>{allRun ? '运行' : '异常'}电站</Text>
      <View style={styles.details}>
        <Detail picture={abnormal} label="异常:">
          <Count stations={abnormalStationCount} isGood={false} />
          <AbnormalCountTip>
            <Image source={question} fadeDuration={0} style={styles.question} />
          </AbnormalCountTip>
        </Detail>
        <Detail picture={normal} label="电站数量:">
          <Count stations={totalStationCount} isGood />
        </Detail>
      </View>
    </TouchableOpacity>
  )
}

interface DetailProps {
  picture: ImageSourcePropType
  label: string
  children: ReactNode
}

const Detail = ({ picture, label, children }: DetailProps) => (
  <View style={styles.detail}>
    <Image source={picture} fadeDuration={0} style={styles.mark} />
    <Text style={styles.label}>{label}</Text>
    {children}
  </View>
)

interface CountProps {
  stations?: number
  isGood: boolean
  /** Of the figure. */
  style?: StyleProp<TextStyle>
}

const Count = ({ stations, isGood, style }: CountProps) => (
  <View style={styles.count}>
    <TextNumberToast style={[styles.figure, { color: isGood ? Colors.normalStatus : '#FF4F45' }, style]}>
      {getNumber(stations)}
    </TextNumberToast>
    <Text style={styles.unit}>座</Text>
  </View>
)

const styles = StyleSheet.create({
  headline: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  picture: { width: 24, height: 24 },
  large: { fontSize: 36, lineHeight: 44 },
  state: { fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: Colors.txtDark, textAlign: 'center' },
  details: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: 12,
    marginTop: 16,
  },
  detail: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  mark: { width: 14, height: 14 },
  label: { fontSize: 12, lineHeight: 18, color: Colors.txtLight },
  count: { flexDirection: 'row', alignItems: 'baseline', gap: 2 },
  figure: { fontSize: 20, lineHeight: 26 },
  unit: { fontSize: 10, lineHeight: 14, color: Colors.txtLight },
  question: { width: 14, height: 14 },
})
