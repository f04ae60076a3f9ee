import { useEffect, useState } from 'react'
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import unknown from '@/assets/img/components/icon-warning.png'
import failed from '@/assets/img/device/command-fail.png'
import succeeded from '@/assets/img/device/command-success.png'
import { Text } from '@/components/text/Text'

/** What became of a command to switch devices on or off. */
export interface CommandResult {
  /** "unknown": the platform hasn't answered, and may carry it out all the same. */
  type: 'success' | 'error' | 'unknown'
  message: string
}

const SHOWN_MS = 4500

const icons = { success: succeeded, error: failed, unknown }

interface Props {
  /** Each new record is shown for a while, also when it says the same as the last one. */
  result?: CommandResult
  containerStyle?: StyleProp<ViewStyle>
}

export function CommandResultBanner({ result, containerStyle }: Props) {
  const [hidden, setHidden] = useState<CommandResult>()
  useEffect(() => {
    const timer = setTimeout(() => setHidden(result), SHOWN_MS)
    return () => clearTimeout(timer)
  }, [result])

  if (!result || result === hidden) return null
  return (
    <View style={[styles.place, containerStyle]}>
      <View accessible role="alert" style={styles.box}>
        <Image source={icons[result.type]} fadeDuration={0} style={styles.icon} />
        <Text numberOfLines={3} style={styles.message}>
          {result.message}
        </Text>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  place: { marginHorizontal: 28, marginVertical: 8 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderRadius: 6,
    backgroundColor: 'rgba(69, 72, 74, 0.9)',
  },
  icon: { width: 20, height: 20, marginRight: 8 },
  message: { flexShrink: 1, fontSize: 14, lineHeight: 20, color: '#EEF2F8' },
})
