import { Image, Pressable, StyleSheet, View } from 'react-native'
import warning from '@/assets/img/station-run/tip-error.png'
import { Text } from '@/components/text/Text'
import { Colors, scaleFont } from '@/theme'
import { BUILD_STEPS, type BuildStep } from '../buildSteps'
import type { AssetTab } from './tabs'

interface Props {
  tab: AssetTab
  /** The period that is shown. */
  status: BuildStep
  onChange: (period: BuildStep) => void
}

/** What narrows the list of stations that are being built, or warns of those that are being tried out. */
export function BuildPeriodChips({ tab, status, onChange }: Props) {
  if (tab === 'running') return null
  if (tab === 'debugging') {
    return (
      <View style={styles.banner}>
        <Image source={warning} fadeDuration={0} />
        <Text style={styles.warning}>平台调试中，发电数据仅供参考</Text>
      </View>
    )
  }
  return (
    <View role="tablist" style={styles.chips}>
      {BUILD_STEPS.map(({ key, label }) => (
        <Pressable
          key={key}
          role="tab"
          aria-selected={key === status}
          onPress={() => key !== status && onChange(key)}
          style={[styles.chip, key === status && styles.chosen]}
        >
          <Text style={[styles.label, key === status && styles.chosenLabel]}>{label}</Text>
        </Pressable>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', gap: scaleFont(12) },
  chip: {
    width: scaleFont(52),
    height: scaleFont(29),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 4,
    borderColor: '#ececec',
    backgroundColor: '#ececec',
  },
  chosen: { borderColor: Colors.blue, backgroundColor: 'rgba(10,117,238,0.1)' },
  label: { fontSize: 14, lineHeight: 20, color: Colors.txtLight },
  chosenLabel: { color: Colors.blue },
  banner: {
    height: 30,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 6,
    paddingHorizontal: 8,
    borderRadius: 4,
    backgroundColor: '#FFE5E9',
  },
  warning: { fontSize: 14, lineHeight: 20, color: '#EA576F' },
})
