import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { LoadingIcon } from '@/components/page/LoadingIcon'
import { RetryButton } from '@/components/page/RetryButton'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme'
import { useWorkspace } from '@/workspace/useWorkspace'
import { TaskFormItem } from './TaskFormItem'

export interface ObjectsFrameProps {
  showTitle?: boolean
  /** Marks the title. */
  required?: boolean
  loading?: boolean
  /** Given when the objects could not be loaded. */
  onRetry?: () => void
}

interface Props extends ObjectsFrameProps {
  isEmpty: boolean
  rightNode?: ReactNode
  extraChildren?: ReactNode
  children: ReactNode
}

/** The row of a task that names what the work is about. Long lists scroll in their box. */
export function ObjectsFrame({
  showTitle = true,
  required = true,
  loading,
  onRetry,
  isEmpty,
  rightNode,
  extraChildren,
  children,
}: Props) {
  const { noObjects } = useWorkspace().tasks
  return (
    <TaskFormItem
      label={showTitle ? '运维对象' : ''}
      required={showTitle && required}
      rightNode={rightNode}
      extraChildren={extraChildren}
    >
      {loading ? (
        <View style={styles.middle}>
          <LoadingIcon type="lottie" size="small" />
        </View>
      ) : null}
      <ScrollView nestedScrollEnabled style={styles.area} contentContainerStyle={isEmpty && styles.empty}>
        {isEmpty && !loading ? onRetry ? <RetryButton onPress={onRetry} /> : <Nothing text={noObjects} /> : children}
      </ScrollView>
    </TaskFormItem>
  )
}

const Nothing = ({ text }: { text: string }) => <Text style={styles.nothing}>{text}</Text>

const styles = StyleSheet.create({
  middle: { alignItems: 'center', paddingTop: 8 },
  area: { minHeight: 46, maxHeight: 240 },
  empty: { minHeight: 46, alignItems: 'center', justifyContent: 'center' },
  nothing: { fontSize: 14, lineHeight: 20, color: Colors.txtDesc },
})
