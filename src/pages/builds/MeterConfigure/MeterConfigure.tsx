import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { SHORT, useToast } from '@/components/dialog/useToast'
import { LabeledRadio } from '@/components/form/LabeledRadio'
import { LoadFrame } from '@/components/page/LoadFrame'
import { Text } from '@/components/text/Text'
import { useLoad } from '@/hooks/useLoad'
import { useParams } from '@/hooks/useParams'
import { useSend } from '@/hooks/useSend'
import { useSendDataNavBack } from '@/hooks/useSendDataNavBack'
import type { MeterConfig } from '@/services/endpoints/builds.records'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { Colors, scaleFont } from '@/theme'
import { ResultCodeState } from '@/utils/constants'
import { MISSING } from '@/utils/number'
import { MeterPage } from '../meter/MeterPage'
import { Preparing } from '../meter/Preparing'
import { AUXILIARY, MAIN } from '../meter/types'
import { useRequireOpen } from '../useRequireOpen'
import { optionsFor } from './options'

/** Tells the platform what an entered meter measures. */
export default function MeterConfigure() {
  const { stationId, id, actionCode, templateCode } = useParams<'MeterConfigure'>()
  const api = useApi().stationBuildNew
  const toast = useToast()
  const [config, load] = useLoad(api.meterConfig, { stationId, id }, (reason) => toast(reason, SHORT, 'warning'))
  const [, getConfig] = useRequest(api.meterConfig)
  const [, writeConfig] = useRequest(api.writeConfig)
  const requireOpen = useRequireOpen(stationId)
  const answer = useSendDataNavBack(actionCode)
  const [chosen, setChosen] = useState<Pick<MeterConfig, 'meterAttribute' | 'type'>>({})

  const meter = config.data?.data
  const attribute = chosen.meterAttribute ?? (meter?.meterAttribute || MAIN)
  const type = chosen.type ?? meter?.type
  const isCollector = templateCode === 'DataCollector'
  const { attributes, types } = optionsFor(attribute, type, isCollector)
  const isMain = attribute === MAIN

  /** It may have been written although the answer was lost. */
  const sent = useRef<MeterConfig[]>([])
  const [sending, write] = useSend(async () => {
    await requireOpen()
    const wanted = { meterAttribute: attribute, ...(isMain && { type }) }
    const now = meter && (await getConfig({ stationId, id })).data
    // What a colleague has written meanwhile is seen before it is replaced.
    if (now && [meter, ...sent.current, wanted].every((known) => differs(now, known))) {
      if (await load()) setChosen({})
      throw '配置已变更，请核对后再写入'
    }
    sent.current.push(wanted)
    await writeConfig({ stationId, id, ...wanted })
    answer({ resultCode: ResultCodeState.Success })
  })

  return (
    <MeterPage
      title="设备录入-电表配置"
      hint="当电表属性设为辅助表时，该辅助表可以同主表挂载至在同一节点下"
      action="配置写入"
      disabled={isMain && !types.some(({ value }) => value === type)}
      sending={sending}
      onPress={write}
    >
      <LoadFrame request={config} onRetry={load}>
        <Facts meter={meter} isCollector={isCollector} />
      </LoadFrame>
      <Text style={styles.heading}>以下信息需填入:</Text>
      <View style={styles.row}>
        <LabeledRadio
          label="电表属性:"
          labelWidth={scaleFont(85)}
          options={attributes}
          itemStyle={styles.option}
          val={attribute}
          // The row also reports what it was given, and that is nobody's choice.
          onChange={(value) => value !== attribute && setChosen({ ...chosen, meterAttribute: value })}
        />
      </View>
      {isMain && (
        <View style={styles.row}>
          <LabeledRadio
            label="电表类型:"
            labelWidth={scaleFont(85)}
            options={types}
            itemStyle={styles.option}
            val={type}
            onChange={(value) => value !== type && setChosen({ ...chosen, type: value })}
          />
        </View>
      )}
      <Preparing
        title="功能开发中"
        text={
          isCollector
            ? '相关配置请至小程序中进行，若您已完成配置，请点击下方按钮'
            : '电表相关配置请至PMC软件中进行，若您已完成配置和数据校核，请点击下方按钮'
        }
      />
    </MeterPage>
  )
}

/** Only a main meter has a type, which is missing or empty until it is set. */
const settingOf = ({ meterAttribute, type }: MeterConfig) => (meterAttribute === AUXILIARY ? AUXILIARY : type || '')
const differs = (one: MeterConfig, other: MeterConfig) => settingOf(one) !== settingOf(other)

interface FactsProps {
  meter?: MeterConfig
  isCollector: boolean
}

const Facts = ({ meter, isCollector }: FactsProps) => (
  <>
    <Text style={styles.fact}>{`${isCollector ? '红外数据采集器' : '电能表'}SN: ${meter?.code || MISSING}`}</Text>
    {!isCollector && (
      <Text style={styles.fact}>{`电能表型号: ${meter?.meterModel?.replaceAll('_', '-') || MISSING}`}</Text>
    )}
  </>
)

const styles = StyleSheet.create({
  fact: { marginBottom: 8, fontSize: 14, lineHeight: 22, color: Colors.txtDark },
  heading: { marginTop: 8, marginBottom: 4, fontSize: 14, lineHeight: 22, fontWeight: 'bold', color: Colors.txtDark },
  option: { marginRight: scaleFont(10) },
  row: {
    minHeight: 50,
    justifyContent: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.borderLight,
  },
})
