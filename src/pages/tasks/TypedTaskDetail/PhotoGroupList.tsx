import { StyleSheet, View } from 'react-native'
import { FileTiles } from '@/components/media/FileTiles'
import { Text } from '@/components/text/Text'
import type { PhotoGroup } from '@/services/endpoints/tasks.records'
import type { HeldFile } from '@/services/uploadFiles'
import { Colors } from '@/theme'
import { StageBadge, stages } from '../records/StageBadge'

interface Props {
  value?: readonly PhotoGroup<HeldFile>[]
  /** How the pictures from before and after the work stand to each other. */
  direction?: 'vertical' | 'horizontal'
  /** What the work was. */
  typeText?: string
}

/** Pictures from before and after some work, by what they show. */
export const PhotoGroupList = ({ value = [], direction = 'vertical', typeText = '检修' }: Props) => (
  <View style={styles.groups}>
    {value.map(({ id, groupName, ...group }) => (
      <View key={id} style={styles.group}>
        <Text style={styles.name}>{groupName}</Text>
        <View style={[styles.stages, direction === 'horizontal' && styles.sideBySide]}>
          {stages.map(({ list, name }) => (
            <View key={list} style={[styles.stage, direction === 'horizontal' && styles.half]}>
              <StageBadge label={typeText + name} />
              <View style={styles.pictures}>
                <FileTiles files={group[list] ?? []} size={60} gap={8} />
              </View>
            </View>
          ))}
        </View>
      </View>
    ))}
  </View>
)

const styles = StyleSheet.create({
  groups: { width: '100%', gap: 10 },
  group: {
    flexDirection: 'row',
    gap: 8,
    padding: 10,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.borderDark,
    borderRadius: 4,
  },
  name: { width: 72, fontSize: 14, lineHeight: 20, color: Colors.txtDark },
  stages: { flex: 1, gap: 10 },
  sideBySide: { flexDirection: 'row' },
  stage: { flexDirection: 'row', gap: 8 },
  half: { flex: 1 },
  pictures: { flex: 1 },
})
