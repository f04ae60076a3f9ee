import { Image, Pressable, StyleSheet } from 'react-native'
import station from '@/assets/img/alarm/station.png'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme'
import { useWorkspace } from '@/workspace/useWorkspace'

interface Props {
  stationData?: { stationName?: string }
  /** Opens the search for another one. */
  toSearch?: () => void
  disable?: boolean
}

/** The station of a task. */
export function TaskStationField({ stationData, toSearch, disable = false }: Props) {
  const { stationPrompt, marksStation } = useWorkspace().tasks.editor
  const name = stationData?.stationName
  return (
    <Pressable
      role="button"
      aria-label={name ? `${stationPrompt} ${name}` : stationPrompt}
      disabled={disable}
      onPress={toSearch}
      style={styles.field}
    >
      {name && marksStation ? <Image source={station} fadeDuration={0} style={styles.picture} /> : null}
      <Text numberOfLines={1} style={[styles.name, !name && styles.prompt, disable && styles.locked]}>
        {name || stationPrompt}
      </Text>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  field: { flexDirection: 'row', alignItems: 'center', height: 50, paddingLeft: 16, paddingRight: 32 },
  picture: { width: 20, height: 20, marginRight: 8 },
  name: { flex: 1, fontSize: 14, lineHeight: 20, color: Colors.txtDark },
  prompt: { color: Colors.txtHint },
  locked: { color: Colors.txtDesc },
})
