import type { ReactNode } from 'react'
import { Image, type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native'
import arrowRight from '@/assets/img/common/arrow_right.png'
import { Text } from '@/components/text/Text'
import { touchRoom } from '@/theme/index'
import { homeCardStyles } from './homeCardStyles'

interface Props {
  title: string
  /** Right after the title. */
  help?: ReactNode
  /** Grey, before the arrow at the right end of the title row. */
  more?: ReactNode
  onMore?: () => void
  /** At the right end of the title row, in place of the way on. */
  action?: ReactNode
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** The white card of which the homes are made, with an arrow that leads on. */
export function HomeCard({ title, help, more, onMore, action, style, children }: Props) {
  return (
    <View style={[homeCardStyles.card, style]}>
      <View style={homeCardStyles.header}>
        <View style={styles.start}>
          <Text role="heading" style={homeCardStyles.title}>
            {title}
          </Text>
          {help}
        </View>
        {action}
        {onMore && (
          <TouchableOpacity
            role="link"
            aria-label={`${title}：更多`}
            onPress={onMore}
            style={[homeCardStyles.more, touchRoom(12)]}
          >
            {more}
            <Image source={arrowRight} style={homeCardStyles.arrow} />
          </TouchableOpacity>
        )}
      </View>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({ start: { flexDirection: 'row', alignItems: 'center' } })
