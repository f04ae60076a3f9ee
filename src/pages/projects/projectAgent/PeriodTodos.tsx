import { useRoute } from '@react-navigation/native'
import { Image, Pressable, StyleSheet, View } from 'react-native'
import upload from '@/assets/img/project/deliver.png'
import { StepItem } from '@/components/basic/StepItem'
import { VSteps } from '@/components/basic/VSteps'
import { SHORT, useToast } from '@/components/dialog/useToast'
import { Text } from '@/components/text/Text'
import { useFlush } from '@/hooks/useFlush'
import { useLoad } from '@/hooks/useLoad'
import { useNavigate } from '@/hooks/useNavigate'
import { useUpdateEffect } from '@/hooks/useUpdateEffect'
import type { SubMatter } from '@/services/endpoints/documents.records'
import { useApi } from '@/services/useApi'
import { Colors } from '@/theme'
import { entriesOf } from '@/utils/entriesOf'
import { PeriodCard } from '../periods/PeriodCard'
import { StepNumber } from '../StepNumber'

export interface PeriodTodosParams {
  stationId: string
  periodId: number
}

/** What a period of a project waits for. Documents may have been added whenever the user comes back. */
export function PeriodTodos() {
  const { stationId, periodId } = useRoute().params as PeriodTodosParams
  const toast = useToast()
  const place = { station_id: stationId, period_id: periodId }
  const [request, load] = useLoad(useApi().processControl.unComplete, place, (reason) => toast(reason, SHORT))
  const returns = useFlush()
  useUpdateEffect(() => void load(), [returns])

  const matters = entriesOf(request.data?.data?.mainMatterList)
  return (
    <PeriodCard request={request} onRetry={load} isEmpty={matters.length === 0}>
      <VSteps lineWidth={1} lineColor="#D2E8FF" activeLineColor="#D2E8FF" iconContainerWidth={32}>
        {matters.map(({ name, subMatterInfoList }, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: they have no ids and keep their order
          <StepItem key={index} icon={<StepNumber number={index + 1} />}>
            <View style={styles.matter}>
              <Text style={styles.name}>{name}</Text>
              {entriesOf(subMatterInfoList).map((document) => (
                <DocumentLine key={document.id} {...{ stationId, periodId, document }} />
              ))}
            </View>
          </StepItem>
        ))}
      </VSteps>
    </PeriodCard>
  )
}

/** Leads to the files of a document, or to where they are uploaded. */
function DocumentLine({ document, ...place }: PeriodTodosParams & { document: SubMatter }) {
  const { id, code, name, status, fileKeys } = document
  const navigate = useNavigate()
  const open = () =>
    navigate('fileUpLoad', {
      ...place,
      isEdit: !status,
      code,
      name,
      id,
      fileKeys,
      businessDate: document.businessDate ?? '',
      userName: document.userName ?? '',
    })
  return (
    <Pressable role="link" style={styles.document} onPress={open}>
      {status === 0 ? (
        <>
          <Text style={[styles.documentName, styles.open]}>{`请上传${name ?? ''}`}</Text>
          <Image source={upload} fadeDuration={0} style={styles.upload} />
        </>
      ) : (
        <Text style={styles.documentName}>{name}</Text>
      )}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  matter: { paddingBottom: 16 },
  name: { marginBottom: 4, fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: Colors.txtDark },
  document: { flexDirection: 'row', alignItems: 'center', gap: 4, paddingVertical: 8 },
  documentName: { flexShrink: 1, minWidth: 0, fontSize: 14, lineHeight: 20, color: '#999999' },
  open: { color: Colors.blue },
  upload: { width: 14, height: 14 },
})
