import { useState } from 'react'
import { Image, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import question from '@/assets/img/common/question.png'
import { HelpTipModal } from '@/components/dialog/HelpTipModal'
import { HomeCard } from '@/components/home/HomeCard'
import { homeCardStyles } from '@/components/home/homeCardStyles'
import { TroubleChips } from '@/components/station/TroubleChips'
import { Text } from '@/components/text/Text'
import { useOpenStations } from '@/hooks/useOpenStations'
import type { StationStatusOverview } from '@/services/endpoints/home.records'
import { StationStatusEnum } from '@/utils/codes/status/enums'
import { STATION_STATISTIC_STATUS_MAP } from '@/utils/codes/status/station'
import { entriesOf } from '@/utils/entriesOf'
import { MISSING } from '@/utils/number'
import { AbnormalSystems, FOLDED_HEIGHT } from './AbnormalSystems'
import { statuAndPropertyMap } from './stationStatus'
import { useFold } from './useFold'

const { RISK, FAILURE, INEFFICIENT, ABNORMAL } = StationStatusEnum

interface StatusCount {
  status: number
  /** A text while nobody knows. */
  count: number | string
}

const countAll = (count: StatusCount['count']): StatusCount[] =>
  [FAILURE, ABNORMAL, INEFFICIENT, RISK].map((status) => ({ status, count }))

interface Props {
  data?: StationStatusOverview
  style?: StyleProp<ViewStyle>
}

/** The stations that need somebody, by what is wrong with them. */
export function StationStatusCard({ data, style }: Props) {
  const openStations = useOpenStations()
  const [status, setStatus] = useState<number>(RISK)
  const fold = useFold(FOLDED_HEIGHT)
  const abnormalCount = data?.abnormalCount ?? 0
  const key = statuAndPropertyMap[status]
  const systems = entriesOf(key && data?.abnormalSystemSummary?.[key])

  const troubles = entriesOf<StatusCount>(data?.abnormalStatusSummaries ?? countAll(data ? 0 : MISSING))
    .filter((summary) => summary.status in statuAndPropertyMap)
    .map((summary) => ({
      key: summary.status,
      label: STATION_STATISTIC_STATUS_MAP[summary.status]?.label,
      count: summary.count,
    }))

  const select = (chosen: number) => {
    setStatus(chosen)
    fold.collapse({ animated: troubles.some((trouble) => trouble.key === chosen && Number(trouble.count) > 0) })
  }

  const openAbnormal = () => {
    if (abnormalCount) openStations([RISK, FAILURE, INEFFICIENT, ABNORMAL])
  }

  return (
    <HomeCard
      title="需关注场站"
      help={
        <HelpTipModal title="提示" content={STATION_STATISTIC_STATUS_MAP[status]?.tooltip}>
          <Image source={question} style={styles.question} />
        </HelpTipModal>
      }
      more={
        <Text style={homeCardStyles.moreText}>
          共<Text style={styles.count}> {data ? abnormalCount : MISSING} </Text>座
        </Text>
      }
      onMore={openAbnormal}
      style={style}
    >
      <TroubleChips troubles={troubles} selected={status} onSelect={select} style={styles.chips} />
      {systems.length > 0 && <AbnormalSystems systems={systems} showsDevices={status !== RISK} fold={fold} />}
    </HomeCard>
  )
}

const styles = StyleSheet.create({
  chips: { marginTop: 16 },
  question: { width: 14, height: 14, marginLeft: 4 },
  count: { ...StyleSheet.flatten(homeCardStyles.figure), fontSize: 14 },
})
