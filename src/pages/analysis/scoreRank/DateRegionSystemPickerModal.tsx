import { type ReactNode, useState } from 'react'
import { Image, Pressable, StyleSheet, View } from 'react-native'
import arrow from '@/assets/img/common/triangle-white.png'
import { Button } from '@/components/basic/Button'
import { PressArea } from '@/components/basic/PressArea'
import { CascadeWheels } from '@/components/form/CascadeWheels'
import type { CascadeOption } from '@/components/form/date/cascade'
import { useLowerEdge } from '@/components/page/lowerEdge'
import { Text } from '@/components/text/Text'
import { useHardwareBackEffect } from '@/hooks/useHardwareBackEffect'
import { Colors } from '@/theme'
import { MISSING } from '@/utils/number'
import { type RankingQueryValue, titlesOf } from './query'

enum TAB_CODE_ENUM {
  time = 'time',
  region = 'region',
  system = 'system',
}

const wheelNames = { time: ['年', '月'], region: ['省', '市'], system: ['系统类型'] }

interface Props {
  value: RankingQueryValue
  onChange: (value: RankingQueryValue) => void
  timeColumns: readonly CascadeOption[]
  regionColumns: readonly CascadeOption[]
  systemColumns: readonly CascadeOption[]
  onOpen: () => void
  /** Lies under the panel while one is open. */
  children: ReactNode
}

/** Three choices in a row; each opens wheels below it, and counts once it is confirmed. */
export function DateRegionSystemPickerModal({ value, onChange, onOpen, children, ...columns }: Props) {
  const [open, setOpen] = useState<TAB_CODE_ENUM>()
  // Where the wheels stand: they are found there again, also unconfirmed.
  const [turned, setTurned] = useState(value)
  const titles = titlesOf(value)
  const covered = useLowerEdge()
  useHardwareBackEffect(() => {
    setOpen(undefined)
    return open !== undefined
  })

  function toggle(tab: TAB_CODE_ENUM) {
    if (tab !== open) onOpen()
    setOpen(tab === open ? undefined : tab)
  }
  function confirm(tab: TAB_CODE_ENUM) {
    onChange({ ...value, [tab]: turned[tab] })
    setOpen(undefined)
  }

  return (
    <View style={styles.frame}>
      <View style={styles.tabs}>
        {Object.values(TAB_CODE_ENUM).map((tab) => (
          <Tab key={tab} title={titles[tab]} isOpen={tab === open} onPress={() => toggle(tab)} />
        ))}
      </View>
      <View style={styles.frame}>
        {children}
        {open && (
          <View style={[styles.cover, { paddingBottom: covered }]}>
            <PressArea style={StyleSheet.absoluteFill} />
            <View style={styles.panel}>
              <CascadeWheels
                key={open}
                options={columns[`${open}Columns`]}
                defaultValue={turned[open]}
                names={wheelNames[open]}
                onChange={(next) => setTurned({ ...turned, [open]: next })}
                rowStyle={styles.option}
              />
              <View style={styles.foot}>
                <Button type="primary" size="base" onPress={() => confirm(open)} style={styles.confirm}>
                  确定
                </Button>
              </View>
            </View>
          </View>
        )}
      </View>
    </View>
  )
}

interface TabProps {
  title?: string
  isOpen: boolean
  onPress: () => void
}

function Tab({ title, isOpen, onPress }: TabProps) {
  const color = isOpen ? '#1B7EEF' : Colors.black
  return (
    <Pressable role="button" aria-expanded={isOpen} onPress={onPress} style={styles.tab}>
      <Text numberOfLines={1} style={[styles.title, { color }]}>
        {title || MISSING}
      </Text>
      <Image source={arrow} tintColor={color} fadeDuration={0} style={styles.arrow} />
    </Pressable>
  )
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
  tabs: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    height: 45,
    paddingHorizontal: 40,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.borderLight,
  },
  tab: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  title: { maxWidth: 100, fontSize: 13, lineHeight: 18, fontWeight: 'bold' },
  arrow: { width: 8, height: 5 },
  cover: { ...StyleSheet.absoluteFill, backgroundColor: '#00000060' },
  panel: { flexShrink: 1, backgroundColor: Colors.white },
  option: { height: 32, fontSize: 16, fontWeight: 'bold', color: '#171A1D' },
  foot: { padding: 16 },
  confirm: { borderRadius: 20 },
})
