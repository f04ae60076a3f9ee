import { memo } from 'react'
import { Image, Pressable, StyleSheet, View } from 'react-native'
import remove from '@/assets/img/media/remove-picture.png'
import { TaskImageUploader } from '@/components/task/TaskImageUploader'
import { TextInput } from '@/components/text/Text'
import type { PhotoGroup } from '@/services/endpoints/tasks.records'
import type { HeldFile } from '@/services/uploadFiles'
import { Colors, Dimension, touchRoom } from '@/theme'
import { changedFiles } from './changedFiles'
import { StageBadge, stages } from './StageBadge'

type Group = PhotoGroup<HeldFile>

interface Props {
  group: Group
  /** The first one always stays. */
  place: number
  maxLength: number
  typeText: string
  onWrite: (id: Group['id'], field: keyof Group, change: unknown) => void
  onRemove: (id: Group['id']) => void
}

/** The name and the pictures of one group. It rests while something else in the form is written: it may hold many. */
export const PhotoGroupForm = memo(({ group, place, maxLength, typeText, onWrite, onRemove }: Props) => {
  const { id, groupName = '' } = group
  return (
    <View style={styles.group}>
      <TextInput
        aria-label={`第${place + 1}组名称`}
        maxLength={50}
        value={groupName}
        onChangeText={(name) => onWrite(id, 'groupName', name)}
        style={styles.name}
      />
      {stages.map(({ list, name }) => (
        <View key={list} role="group" aria-label={`${groupName} ${typeText}${name}`} style={styles.stage}>
          <StageBadge label={typeText + name} />
          <View style={styles.pictures}>
            <TaskImageUploader
              files={group[list] ?? []}
              setFiles={(files) => onWrite(id, list, changedFiles(files))}
              maxLength={maxLength}
              showBorder={false}
              tips=""
            />
          </View>
        </View>
      ))}
      {place > 0 ? (
        <Pressable role="button" aria-label={`删除${groupName}`} style={styles.remove} onPress={() => onRemove(id)}>
          <Image source={remove} fadeDuration={0} style={styles.cross} />
        </Pressable>
      ) : null}
    </View>
  )
})

const styles = StyleSheet.create({
  group: {
    gap: 12,
    padding: 12,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.borderDark,
    borderRadius: Dimension.radiusSmall,
  },
  name: {
    height: 44,
    paddingVertical: 0,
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
})
