import { type ReactNode, useReducer, useState } from 'react'
import {
  Image,
  type ImageStyle,
  Pressable,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native'
import edit from '@/assets/img/pickers/edit.png'
import { Button } from '@/components/basic/Button'
import { FormSheet } from '@/components/dialog/FormSheet'
import { touchRoom } from '@/theme/index'
import { isEntered } from './cost/amount'
import { CostForm, type CostSettings, useCostForm } from './cost/CostForm'
import { CostFormItem } from './cost/CostFormItem'

export type { CostSettings }

interface CostModalProps {
  initValues?: CostSettings
  /** The sheet closes when this has succeeded. The owner tells the user of a failure. */
  onFinish?: (costs: CostSettings) => unknown
  /** The trigger in place of a pencil. */
  Icon?: ReactNode
  style?: StyleProp<ViewStyle>
  imgStyle?: StyleProp<ImageStyle>
}

/** A pencil that opens a sheet for the costs of a station. */
export function CostModal({ initValues = {}, onFinish, Icon, style, imgStyle }: CostModalProps) {
  const [visible, setVisible] = useState(false)
  const [showTextTip, setShowTextTip] = useState(false)
  const [openings, countOpening] = useReducer((count: number) => count + 1, 0)

  function open() {
    countOpening()
    setShowTextTip(false)
    setVisible(true)
  }

  async function finish(costs: CostSettings) {
    if (!isEntered(costs.buildCost) || !isEntered(costs.maintainCost)) {
      setShowTextTip(true)
      return
    }
    try {
      await onFinish?.(costs)
    } catch (error) {
      console.warn(error)
      return
    }
    setVisible(false)
  }

  return (
    <>
      <View style={[styles.trigger, style]}>
        <Pressable role="button" aria-label="成本设置" style={touchRoom(16)} onPress={open}>
          {Icon ?? <Image source={edit} fadeDuration={0} style={[styles.pencil, imgStyle]} />}
        </Pressable>
      </View>
      {/* Around the sheet, which may go for a while: what a notification opens covers it. */}
      <CostForm key={openings} initValues={initValues} showTextTip={showTextTip}>
        <FormSheet title="成本设置" height={381} visible={visible} onClose={() => setVisible(false)}>
          <ScrollView keyboardShouldPersistTaps="handled" style={styles.form}>
            <CostFormItem field="buildCost" label="建站成本" required />
            <CostFormItem field="maintainCost" label="运维成本" required />
            <CostFormItem field="financingCost" label="融资成本" />
            <ConfirmButton onPress={finish} />
          </ScrollView>
        </FormSheet>
      </CostForm>
    </>
  )
}

function ConfirmButton({ onPress }: { onPress: (costs: CostSettings) => Promise<void> }) {
  const { formVal } = useCostForm()
  const [sending, setSending] = useState(false)
  const send = async () => {
    setSending(true)
    await onPress(formVal)
    setSending(false)
  }
  return (
    <Button type="primary" size="base" loading={sending} style={styles.confirm} onPress={send}>
      确定
    </Button>
  )
}

const styles = StyleSheet.create({
  trigger: { marginLeft: 4 },
  pencil: { width: 12, height: 12 },
  form: { height: 244, flexGrow: 0, paddingHorizontal: 16 },
  confirm: { marginTop: 24, marginBottom: 0 },
})
