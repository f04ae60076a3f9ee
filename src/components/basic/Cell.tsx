import type { ReactNode } from 'react'
import {
  type GestureResponderEvent,
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableHighlight,
  View,
  type ViewStyle,
} from 'react-native'
import rightArrow from '@/assets/img/components/icon-right-arrow.png'
import { isText } from '@/components/text/isText'
import { Text } from '@/components/text/Text'
import { Colors, Dimension } from '@/theme/index'

const INSET = 16

interface CellProps {
  title?: ReactNode
  desc?: ReactNode
  value?: ReactNode
  /** Draws an arrow at the end of the row. */
  isLink?: boolean
  prefixIcon?: ImageSourcePropType
  /** A small badge after the title; it has no fill of its own. */
  flag?: string
  flagStyle?: StyleProp<TextStyle>
  onPress?: (event: GestureResponderEvent) => void
  testID?: string
  style?: StyleProp<ViewStyle>
  showHairline?: boolean
  /** The hairline runs under the whole row. */
  showHairlineLong?: boolean
  /** For owners with a palette of their own. */
  colors?: CellColors
}

interface CellColors {
  title: string
  info: string
}

const kitColors: CellColors = { title: Colors.txtDark, info: Colors.txtDesc }

/** A row of a settings list. */
export function Cell(props: CellProps) {
  const { title, desc, value, isLink, prefixIcon, onPress, testID, style, showHairline, showHairlineLong } = props
  const { colors = kitColors } = props
  const hasLeft = isGiven(title) || isGiven(desc) || prefixIcon !== undefined
  const hasRight = isGiven(value) || isLink === true
  const row = (
    <View testID={testID && `${testID}-view`} style={[styles.row, style]}>
      <View
        style={[
          styles.content,
          (showHairline || showHairlineLong) && styles.hairline,
          showHairlineLong && styles.overInset,
        ]}
      >
        {hasLeft ? <LeftBlock {...props} colors={colors} alone={!hasRight} /> : null}
        {hasRight ? (
          <View style={styles.right}>
            <CellText style={[styles.value, { color: colors.info }]} boxStyle={[styles.fill, hasLeft && styles.atEnd]}>
              {value}
            </CellText>
            {isLink ? <Image source={rightArrow} resizeMode="contain" fadeDuration={0} style={styles.arrow} /> : null}
          </View>
        ) : null}
      </View>
    </View>
  )
  if (!onPress) return <View testID={testID}>{row}</View>
  return (
    <TouchableHighlight accessibilityRole="button" testID={testID} onPress={onPress}>
      {row}
    </TouchableHighlight>
  )
}

interface LeftBlockProps extends CellProps {
  colors: CellColors
  alone: boolean
}

function LeftBlock({ title, desc, prefixIcon, flag, flagStyle, colors, alone }: LeftBlockProps) {
  return (
    <View style={[styles.left, !alone && styles.leftShared]}>
      <View style={styles.titleLine}>
        {prefixIcon ? <Image source={prefixIcon} resizeMode="contain" fadeDuration={0} style={styles.icon} /> : null}
        <CellText style={[styles.title, { color: colors.title }]}>{title}</CellText>
        {flag ? <Text style={[styles.flag, flagStyle]}>{flag}</Text> : null}
      </View>
      {desc ? <CellText style={[styles.desc, { color: colors.info }]}>{desc}</CellText> : null}
    </View>
  )
}

interface CellTextProps {
  style: StyleProp<TextStyle>
  boxStyle?: StyleProp<ViewStyle>
  children: ReactNode
}

function CellText({ style, boxStyle, children }: CellTextProps) {
  return (
    <View style={[styles.box, boxStyle]}>
      {isText(children) ? (
        <Text numberOfLines={1} style={[styles.text, style]}>
          {children}
        </Text>
      ) : (
        children
      )}
    </View>
  )
}

function isGiven(part: ReactNode): boolean {
  return part !== undefined && part !== null && part !== false && part !== ''
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 50,
    paddingHorizontal: INSET,
    backgroundColor: Colors.white,
  },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingVertical: 12 },
  hairline: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: Colors.borderLight },
  overInset: { marginHorizontal: -INSET, paddingHorizontal: INSET },
  left: { flexGrow: 1, flexShrink: 1 },
  leftShared: { flexGrow: 0, flexShrink: 0, maxWidth: '80%', marginRight: 12 },
  titleLine: { flexDirection: 'row', alignItems: 'center' },
  icon: { width: 20, height: 20, marginRight: 4 },
  title: { fontSize: Dimension.fontBase },
  flag: {
    marginLeft: 4,
    paddingHorizontal: 4,
    paddingVertical: 2,
    borderRadius: 2,
    fontSize: Dimension.fontSmall,
    lineHeight: 12,
    color: Colors.txtWhite,
  },
  desc: { marginTop: 4, fontSize: Dimension.fontSmall },
  right: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  value: { fontSize: Dimension.fontBase },
  // The picture has room around its arrow.
  arrow: { width: 16, height: 16, marginLeft: 4, marginRight: -4 },
  box: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
  fill: { flexGrow: 1 },
  atEnd: { justifyContent: 'flex-end' },
  text: { flexShrink: 1 },
})
