import { type ReactNode, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'
import { ConfirmModel } from '@/components/dialog/ConfirmModel'
import { Modal } from '@/components/dialog/Modal'
import { LONG, useToast } from '@/components/dialog/useToast'
import { isGone } from '@/components/list/isGone'
import { FileTiles } from '@/components/media/FileTiles'
import { FootBar, FootButton } from '@/components/page/FootBar'
import { PageContainer } from '@/components/page/PageContainer'
import { RetryButton } from '@/components/page/RetryButton'
import { Text } from '@/components/text/Text'
import { useEventCount } from '@/hooks/useEventCount'
import { useFollowingState } from '@/hooks/useFollowingState'
import { useFresh } from '@/hooks/useFresh'
import { useGoBack } from '@/hooks/useGoBack'
import { useLastKnown } from '@/hooks/useLastKnown'
import { useLoad } from '@/hooks/useLoad'
import { useNavigate } from '@/hooks/useNavigate'
import { useOnce } from '@/hooks/useOnce'
import { useParams } from '@/hooks/useParams'
import { useSend } from '@/hooks/useSend'
import { useWhenInFront } from '@/hooks/useWhenInFront'
import type { DevOpsLogRecord } from '@/services/endpoints/tasks.records'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import type { StoreState } from '@/store/stores'
import { Colors, Dimension } from '@/theme'
import { entriesOf } from '@/utils/entriesOf'
import { conditionsFor } from '../DevOpsLog/logQuery'
import { datesOf, isRoutine, typeColor } from '../logs/logTypes'

/** One record of some work. Who wrote it can change it and delete it. */
export default function DevOpsDetail() {
  const [log, setLog] = useLog()
  const { id, creator } = log
  const pictureKeyList = entriesOf(log.pictureKeyList)
  const deviceSimpleInfoList = entriesOf(log.deviceSimpleInfoList)
  const navigate = useNavigate()
  const toast = useToast()
  const user = useSelector((state: StoreState) => state.user)
  const { devOpsLog } = useApi()
  const [pictures, loadPictures] = useLoad(
    devOpsLog.getKeyUrl,
    pictureKeyList.length > 0 ? { codes: pictureKeyList } : null,
    (reason) => toast(reason, LONG),
  )

  const [, getLogs] = useRequest(devOpsLog.getlogList)
  const [, getPictures] = useRequest(devOpsLog.getKeyUrl)
  const findLog = async () => {
    const { data: logs } = await getLogs(logsAt(log.stationName))
    // Of one that is gone the platform tells when it is sent.
    const found = entriesOf(logs?.dataList).find((one) => one.id === id) ?? log
    // Whoever gives the form up reads here what he has found there.
    setLog(found)
    const codes = entriesOf(found.pictureKeyList)
    if (codes.length === 0) return { ...found, pictureKeyList: codes }
    // The form keeps those that it can't show.
    const { data } = await getPictures({ codes }).catch((reason) => {
      console.log('The form lacks the stored pictures:', reason)
      return { data: undefined }
    })
    return { ...found, pictureKeyList: codes, images: imagesIn(data) }
  }
  const [opening, edit] = useFresh(findLog, ({ startTime, endTime, ...now }) =>
    navigate('EditDevOpsLog', { ...now, type: 'edit', startDate: startTime, endDate: endTime ?? undefined }),
  )

  return (
    <PageContainer title="运维详情" backgroundColor={Colors.white} safeAreaShown>
      <ScrollView contentContainerStyle={styles.content}>
        <Text style={styles.station}>{log.stationName}</Text>
        {datesOf(log, ' ~ ').map((date) => (
          <DevOpsDetailItem key={date.label} {...date} />
        ))}
        <DevOpsDetailItem label="任务类型：" value={log.maintainTypeName} color={typeColor(log)} />
        {deviceSimpleInfoList.length > 0 ? (
          <DevOpsDetailItem label="设备：">
            {deviceSimpleInfoList.map(({ code, name }) => (
              <Text key={code} style={styles.value}>
                {name}
              </Text>
            ))}
          </DevOpsDetailItem>
        ) : null}
        <DevOpsDetailItem label={isRoutine(log.maintainType) ? '具体描述：' : '问题描述：'} value={log.maintainDesc} />
        <DevOpsDetailItem
          label="是否解决："
          value={log.resolvedStr}
          color={log.resolved ? Colors.normalStatus : '#F33F52'}
        />
        {log.resolvedDesc && log.resolved ? <DevOpsDetailItem label="解决详情：" value={log.resolvedDesc} /> : null}
        <DevOpsDetailItem label="负责人：" value={creator} />
        <DevOpsDetailItem label="图片：" hideBottomLine>
          {pictures.data || pictures.error === undefined ? (
            <FileTiles files={imagesIn(pictures.data?.data)} size={68} gap={8} />
          ) : (
            <RetryButton onPress={loadPictures} />
          )}
        </DevOpsDetailItem>
      </ScrollView>
      {creator && creator === user.name ? (
        <FootBar>
          <DeleteButton id={id} stationName={log.stationName} disabled={opening} />
          <FootButton type="primary" loading={opening} onPress={edit}>
            编辑
          </FootButton>
        </FootBar>
      ) : null}
    </PageContainer>
  )
}

const imagesIn = (files?: { dataList?: { url: string; fileKey: string }[] }) =>
  entriesOf(files?.dataList).map(({ url, fileKey }) => ({ uri: url, key: fileKey }))

/** All records of a station. */
const logsAt = (stationName = '') => ({ current: 1, size: -1, queryConditions: conditionsFor(stationName) })

/** The record as it was opened, and anew when the platform has taken a change after its form was left. */
function useLog() {
  const opened = useParams<'DevOpsDetail'>()
  const toast = useToast()
  const changes = useEventCount('savedLate')
  const [late] = useLoad(
    useApi().devOpsLog.getlogList,
    changes > 0 ? { changes } : null,
    (reason) => toast(reason, LONG),
    () => logsAt(opened.stationName),
  )
  const changed = useLastKnown(entriesOf(late.data?.data?.dataList).find(({ id }) => id === opened.id))
  return useFollowingState(changed ?? opened)
}

interface ItemProps {
  label: string
  value?: string
  color?: string
  /** Stands in place of the value. */
  children?: ReactNode
  hideBottomLine?: boolean
}

const DevOpsDetailItem = ({ label, value, color, children, hideBottomLine }: ItemProps) => (
  <View style={[styles.item, !hideBottomLine && styles.line]}>
    <Text style={styles.label}>{label}</Text>
    <View style={styles.values}>
      {children ?? (
        <Text numberOfLines={10} style={[styles.value, color ? { color } : null]}>
          {value}
        </Text>
      )}
    </View>
  </View>
)

interface DeleteButtonProps extends Pick<DevOpsLogRecord, 'id' | 'stationName'> {
  disabled: boolean
}

function DeleteButton({ id, stationName, disabled }: DeleteButtonProps) {
  const goBack = useGoBack()
  const whenInFront = useWhenInFront()
  const { devOpsLog } = useApi()
  const [, deleteLog] = useRequest(devOpsLog.deleteSceneMaintain)
  const [, getLogs] = useRequest(devOpsLog.getlogList)
  const deleteOnce = useOnce(async () => {
    const { data } = await getLogs(logsAt(stationName))
    return isGone(id, data)
  })
  const [isAsking, setIsAsking] = useState(false)
  const [deleting, confirm] = useSend(async () => {
    await deleteOnce(() => deleteLog({ id }))
    setIsAsking(false)
    whenInFront(goBack)
  }, LONG)
  return (
    <>
      <FootButton type="danger" disabled={disabled} onPress={() => setIsAsking(true)}>
        删除
      </FootButton>
      <Modal visible={isAsking} aria-label="提示">
        <ConfirmModel
          title="提示"
          message="是否确定删除此日志？"
          cancelText="取消"
          goBack={() => deleting || setIsAsking(false)}
          continueText="确定"
          onContinue={confirm}
        />
      </Modal>
    </>
  )
}

const styles = StyleSheet.create({
  content: { paddingTop: 28, paddingBottom: 20, paddingHorizontal: 20 },
  station: { marginBottom: 8, fontSize: 16, lineHeight: 22, fontWeight: 'bold', color: Colors.txtDark },
  item: { flexDirection: 'row', paddingVertical: 15 },
  line: { borderBottomWidth: 0.5, borderBottomColor: Colors.borderLight },
  label: { width: 90, fontSize: Dimension.fontBase, lineHeight: 20, color: Colors.txtDark },
  values: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: 16 },
  value: { fontSize: Dimension.fontBase, lineHeight: 20, color: Colors.txtDesc },
})
