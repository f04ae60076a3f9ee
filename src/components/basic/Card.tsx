import { Children, type ReactElement, type ReactNode } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, TouchableOpacity, View, type ViewStyle } from 'react-native'
import { isText } from '@/components/text/isText'
import { Text } from '@/components/text/Text'
import { TextToast } from '@/components/text/TextToast'
import { Colors } from '@/theme/index'
import { useWorkspace } from '@/workspace/useWorkspace'
import { TitleMark } from './TitleMark'

interface TitleProps {
  title?: ReactNode
  /** A small gradient bar before the title. */
  titleMask?: boolean
  titleDesc?: string
  titleDescStyle?: StyleProp<TextStyle>
  /** At the right end of the title row. */
  options?: ReactElement[]
  titleWrapStyle?: StyleProp<ViewStyle>
}

interface CardProps extends TitleProps {
  noTitle?: boolean
  /** Drawn above the content block. */
  bangsRender?: () => ReactNode
  blockStyle?: StyleProp<ViewStyle>
  contentStyle?: StyleProp<ViewStyle>
  style?: StyleProp<ViewStyle>
  onPress?: () => void
  children?: ReactNode
}

/** The white block with a title that most dashboards are made of. */
export function Card({
  noTitle,
  bangsRender,
  blockStyle,
  contentStyle,
  style,
  onPress,
  children,
  ...title
}: CardProps) {
  const { pressable } = useWorkspace().look.card
  const content = (
    <>
      {bangsRender?.()}
      <View style={[styles.block, blockStyle]}>
        {noTitle ? null : <TitleRow {...title} />}
        <View style={contentStyle}>{children}</View>
      </View>
    </>
  )
  if (!onPress || !pressable) return <View style={[styles.card, style]}>{content}</View>
  return (
    <TouchableOpacity role="button" style={[styles.card, style]} onPress={onPress}>
      {content}
    </TouchableOpacity>
  )
}

function TitleRow({ title, titleMask, titleDesc, titleDescStyle, options, titleWrapStyle }: TitleProps) {
  const { titleHeight, descColor, descLine } = useWorkspace().look.card
  return (
    <View style={[styles.titleRow, titleWrapStyle]}>
      {titleMask ? <TitleMark /> : null}
      {isText(title) ? (
        <Text numberOfLines={1} style={[styles.title, { height: titleHeight }]}>
          {title}
        </Text>
      ) : (
        title
      )}
      {titleDesc ? (
        <View style={styles.titleDescBox}>
          <TextToast
            numberOfLines={1}
            style={[styles.titleDesc, { color: descColor, lineHeight: descLine, height: descLine }, titleDescStyle]}
          >
            {titleDesc}
          </TextToast>
        </View>
      ) : null}
      {options?.length ? <View style={styles.options}>{Children.toArray(options)}</View> : null}
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    minHeight: 52,
    marginBottom: 16,
    paddingBottom: 4,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: Colors.white,
    boxShadow: '0 2px 6px rgba(96, 164, 255, 0.05)',
  },
  block: { padding: 16 },
  titleRow: { flexDirection: 'row', alignItems: 'center', height: 20, marginBottom: 20 },
  title: { flexShrink: 1, fontSize: 14, fontWeight: 'bold', color: Colors.txtDark },
  // Gives way before the title does.
  titleDescBox: { flex: 1, flexDirection: 'row' },
  titleDesc: { flexShrink: 1, marginLeft: 8, fontSize: 12 },
  options: { flexDirection: 'row', alignItems: 'center', marginLeft: 'auto' },
})
