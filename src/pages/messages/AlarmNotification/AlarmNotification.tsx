import { useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import { ListTabs } from '@/components/basic/ListTabs'
import { PageContainer } from '@/components/page/PageContainer'
import { useNavigate } from '@/hooks/useNavigate'
import { useParams } from '@/hooks/useParams'
import { useReturnCount } from '@/hooks/useReturnCount'
import { Colors } from '@/theme'
import { useWorkspace } from '@/workspace/useWorkspace'
import { AlarmNotices } from './AlarmNotices'
import { type AlarmKind, noticeLists } from './noticeLists'
import { pageBehind } from './pageBehind'

/** What a tapped notification is about. */
export interface AlarmNotificationParams {
  activeTab?: AlarmKind
  alarmId?: string
  stationId?: string | number
}

/** What the platform has told the user of alarms. */
export default function AlarmNotification() {
  const workspace = useWorkspace().id
  const lists = noticeLists[workspace]
  const navigate = useNavigate()
  const link = useParams<'AlarmNotification'>()
  const [kind, setKind] = useState(link.activeTab)
  const list = lists.find(({ key }) => key === kind) ?? lists[0]
  // Counted here, since a notification may change the list below the alarm that it opens.
  const returns = useReturnCount()

  // Each tap on a notification brings new params, also while the list is open.
  useEffect(() => {
    if (link.activeTab) setKind(link.activeTab)
    const page = pageBehind(link, workspace)
    if (page) navigate(page.route, page.params)
  }, [link, workspace, navigate])

  return (
    <PageContainer title="告警通知" backgroundColor={Colors.white}>
      {lists.length > 1 && (
        <ListTabs tabs={lists} activeKey={list?.key} onPress={({ key }) => setKind(key)} style={styles.tabs} />
      )}
      {list && <AlarmNotices key={list.key} list={list} returns={returns} />}
    </PageContainer>
  )
}

const styles = StyleSheet.create({ tabs: { justifyContent: 'space-around', marginTop: 12 } })
