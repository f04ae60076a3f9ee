import { LinearGradient } from 'expo-linear-gradient'
import { type ReactNode, useState } from 'react'
import { Image, Pressable, StyleSheet, type ViewProps } from 'react-native'
import arrowDown from '@/assets/img/components/icon-arrow-bottom.png'
import arrowUp from '@/assets/img/components/icon-arrow-up.png'
import { isText } from '@/components/text/isText'
import { TextScale } from '@/components/text/TextScale'
import { scaleFont, token, touchRoom } from '@/theme/index'
import { Stack } from './Stack'

interface Props extends ViewProps {
  title?: ReactNode
  /** True: a small gradient bar. */
  prefixIcon?: ReactNode
  /** Shown only while the card is expanded. */
  expandChildren?: ReactNode
  /** Whether it is expanded at first. */
  expand?: boolean
}

/** A white card with a title; an arrow unfolds the rest of it. */
export function ExpandableCard({ title, prefixIcon, children, expandChildren, expand = false, style, ...view }: Props) {
  const [expanded, setExpanded] = useState(expand)
  return (
    <Stack {...view} style={[styles.card, style]}>
      <Stack row style={styles.title}>
        {prefixIcon === true ? <Bar /> : prefixIcon}
        {isText(title) ? (
          <TextScale scale="title" size="small">
            {title}
          </TextScale>
        ) : (
          title
        )}
      </Stack>
      {children}
      {expanded ? expandChildren : null}
      {expandChildren ? (
        <Pressable
          role="button"
          aria-expanded={expanded}
          aria-label={expanded ? '收起' : '展开'}
          onPress={() => setExpanded(!expanded)}
          style={styles.toggle}
        >
          <Image source={expanded ? arrowUp : arrowDown} fadeDuration={0} style={styles.arrow} />
        </Pressable>
      ) : null}
    </Stack>
  )
}

const { linearMain, linearMainEnd, surface, elevation } = token.color
const { tiny, small, medium, large } = token.space

function Bar() {
  return <LinearGradient colors={[linearMainEnd, linearMain]} style={styles.bar} />
}

const styles = StyleSheet.create({
  card: {
    padding: large,
    borderRadius: token.shape.radius.medium,
    backgroundColor: surface,
    boxShadow: `0 ${tiny}px ${medium}px ${elevation}`,
  },
  title: { alignItems: 'center' },
  bar: { width: scaleFont(3), height: scaleFont(12), marginRight: small, borderRadius: 1 },
  toggle: { ...touchRoom(medium), alignSelf: 'center' },
  arrow: { width: scaleFont(12), height: scaleFont(12), marginTop: medium },
})
