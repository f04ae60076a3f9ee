import type { ReactElement, ReactNode } from 'react'
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native'
import { holdsButtons } from '@/components/basic/holdsButtons'
import { isText } from '@/components/text/isText'
import { Text } from '@/components/text/Text'
import { TextNumber } from '@/components/text/TextNumber'
import { TextNumberToast } from '@/components/text/TextNumberToast'
import { Colors, Dimension } from '@/theme/index'
import { MISSING } from '@/utils/number'
import { homeCardStyles } from './homeCardStyles'

interface EntryPicture extends Pick<ViewStyle & ImageStyle, 'width' | 'height' | 'opacity'> {
  source?: ImageSourcePropType
  /** Stands in place of a picture. */
  component?: ReactElement
}

export interface EntryCardProps {
  title: string
  /** Right after the title. */
  help?: ReactNode
  /** How many things behind the tile want the user. */
  value?: number | string | null
  unit?: string
  /** Off: a tap on a missing value opens the card, too. */
  explains?: boolean
  /** A small framed label after the value. */
  tag?: string
  /** Below the value: a text, or an element in a low row. */
  desc?: ReactNode
  imageConfig?: EntryPicture
  onPress?: () => void
  style?: StyleProp<ViewStyle>
}

/** One of the tiles that lead from a home into the app, two to a row. */
export function EntryCard({
  title,
  help,
  value,
  unit,
  explains = true,
  tag,
  desc,
  imageConfig,
  onPress,
  style,
}: EntryCardProps) {
  const Value = explains ? TextNumberToast : TextNumber
  return (
    <TouchableOpacity
      role="link"
      {...(help && holdsButtons)}
      onPress={onPress}
      style={[homeCardStyles.card, styles.tile, style]}
    >
      {imageConfig && <Picture {...imageConfig} />}
      <View style={styles.heading}>
        <Text style={styles.title}>{title}</Text>
        {help}
      </View>
      <View style={styles.line}>
        <Value style={styles.value}>{value ?? MISSING}</Value>
        {unit ? <Text style={styles.unit}>{unit}</Text> : null}
        {tag ? <Text style={styles.tag}>{tag}</Text> : null}
      </View>
      {isText(desc) ? <Text style={styles.desc}>{desc}</Text> : <View style={styles.descRow}>{desc}</View>}
    </TouchableOpacity>
  )
}

function Picture({ source, component, ...size }: EntryPicture) {
  if (component) return <View style={[styles.picture, size]}>{component}</View>
  return source ? <Image source={source} resizeMode="contain" style={[styles.picture, size]} /> : null
}

const styles = StyleSheet.create({
  tile: {
    width: (Dimension.deviceW - 48) / 2,
    marginBottom: 16,
  },
  picture: { position: 'absolute', top: 11, right: 8 },
  heading: { flexDirection: 'row', alignItems: 'center' },
  title: { fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: Colors.txtDark },
  line: { flexDirection: 'row', alignItems: 'flex-end', marginTop: 12 },
  value: { fontSize: 32, lineHeight: 36, fontWeight: 'bold', color: Colors.txtDark },
  unit: { flexShrink: 0, marginLeft: 4, fontSize: 12, lineHeight: 24, color: Colors.txtDesc },
  tag: {
    marginLeft: 10,
    marginBottom: 7,
    paddingHorizontal: 3,
    borderWidth: 0.5,
    borderColor: Colors.txtDesc,
    borderRadius: 2,
    fontSize: 8,
    lineHeight: 12,
    color: Colors.txtDesc,
  },
  desc: { marginTop: 8, fontSize: 12, lineHeight: 17, color: Colors.txtDesc },
  descRow: { flexDirection: 'row', alignItems: 'center', height: 17, marginTop: 8 },
})
