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
import { useFresh } from '@/hooks/useFresh'
import { useSend } from '@/hooks/useSend'
import { touchRoom } from '@/theme/index'
import { isEntered } from './cost/amount'
import { CostForm, type CostSettings, useCostForm } from './cost/CostForm'
import { CostFormItem } from './cost/CostFormItem'

export type { CostSettings }

interface CostModalProps {
  /** What the form begins with at each opening, or what finds it then. */
  initValues?: CostSettings | (() => Promise<CostSettings>)
  /** The sheet closes when this has succeeded; of a failure the user is told. */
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
  const [{ opening, costs }, begin] = useReducer(
    (last: { opening: number }, found: CostSettings) => ({ opening: last.opening + 1, costs: found }),
    { opening: 0, costs: {} },
  )
  const [, open] = useFresh(
    async () => (typeof initValues === 'function' ? initValues() : initValues),
    (found) => {
      begin(found)
      setShowTextTip(false)
      setVisible(true)
    },
  )
  const [sending, finish] = useSend(async (entered: CostSettings) => {
    const isWhole = isEntered(entered.buildCost) && isEntered(entered.maintainCost)
    setShowTextTip(!isWhole)
    if (!isWhole) return
    await onFinish?.(entered)
    setVisible(false)
  })

  return (
    <>
      <View style={[styles.trigger, style]}>
        <Pressable role="button" aria-label="成本设置" style={touchRoom(16)} onPress={open}>
          {Icon ?? <Image source={edit} fadeDuration={0} style={[styles.pencil, imgStyle]} />}
        </Pressable>
      </View>
      {/* Around the sheet, which may go for a while: what a notification opens covers it. */}
      <CostForm key={opening} initValues={costs} showTextTip={showTextTip}>
        <FormSheet title="成本设置" height={381} visible={visible} onClose={() => sending || setVisible(false)}>
          <ScrollView keyboardShouldPersistTaps="handled" style={styles.form}>
            <CostFormItem field="buildCost" label="建站成本" required />
            <CostFormItem field="maintainCost" label="运维成本" required />
            <CostFormItem field="financingCost" label="融资成本" />
            <ConfirmButton sending={sending} onPress={finish} />
          </ScrollView>
        </FormSheet>
      </CostForm>
    </>
  )
}

function ConfirmButton({ sending, onPress }: { sending: boolean; onPress: (costs: CostSettings) => void }) {
  const { formVal } = useCostForm()
  return (
    <Button type="primary" size="base" loading={sending} style={styles.confirm} onPress={() => onPress(formVal)}>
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
