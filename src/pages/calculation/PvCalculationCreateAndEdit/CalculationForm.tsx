import { useRef, useState } from 'react'
import {
  type LayoutChangeEvent,
  ScrollView,
  type ScrollViewInstance,
  StyleSheet,
  View,
  type ViewProps,
} from 'react-native'
import { RadioSelectModal } from '@/components/dialog/RadioSelectModal'
import { useUnderLoading } from '@/components/dialog/useLoadingSign'
import { SHORT, useToast } from '@/components/dialog/useToast'
import { AreaSelectModal } from '@/components/form/AreaSelectModal'
import { pathTo } from '@/components/form/station-filter/regions'
import { LoadErrorMsg } from '@/components/list/useListMessages'
import { AboveKeyboard } from '@/components/page/AboveKeyboard'
import { FootBar, FootButton } from '@/components/page/FootBar'
import { useSend } from '@/hooks/useSend'
import { useWhenInFront } from '@/hooks/useWhenInFront'
import type { PvCalculationInput } from '@/services/endpoints/calculation.records'
import { Colors } from '@/theme'
import { nameIn, priceModes, roofTypes } from '../choices'
import { DetailToggle } from '../DetailToggle'
import { useAreaData } from '../useAreaData'
import { useCalculationStep } from '../useCalculationStep'
import { ChoiceItem, TextItem } from './FormItem'
import { type ChoiceName, detailFields, type FieldName, priceFields, type TextName } from './fields'
import { gapsIn, inputOf, messagesIn } from './form'
import { useCalculationForm } from './useCalculationForm'
import { useCommit } from './useCommit'

/** Around each field. */
const GAP = 16

/** A new calculation, or a stored one to be changed. */
export function CalculationForm({ stored }: { stored?: PvCalculationInput }) {
  const { form, change, changeRoof, changeRegion, type, complete } = useCalculationForm(stored)
  const [provinces, loadProvinces] = useAreaData()
  const region = pathTo(provinces, form.adcode ?? [])
  const [sheet, setSheet] = useState<ChoiceName>()
  const { page, detailed, fold, unfold, followContent } = useDetails()
  const messages = messagesIn(form, provinces, detailed !== undefined)

  const commit = useCommit()
  const whenInFront = useWhenInFront()
  const stepTo = useCalculationStep()
  const [sending, submit] = useSend(async () => {
    const entered = await complete()
    const gaps = gapsIn(entered)
    change(gaps)
    const [wrong] = Object.keys(messagesIn({ ...entered, ...gaps }, provinces, detailed !== undefined))
    if (wrong) return showField(wrong)
    const id = await commit(inputOf(entered))
    // Whoever has left in the meantime finds it in the history.
    whenInFront(() => stepTo('CalculationResult', { id }))
  })

  const places = useRef<Partial<Record<string, number>>>({})
  const place =
    (name: FieldName) =>
    ({ nativeEvent }: LayoutChangeEvent) => {
      places.current[name] = nativeEvent.layout.y
    }
  function showField(name: string) {
    // What unfolds comes into view by itself.
    if (!detailed && detailFields.some((field) => field === name)) return unfold()
    // A price stands in the frame of its mode.
    page.current?.scrollTo({ y: (places.current[name] ?? places.current.priceMode ?? 0) - GAP })
  }

  const toast = useToast()
  const underLoading = useUnderLoading()
  async function chooseRegion() {
    if (provinces.length || (await underLoading(loadProvinces()))) setSheet('adcode')
    else toast(LoadErrorMsg, SHORT)
  }

  const close = () => setSheet(undefined)
  const text = (name: TextName) => (
    <TextItem
      key={name}
      name={name}
      value={form[name]}
      message={messages[name]}
      // A stored project keeps its name.
      editable={name !== 'projectName' || form.id === undefined}
      onChange={(entered) => type(name, entered)}
    />
  )

  return (
    <AboveKeyboard>
      <ScrollView
        ref={page}
        keyboardShouldPersistTaps="handled"
        onContentSizeChange={followContent}
        contentContainerStyle={styles.form}
      >
        <Frame onLayout={place('projectName')}>{text('projectName')}</Frame>
        <Frame onLayout={place('roofArea')}>{text('roofArea')}</Frame>
        <Frame onLayout={place('roofType')}>
          <ChoiceItem
            name="roofType"
            text={nameIn(roofTypes, form.roofType)}
            message={messages.roofType}
            onPress={() => setSheet('roofType')}
          />
        </Frame>
        <Frame onLayout={place('pricePerWatt')}>{text('pricePerWatt')}</Frame>
        <Frame onLayout={place('loanRatio')}>{text('loanRatio')}</Frame>
        <Frame onLayout={place('adcode')}>
          <ChoiceItem
            name="adcode"
            text={region.length > 1 ? region.map(({ label }) => label).join('/') : undefined}
            message={messages.adcode}
            onPress={chooseRegion}
          />
        </Frame>
        <Frame onLayout={place('yearUseE')}>{text('yearUseE')}</Frame>
        <Frame onLayout={place('priceMode')}>
          <ChoiceItem
            name="priceMode"
            text={nameIn(priceModes, form.priceMode)}
            message={messages.priceMode}
            turned={Boolean(form.priceMode)}
            onPress={() => setSheet('priceMode')}
          />
          {priceFields[form.priceMode ?? 0]?.map((name) => (
            <View key={name} style={styles.divided}>
              {text(name)}
            </View>
          ))}
        </Frame>
        <DetailToggle expanded={detailed ?? false} onPress={detailed ? fold : unfold} />
        {detailed &&
          detailFields.map((name) => (
            <Frame key={name} onLayout={place(name)}>
              {text(name)}
            </Frame>
          ))}
      </ScrollView>
      <FootBar>
        <FootButton type="primary" loading={sending} onPress={submit}>
          开始测算
        </FootButton>
      </FootBar>

      <RadioSelectModal
        title="屋面类型"
        visible={sheet === 'roofType'}
        options={roofTypes}
        value={form.roofType}
        onChange={(roofType) => changeRoof({ roofType })}
        onClose={close}
      />
      <RadioSelectModal
        title="电价模式"
        visible={sheet === 'priceMode'}
        options={priceModes}
        value={form.priceMode}
        onChange={(priceMode) => change({ priceMode })}
        onClose={close}
      />
      <AreaSelectModal
        visible={sheet === 'adcode'}
        options={provinces}
        value={form.adcode ?? undefined}
        onConfirm={changeRegion}
        onClose={close}
      />
    </AboveKeyboard>
  )
}

const Frame = (props: Pick<ViewProps, 'children' | 'onLayout'>) => <View style={styles.frame} {...props} />

/** The details at the end of the page come into view as they unfold. */
function useDetails() {
  const page = useRef<ScrollViewInstance>(null)
  const unfolds = useRef(false)
  /** Missing until the user has seen them. */
  const [detailed, setDetailed] = useState<boolean>()
  return {
    page,
    detailed,
    fold: () => setDetailed(false),
    unfold() {
      unfolds.current = !detailed
      setDetailed(true)
    },
    followContent() {
      if (unfolds.current) page.current?.scrollToEnd()
      unfolds.current = false
    },
  }
}

const styles = StyleSheet.create({
  form: { paddingTop: GAP, paddingHorizontal: GAP },
  frame: {
    marginBottom: GAP,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.borderDark,
    borderRadius: 4,
  },
  divided: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: Colors.borderLight },
})
