import { useEffect, useEffectEvent } from 'react'
import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/basic/Button'
import { SHORT, useToast } from '@/components/dialog/useToast'
import { Text } from '@/components/text/Text'
import { useEvent } from '@/hooks/useEvent'
import type { PhotoGroup } from '@/services/endpoints/tasks.records'
import type { HeldFile } from '@/services/uploadFiles'
import { Colors } from '@/theme'
import { newId } from '../form/newId'
import { withValueAt } from '../form/withValueAt'
import { PhotoGroupForm } from './PhotoGroupForm'

type Groups = readonly PhotoGroup<HeldFile>[]

interface Props {
  value?: Groups
  /** Gets what makes the next list of the present one, which a record has only once there is a group. */
  onChange: (change: (groups?: Groups) => Groups) => void
  /** Most groups. */
  limit?: number
  /** Most pictures of a group before the work, and as many after it. */
  maxLength?: number
  /** What the work is. */
  typeText?: string
}

const withAnother = (groups: Groups): Groups => [...groups, { id: newId(), groupName: `第${groups.length + 1}组` }]

/** Pictures from before and after some work, by what they show. */
export function PhotoGroupEditor({ value = [], onChange, limit = 10, maxLength = 10, typeText = '检修' }: Props) {
  const toast = useToast()

  const begin = useEffectEvent(() => onChange((groups = []) => (groups.length > 0 ? groups : withAnother(groups))))
  useEffect(() => begin(), [])

  const add = () => {
    if (value.length >= limit) return toast(`最多添加${limit}组`, SHORT)
    onChange((groups = []) => withAnother(groups))
  }
  const write = useEvent((id: string | undefined, field: string, change: unknown) =>
    onChange((groups = []) => groups.map((group) => (group.id === id ? withValueAt(group, field, change) : group))),
  )
  const remove = useEvent((id: string | undefined) =>
    onChange((groups = []) => groups.filter((group) => group.id !== id)),
  )
  return (
    <View style={styles.groups}>
      {value.map((group, place) => (
        <PhotoGroupForm
          key={group.id}
          group={group}
          place={place}
          maxLength={maxLength}
          typeText={typeText}
          onWrite={write}
          onRemove={remove}
        />
      ))}
      <Button type="primary" ghost style={styles.add} onPress={add}>
        + 新增
      </Button>
      <Text style={styles.tips}>
        {`支持扩展名:jpg.jpeg,png,gif,每组前后各支持上传${maxLength}张图片，每张图片大小不能超过20MB，最多新增${limit}组`}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  groups: { gap: 12, marginBottom: 16 },
  add: { borderStyle: 'dashed', borderRadius: 8 },
  tips: { fontSize: 12, lineHeight: 18, color: Colors.txtDesc },
})
