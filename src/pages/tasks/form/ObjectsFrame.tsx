import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { LoadingIcon } from '@/components/page/LoadingIcon'
import { RetryButton } from '@/components/page/RetryButton'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme'
import { useWorkspace } from '@/workspace/useWorkspace'
import { TaskFormItem } from './TaskFormItem'

export interface ObjectsFrameProps {
  /** Without it the objects are only shown, all at once. */
  showTitle?: boolean
  /** Marks the title. */
  required?: boolean
  loading?: boolean
  /** Given when the objects could not be loaded. */
  onRetry?: () => void
}

interface Props extends ObjectsFrameProps {
  /** How many objects there are. */
  count: number
  rightNode?: ReactNode
  extraChildren?: ReactNode
  children: ReactNode
}

/** The row of a task that names what the work is about. In a form long lists scroll in their box. */
export function ObjectsFrame({
  showTitle = true,
  required = true,
  loading,
  onRetry,
  count,
  rightNode,
  extraChildren,
  children,
}: Props) {
  const { noObjects } = useWorkspace().tasks
  const isEmpty = count === 0
  return (
    <TaskFormItem
      label={showTitle ? '运维对象' : ''}
      required={showTitle && required}
      rightNode={
        showTitle && !isEmpty ? (
          <View style={styles.right}>
            <Text style={styles.count}>共{count}项</Text>
            {rightNode}
          </View>
        ) : null
      }
      extraChildren={extraChildren}
    >
      {loading ? (
        <View style={styles.middle}>
          <LoadingIcon type="lottie" size="small" />
        </View>
      ) : null}
      <ScrollView
        nestedScrollEnabled
        scrollsToTop={false}
        keyboardShouldPersistTaps="handled"
        style={[styles.area, showTitle && styles.scrolling]}
        contentContainerStyle={isEmpty && styles.empty}
      >
        {isEmpty && !loading ? onRetry ? <RetryButton onPress={onRetry} /> : <Nothing text={noObjects} /> : children}
      </ScrollView>
    </TaskFormItem>
  )
}

const Nothing = ({ text }: { text: string }) => <Text style={styles.nothing}>{text}</Text>

const styles = StyleSheet.create({
  middle: { alignItems: 'center', paddingTop: 8 },
  right: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  count: { fontSize: 12, lineHeight: 18, color: Colors.txtDesc },
  area: { minHeight: 46 },
  scrolling: { maxHeight: 240 },
  empty: { minHeight: 46, alignItems: 'center', justifyContent: 'center' },
  nothing: { fontSize: 14, lineHeight: 20, color: Colors.txtDesc },
})
