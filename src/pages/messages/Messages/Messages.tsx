import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import { StyleSheet, TouchableOpacity } from 'react-native'
import noMessage from '@/assets/img/empty/no-message.png'
import { SHORT, useToast } from '@/components/dialog/useToast'
import { Boundary } from '@/components/page/Boundary'
import { Empty } from '@/components/page/Empty'
import { LoadState } from '@/components/page/LoadState'
import { PageContainer } from '@/components/page/PageContainer'
import { RetryButton } from '@/components/page/RetryButton'
import { MyRefreshControl } from '@/components/pull-refresh/MyRefreshControl'
import { MyScrollView } from '@/components/pull-refresh/MyScrollView'
import { Text } from '@/components/text/Text'
import { useLoad } from '@/hooks/useLoad'
import { useNavigate } from '@/hooks/useNavigate'
import { usePull } from '@/hooks/usePull'
import { useReturnCount } from '@/hooks/useReturnCount'
import { useUpdateEffect } from '@/hooks/useUpdateEffect'
import { useApi } from '@/services/useApi'
import { checkPermission } from '@/store/checkPermission'
import { Colors, touchRoom } from '@/theme/index'
import { getMoment } from '@/utils/dates'
import { entriesOf } from '@/utils/entriesOf'
import { events } from '@/utils/events'
import { useWorkspace } from '@/workspace/useWorkspace'
import { NotificationBanner } from '../NotificationBanner'
import { categories, previewOf, type ShownCategory, shownCategories } from './categories'
import { MessageItem } from './MessageItem'

/** The message centre: what is new in each category of notices. */
export default function Messages() {
  const { id: workspace } = useWorkspace()
  const toast = useToast()
  const [{ data: answer, loading }, load] = useLoad(useApi().notification.homePages, {}, (reason) =>
    toast(reason, SHORT),
  )
  const pull = usePull(load)
  useUpdateEffect(() => void load(), [useReturnCount()])

  const rows = shownCategories(workspace, entriesOf(answer?.data?.notificationCategories), checkPermission)
  const unread = rows.some(({ unreadFlag }) => unreadFlag)
  useEffect(() => {
    if (answer?.data) events.emit('UpdateUnreadFlag', unread)
  }, [answer, unread])

  return (
    <PageContainer
      title="消息中心"
      headerShown
      isNeedBackNavOffset
      headerRight={SettingsButton}
      backgroundColor={Colors.white}
    >
      <NotificationBanner />
      <MyScrollView contentContainerStyle={styles.content} refreshControl={<MyRefreshControl {...pull} />}>
        {rows.map((category) => (
          <Boundary
            key={category.category}
            subject={category}
            renderFailure={(retry) => <RetryButton onPress={retry} style={styles.lost} />}
          >
            <CategoryRow category={category} />
          </Boundary>
        ))}
        {answer && rows.length === 0 && <Empty source={noMessage} desc="暂无消息" />}
        {!answer && <LoadState failed={!loading} onRetry={load} />}
      </MyScrollView>
    </PageContainer>
  )
}

function CategoryRow({ category }: { category: ShownCategory }) {
  const { id: workspace } = useWorkspace()
  const navigate = useNavigate()
  return (
    <MessageItem
      type={category.category}
      content={previewOf(category, workspace)}
      time={getMoment(category.occurTime, 'YYYY-MM-DD HH:mm')}
      unreadFlag={category.unreadFlag ?? false}
      onClick={() => navigate(categories[category.category].screen)}
    />
  )
}

function SettingsButton() {
  const navigation = useNavigation()
  return (
    <TouchableOpacity role="button" onPress={() => navigation.navigate('MsSetting')} style={touchRoom(10)}>
      {/* A tab's header has no edge of its own. */}
      <Text style={styles.settings}>设置</Text>
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  lost: { alignSelf: 'center', marginVertical: 22 },
  settings: { marginRight: 16, fontSize: 14, lineHeight: 20, color: Colors.txtDark },
})
