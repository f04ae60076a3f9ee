import { useRoute } from '@react-navigation/native'
import { Image, StyleSheet, View } from 'react-native'
import done from '@/assets/img/project/matter-done.png'
import open from '@/assets/img/project/matter-open.png'
import loudspeaker from '@/assets/img/project/notice.png'
import { StepItem } from '@/components/basic/StepItem'
import { VSteps } from '@/components/basic/VSteps'
import { FileTiles } from '@/components/media/FileTiles'
import { Text } from '@/components/text/Text'
import { useLoad } from '@/hooks/useLoad'
import type { DeliveredDocument, DeliveredMatter } from '@/services/endpoints/documents.records'
import { useApi } from '@/services/useApi'
import { Colors, Dimension } from '@/theme'
import { entriesOf } from '@/utils/entriesOf'
import { PeriodCard } from '../periods/PeriodCard'
import { heldFile } from '../projectFiles'

export interface PeriodMattersParams {
  stationId: string
  /** The id of one. */
  period: string
}

const FINISHED = 2

/** What was delivered in a period of a project. */
export function PeriodMatters() {
  const { stationId, period } = useRoute().params as PeriodMattersParams
  const place = { station_id: stationId, period_id: period }
  const [request, load] = useLoad(useApi().processControl.subMatterDetails, place)

  const matters = [...entriesOf(request.data?.data?.mainMatterInfoList)].sort(
    (one, other) => (other.order ?? 0) - (one.order ?? 0),
  )
  return (
    <PeriodCard request={request} onRetry={load} isEmpty={matters.length === 0}>
      <VSteps lineWidth={1} lineColor="#D2E8FF" activeLineColor={Colors.blue} iconContainerWidth={ICONS}>
        {matters.map((matter, index) => (
          <StepItem
            // biome-ignore lint/suspicious/noArrayIndexKey: they have no ids and keep their order
            key={index}
            icon={<Image source={matter.status === FINISHED ? done : open} fadeDuration={0} style={styles.mark} />}
          >
            <MatterCard {...matter} />
          </StepItem>
        ))}
      </VSteps>
    </PeriodCard>
  )
}

const MatterCard = ({ name, description, subMatterInfoList }: DeliveredMatter) => (
  <View style={styles.matter}>
    <Text style={styles.name}>{name}</Text>
    {description ? (
      <View style={styles.notice}>
        <Image source={loudspeaker} fadeDuration={0} style={styles.loudspeaker} />
        <Text style={styles.noticeText}>{description}</Text>
      </View>
    ) : null}
    {entriesOf(subMatterInfoList).map((document, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: they have no ids and keep their order
      <DocumentBox key={index} {...document} />
    ))}
  </View>
)

function DocumentBox({ name, businessDate, conclusion, conclusionStatus, ...document }: DeliveredDocument) {
  const files = entriesOf(document.fileKeyUrlResponseList)
  if (files.length === 0) return null
  return (
    <View style={styles.document}>
      <View style={styles.head}>
        <Text style={styles.date}>{businessDate}</Text>
        <Text style={[styles.conclusion, conclusionStatus && styles.positive]}>{conclusion}</Text>
      </View>
      <Text style={styles.documentName}>{name}</Text>
      <FileTiles files={files.map(heldFile)} size={TILE} gap={GAP} />
    </View>
  )
}

const ICONS = 32
const PADDING = 12
const GAP = 8
/** Four fill a row of a box, in a card with a margin and a padding of 16 each. */
const TILE = Math.floor((Dimension.deviceW - 2 * (16 + 16 + PADDING) - ICONS - 3 * GAP) / 4)

const styles = StyleSheet.create({
  mark: { width: 16, height: 16, marginTop: 2 },
  matter: { gap: 12, paddingBottom: 24 },
  name: { fontSize: 14, lineHeight: 20, fontWeight: Dimension.fontWeightMedium, color: Colors.txtDark },
  notice: { flexDirection: 'row', gap: 6, padding: 8, borderRadius: 4, backgroundColor: Colors.noticeBgc },
  loudspeaker: { width: 12, height: 12, marginTop: 2 },
  noticeText: { flex: 1, minWidth: 0, fontSize: 12, lineHeight: 16, color: Colors.blue },
  document: { gap: 8, padding: PADDING, borderRadius: 4, backgroundColor: Colors.progress.detailBgc },
  head: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
  date: { flexShrink: 0, fontSize: 12, lineHeight: 20, color: Colors.txtDesc },
  conclusion: { flexShrink: 1, minWidth: 0, fontSize: 14, lineHeight: 20, color: Colors.txtDesc, textAlign: 'right' },
  positive: { color: Colors.progress.resultStatus },
  documentName: { fontSize: 14, lineHeight: 20, color: Colors.txtDark },
})
