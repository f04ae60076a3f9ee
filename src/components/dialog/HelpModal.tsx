import type { ReactNode } from 'react'
import { Image, StyleSheet } from 'react-native'
import question from '@/assets/img/common/question.png'
import { HelpTipModal } from './HelpTipModal'

/** A question mark behind a term, which explains it. */
export function HelpModal({ help }: { help: ReactNode }) {
  return (
    <HelpTipModal content={help}>
      <Image source={question} fadeDuration={0} style={styles.mark} />
    </HelpTipModal>
  )
}

const styles = StyleSheet.create({ mark: { width: 11, height: 11, marginHorizontal: 2 } })
