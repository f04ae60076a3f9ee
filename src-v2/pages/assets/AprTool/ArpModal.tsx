import { LinearGradient } from 'expo-linear-gradient'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated from 'react-native-reanimated'
import { SafeAreaView } from 'react-native-safe-area-context'
import picture from '@/assets/img/apr-tool/calculation.png'
import { CloseButton } from '@/components/dialog/modal/CloseButton'
import { ModalWindow } from '@/components/dialog/modal/ModalWindow'
import { putsKeyboardAway } from '@/components/dialog/modal/putsKeyboardAway'
import { rise } from '@/components/dialog/modal/rise'
import { SHORT, useToast } from '@/components/dialog/useToast'
import { Text } from '@/components/text/Text'
import { useSend } from '@/hooks/useSend'
import { useSetState } from '@/hooks/useSetState'
import { AprHeaderImg } from '@/pages/assets/AprTool/AprHeader'
import type { AprStation, AprYieldResult } from '@/services/endpoints/assets.records'
import { groups } from '@/services/endpoints/groups'
import { useRequest } from '@/services/useRequest'
import { Colors, scaleFont } from '@/theme'
import { AprForm } from './AprForm'
import { AprResult } from './AprResult'
import { AprStationCard } from './AprStationCard'
import { costsOf, formOf } from './amounts'

interface Props {
  visible: boolean
  station: AprStation
  onCancel: () => void
  /** Called after a calculation: the platform may have new figures. */
  afterFetch: () => void
}

/** Asks for the costs of a station and tells what it yields in a year. */
export function ArpModal({ visible, station, onCancel, afterFetch }: Props) {
  const toast = useToast()
  const [, update] = useRequest(groups['2.0'].apr.update)
  const [form, change] = useSetState(() => formOf(station))
  const [result, setResult] = useState<AprYieldResult>()
  const [sending, calculate] = useSend(async () => {
    if (!form.constructionAmt) return toast('建站成本必填', SHORT)
    // Also when the answer is lost: the platform may have calculated.
    const { data } = await update({ stationId: station.station?.id, ...costsOf(form) }).finally(afterFetch)
    setResult(data ?? {})
  })
  return (
    <ModalWindow visible={visible} maskClosable onRequestClose={onCancel} style={styles.window} aria-label="年利率对比">
      <Animated.View entering={rise} style={styles.sheet}>
        <View {...putsKeyboardAway} style={styles.content}>
          <LinearGradient colors={['#EEF6FF', Colors.white]} style={styles.content}>
            <Text role="heading" style={styles.title}>
              年利率对比
            </Text>
            <CloseButton size={14} onPress={onCancel} />
            <AprStationCard station={station.station} showIcon={false} style={styles.station}>
              <AprHeaderImg source={picture} />
            </AprStationCard>
            {result ? (
              <AprResult result={result} onClose={onCancel} />
            ) : (
              <AprForm station={station} form={form} change={change} sending={sending} onConfirm={calculate} />
            )}
            <SafeAreaView edges={['bottom']} />
          </LinearGradient>
        </View>
      </Animated.View>
    </ModalWindow>
  )
}

const styles = StyleSheet.create({
  window: { alignItems: 'stretch', justifyContent: 'flex-end' },
  sheet: {
    flexShrink: 1,
    height: scaleFont(569),
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: Colors.white,
    overflow: 'hidden',
  },
  content: { flex: 1 },
  title: {
    paddingTop: 18,
    fontSize: 16,
    lineHeight: 22,
    fontWeight: 'bold',
    color: Colors.txtDark,
    textAlign: 'center',
  },
  station: { height: 100, paddingVertical: 0, borderBottomWidth: 0 },
})
