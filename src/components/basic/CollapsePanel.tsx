import type { ReactNode } from 'react'
import { Image, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import dottedLine from '@/assets/img/components/dottedLine.png'
import arrowDown from '@/assets/img/components/icon-arrow-bottom.png'
import arrowUp from '@/assets/img/components/icon-arrow-up.png'
import { isText } from '@/components/text/isText'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme/index'

export interface CollapsePanelProps {
  header?: ReactNode
  headerStyle?: StyleProp<ViewStyle>
  contentStyle?: StyleProp<ViewStyle>
  /** The record behind the panel. Months stand newest first, and a December begins a year: no line above it. */
  item?: { date?: string | null }
  children?: ReactNode
  /** The rest is given by `Collapse`. */
  panelKey?: string
  isActive?: boolean
  destroyInactivePanel?: boolean
  /** What stands above a panel: a dotted picture between months, or always a dotted border. */
  separator?: 'months' | 'border'
  onPressItem?: (panelKey: string) => void
}

export function CollapsePanel(props: CollapsePanelProps) {
  const { header, headerStyle, contentStyle, item, children } = props
  const { panelKey = '', isActive = false, destroyInactivePanel, separator = 'months', onPressItem } = props
  const month = item?.date?.split('-')[1]
  return (
    <View>
      {separator === 'months' && month !== '12' ? (
        <Image source={dottedLine} resizeMode="cover" fadeDuration={0} style={styles.line} />
      ) : null}
      <Pressable
        role="button"
        aria-expanded={isActive}
        onPress={() => onPressItem?.(panelKey)}
        style={[styles.header, separator === 'border' && styles.dotted, headerStyle]}
      >
        {isText(header) ? <Text>{header}</Text> : header}
        <Image source={isActive ? arrowUp : arrowDown} fadeDuration={0} style={styles.arrow} />
      </Pressable>
      <View style={[styles.content, contentStyle, !isActive && styles.hidden]}>
        {isActive || !destroyInactivePanel ? children : null}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  line: { width: '100%', height: 1 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 50,
    paddingHorizontal: 5,
    backgroundColor: Colors.white,
  },
  dotted: { borderTopWidth: 1, borderStyle: 'dotted', borderColor: '#DEDEE2' },
  arrow: { width: 13, height: 13 },
  content: { paddingBottom: 10, backgroundColor: Colors.white },
  hidden: { display: 'none' },
})
