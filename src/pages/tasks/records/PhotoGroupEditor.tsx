import { useEffect, useEffectEvent } from 'react'
import { Image, Pressable, StyleSheet, View } from 'react-native'
import remove from '@/assets/img/media/remove-picture.png'
import { Button } from '@/components/basic/Button'
import { SHORT, useToast } from '@/components/dialog/useToast'
import { TaskImageUploader } from '@/components/task/TaskImageUploader'
import { Text, TextInput } from '@/components/text/Text'
import type { PhotoGroup } from '@/services/endpoints/tasks.records'
import type { HeldFile } from '@/services/uploadFiles'
import { Colors, Dimension, touchRoom } from '@/theme'
import { withValueAt } from '../form/withValueAt'
import { changedFiles } from './changedFiles'
import { newGroupId } from './contents'
import { StageBadge, stages } from './StageBadge'

type Group = PhotoGroup<HeldFile>
type Groups = readonly Group[]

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

const withAnother = (groups: Groups): Groups => [...groups, { id: newGroupId(), groupName: `第${groups.length + 1}组` }]

/** Pictures from before and after some work, by what they show. */
export function PhotoGroupEditor({ value = [], onChange, limit = 10, maxLength = 10, typeText = '检修' }: Props) {
  const toast = useToast()

  const begin = useEffectEvent(() => onChange((groups = []) => (groups.length > 0 ? groups : withAnother(groups))))
  useEffect(() => begin(), [])

  const add = () => {
    if (value.length >= limit) return toast(`最多添加${limit}组`, SHORT)
    onChange((groups = []) => withAnother(groups))
  }
  const write = (id: Group['id'], key: keyof Group, change: unknown) =>
    onChange((groups = []) => groups.map((group) => (group.id === id ? withValueAt(group, key, change) : group)))

  return (
    <View style={styles.groups}>
      {value.map(({ id, groupName = '', ...group }, index) => (
        <View key={id} style={styles.group}>
          <TextInput
            aria-label={`第${index + 1}组名称`}
            maxLength={50}
            value={groupName}
            onChangeText={(name) => write(id, 'groupName', name)}
            style={styles.name}
          />
          {stages.map(({ list, name }) => (
            <View key={list} role="group" aria-label={`${groupName} ${typeText}${name}`} style={styles.stage}>
              <StageBadge label={typeText + name} />
              <View style={styles.pictures}>
                <TaskImageUploader
                  files={group[list] ?? []}
                  setFiles={(files) => write(id, list, changedFiles(files))}
                  maxLength={maxLength}
                  showBorder={false}
                  tips=""
                />
              </View>
            </View>
          ))}
          {index > 0 ? (
            <Pressable
              role="button"
              aria-label={`删除${groupName}`}
              style={styles.remove}
              onPress={() => onChange((groups = []) => groups.filter((other) => other.id !== id))}
            >
              <Image source={remove} fadeDuration={0} style={styles.cross} />
            </Pressable>
          ) : null}
        </View>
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
  group: {
    gap: 12,
    padding: 12,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.borderDark,
    borderRadius: Dimension.radiusSmall,
  },
  name: {
    height: 44,
    paddingHorizontal: 12,
    borderRadius: Dimension.radiusSmall,
    fontSize: 14,
    color: Colors.txtDark,
    backgroundColor: Colors.bgLight,
  },
  stage: { flexDirection: 'row', gap: 8 },
  // The uploader keeps a distance to what is above it.
  pictures: { flex: 1, marginTop: -10 },
  remove: { ...touchRoom(8), position: 'absolute', top: -8, right: -8 },
  cross: { width: 18, height: 18 },
  add: { borderStyle: 'dashed', borderRadius: 8 },
  tips: { fontSize: 12, lineHeight: 18, color: Colors.txtDesc },
})
