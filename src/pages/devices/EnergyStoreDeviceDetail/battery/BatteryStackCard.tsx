/*
 * Shows a battery made of stacks, one stack at a time. The title names the chosen stack and opens
 * a dialog to pick another; the clusters of that stack fill the card. Only the id is kept as state
 * and the stack is looked up from it on each render. Cluster keys contain the chosen id, so
 * picking another stack mounts new cluster cards, and unfolded rows or an opened pack do not carry
 * over.
 */
import { useState } from 'react'
import { Image, Pressable, StyleSheet, View } from 'react-native'
import arrowDown from '@/assets/img/components/icon-arrow-bottom.png'
import { Card } from '@/components/basic/Card'
import { RadioSelectModal } from '@/components/dialog/RadioSelectModal'
import { Text } from '@/components/text/Text'
import { useFollowingState } from '@/hooks/useFollowingState'
import type { BatteryStack } from '@/services/endpoints/storage.records'
import { Colors, scaleFont, touchRoom } from '@/theme/index'
import { entriesOf } from '@/utils/entriesOf'
import { BatteryTitle } from './BatteryTitle'
import { StackClusterCard } from './StackClusterCard'

/**
 * Stands in the title when no stack is found and is also the heading of the dialog.
 */
const CHOOSE = '请选择电池堆'

/** A battery in stacks: the clusters of the chosen one. */
export function BatteryStackCard({ detail }: { detail: readonly BatteryStack[] }) {
  // Begins with the first stack, or null for an empty list. Keeping the id rather than the object
  // means a newly loaded list supplies the current data of the same stack.
  const [chosen, choose] = useFollowingState<string | null>(detail[0]?.id ?? null)
  const [choosing, setChoosing] = useState(false)
  // Undefined when the id is null or not in the list. The title then shows the prompt without a
  // status, and no clusters are taken from it.
  const stack = detail.find(({ id }) => id === chosen)
  return (
    <Card
      titleWrapStyle={styles.title}
      title={
        <BatteryTitle status={stack?.deviceStatus}>
          <Pressable role="button" onPress={() => setChoosing(true)} style={styles.choice}>
            <Text numberOfLines={1} style={styles.name}>
              {stack ? stack.name : CHOOSE}
            </Text>
            <Image source={arrowDown} fadeDuration={0} style={styles.arrow} />
          </Pressable>
        </BatteryTitle>
      }
    >
      <View style={styles.clusters}>
        {entriesOf(stack?.storeBmsList).map((cluster, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a cluster is known by its place
          <StackClusterCard key={`${chosen} ${index}`} detail={cluster} />
        ))}
      </View>
      <RadioSelectModal
        visible={choosing}
        title={CHOOSE}
        options={detail.map(({ id, name = '' }) => ({ name, value: id }))}
        value={chosen}
        onChange={choose}
        onClose={() => setChoosing(false)}
      />
    </Card>
  )
}

/**
 * `choice` and `name` may both shrink, so a long name is cut off instead of pushing the arrow and
 * the status out of the title.
 */
const styles = StyleSheet.create({
  title: { marginBottom: 16 },
  choice: { ...touchRoom(8), flexShrink: 1, flexDirection: 'row', alignItems: 'center' },
  name: { flexShrink: 1, fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: Colors.txtDark },
  arrow: { width: 12, height: 12, marginLeft: 4 },
  clusters: { gap: scaleFont(16) },
})
