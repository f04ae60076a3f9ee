import { useState } from 'react'
import { Image, Pressable, ScrollView, StyleSheet, View } from 'react-native'
import filter from '@/assets/img/components/filter-img.png'
import { Button } from '@/components/basic/Button'
import { ListTabs } from '@/components/basic/ListTabs'
import { TitleModal } from '@/components/dialog/TitleModal'
import { FilterItems } from '@/components/form/FilterItems'
import { List } from '@/components/list/List'
import { PageContainer } from '@/components/page/PageContainer'
import { Text } from '@/components/text/Text'
import type { TodoItem } from '@/services/endpoints/tasks.records'
import { Colors, touchRoom } from '@/theme'
import { ImportanceLevelOptions } from '../form/taskCodes'
import { TodoItemCard } from '../todos/TodoItemCard'
import { useTodoTypes } from '../todos/useTodoTypes'

const tabs = [
  { key: 'todo', label: '待办' },
  { key: 'done', label: '已办' },
]

const samples: TodoItem[] = [
  { id: '1', initiateUserName: '某宇宙', processUserName: '某宇宙', initiateTime: '2023.6.13 10:15' },
  { id: '2', initiateUserName: '某星系', processUserName: '某星系', initiateTime: '2023.6.14 09:30' },
  { id: '3', initiateUserName: '某星球', processUserName: '某星球', initiateTime: '2023.6.15 16:45' },
]

/** Answers after a moment, as the platform would. */
const loadSamples = () =>
  new Promise<{ data: { dataList: TodoItem[]; total: number } }>((resolve) =>
    setTimeout(() => resolve({ data: { dataList: [...samples], total: samples.length } }), 1000),
  )

/** How notices of todos will look: the platform has none yet, so it shows samples, and nothing leads here. */
export default function TodoNotification() {
  const [tab, setTab] = useState('todo')
  const [isFiltering, setIsFiltering] = useState(false)
  const { alarm, warning, ...others } = useTodoTypes()
  const types = { alarm, warning, security: '安全', ...others }
  return (
    <PageContainer
      title="待办通知"
      headerRight={() => (
        <Pressable role="button" aria-label="筛选" style={styles.filter} onPress={() => setIsFiltering(true)}>
          <Image source={filter} fadeDuration={0} />
        </Pressable>
      )}
    >
      <ListTabs tabs={tabs} activeKey={tab} onPress={({ key }) => setTab(key)} style={styles.tabs} />
      <List<TodoItem>
        pagination
        getData={loadSamples}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <TodoItemCard todo={item} />}
      />
      <TitleModal title="筛选" visible={isFiltering} maskClosable isSafeArea onClose={() => setIsFiltering(false)}>
        <ScrollView contentContainerStyle={styles.sheet}>
          <Text style={styles.heading}>重要等级</Text>
          <FilterItems filterArr={ImportanceLevelOptions.map(({ label, value }) => ({ key: value, value: label }))} />
          <Text style={styles.heading}>待办类型</Text>
          <FilterItems filterArr={Object.entries(types).map(([key, value = '']) => ({ key, value }))} />
        </ScrollView>
        <View style={styles.buttons}>
          <Button style={styles.button}>重置</Button>
          <Button type="primary" style={styles.button}>
            确定
          </Button>
        </View>
      </TitleModal>
    </PageContainer>
  )
}

const styles = StyleSheet.create({
  filter: touchRoom(14),
  tabs: { justifyContent: 'flex-start', gap: 24, paddingHorizontal: 16, backgroundColor: Colors.white },
  sheet: { paddingHorizontal: 16 },
  heading: { marginVertical: 12, fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: Colors.txtDark },
  buttons: { flexDirection: 'row', gap: 12, padding: 16 },
  button: { flex: 1, height: 40, borderRadius: 20 },
})
