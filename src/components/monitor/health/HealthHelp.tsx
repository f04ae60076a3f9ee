import { useState } from 'react'
import { Image, StyleSheet, TouchableOpacity } from 'react-native'
import question from '@/assets/img/common/question.png'
import { CustomTooltip } from '@/components/dialog/CustomTooltip'
import { TipModal } from '@/components/dialog/TipModal'
import { Colors, touchRoom } from '@/theme'
import { useWorkspace } from '@/workspace/useWorkspace'

const help = '结合同一地区场站及历史发电数据综合分析得出'

const QuestionMark = () => <Image source={question} fadeDuration={0} style={styles.mark} />

function ModalHelp() {
  const [open, setOpen] = useState(false)
  return (
    <>
      <TouchableOpacity role="button" aria-label="说明" style={touchRoom(12)} onPress={() => setOpen(true)}>
        <QuestionMark />
      </TouchableOpacity>
      <TipModal visible={open} title="" desc={help} onCancel={() => setOpen(false)} />
    </>
  )
}

const BubbleHelp = () => <CustomTooltip title={help} duration={10_000} renderNode={<QuestionMark />} />

const helps = { '3.0': ModalHelp, '2.0': BubbleHelp }

/** Explains where the health of a site is taken from. */
export function HealthHelp() {
  const Help = helps[useWorkspace().id]
  return <Help />
}

const styles = StyleSheet.create({ mark: { width: 15, height: 15, tintColor: Colors.txtLight } })
