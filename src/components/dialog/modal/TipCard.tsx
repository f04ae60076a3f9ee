import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { Button } from '@/components/basic/Button'
import { isText } from '@/components/text/isText'
import { Text } from '@/components/text/Text'
import { Colors, Dimension } from '@/theme/index'
import { CloseButton } from './CloseButton'
import { ModalWindow } from './ModalWindow'

export interface TipCardProps {
  visible: boolean
  onCancel(): void
  title?: string
  /** A text, or an element that is placed as it is. */
  desc?: ReactNode
  buttonTitle?: string
}

interface Props extends TipCardProps {
  width: number
  /** Stands above the title. */
  picture?: ReactNode
  titleSize?: number
  /** An empty title takes its line nevertheless. */
  keepsEmptyTitle?: boolean
  /** Replaces the button. */
  footer?: ReactNode
}

/** A centred card that explains something. Only its cross, its button and the back key close it. */
export function TipCard({
  visible,
  onCancel,
  title = '名词解释',
  desc,
  buttonTitle = '我知道了',
  width,
  picture,
  titleSize = 16,
  keepsEmptyTitle,
  footer,
}: Props) {
  return (
    <ModalWindow visible={visible} onRequestClose={onCancel} aria-label={title}>
      <View style={[styles.card, { width }]}>
        <CloseButton size={14} onPress={onCancel} />
        {picture}
        {title || keepsEmptyTitle ? (
          <Text role="heading" style={[styles.title, { fontSize: titleSize }]}>
            {title}
          </Text>
        ) : null}
        {desc ? (
          <ScrollView
            style={[styles.desc, !title && !keepsEmptyTitle && styles.belowCross]}
            contentContainerStyle={styles.descContent}
          >
            {isText(desc) ? <Text style={styles.paragraph}>{desc}</Text> : desc}
          </ScrollView>
        ) : null}
        {footer ?? (
          <Button type="primary" size="base" style={styles.button} onPress={onCancel}>
            {buttonTitle}
          </Button>
        )}
      </View>
    </ModalWindow>
  )
}

const styles = StyleSheet.create({
  card: {
    maxHeight: Dimension.deviceH - 100,
    padding: 16,
    borderRadius: 8,
    backgroundColor: Colors.white,
    alignItems: 'center',
  },
  title: {
    flexShrink: 0,
    minHeight: 22,
    marginVertical: 16,
    fontWeight: 'bold',
    color: '#323233',
    textAlign: 'center',
  },
  desc: { flexGrow: 0, flexShrink: 1, alignSelf: 'stretch' },
  belowCross: { marginTop: 20 },
  descContent: { alignItems: 'center' },
  paragraph: { fontSize: 14, lineHeight: 20, color: Colors.txtDesc },
  button: { marginTop: 40 },
})
