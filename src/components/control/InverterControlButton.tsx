import { useState } from 'react'
import { Image, Pressable, type StyleProp, type ViewStyle } from 'react-native'
import power from '@/assets/img/control/power.png'
import { RefreshContext, useLoad } from '@/hooks/useLoad'
import { useNavigate } from '@/hooks/useNavigate'
import { useUpdateEffect } from '@/hooks/useUpdateEffect'
import { useApi } from '@/services/useApi'
import { MISSING } from '@/utils/number'
import type { CommandResult } from './CommandResultBanner'
import { ControlCommandModal } from './ControlCommandModal'
import type { CommandOrder } from './useCommand'

type Props = { containerStyle?: StyleProp<ViewStyle> } & (
  | { isStation: true; stationInfo: { alias?: string; stationId: string | number } }
  | DeviceProps
)

interface DeviceProps {
  isStation?: false
  containerStyle?: StyleProp<ViewStyle>
  /** Of the inverter, like its serial number and its name. */
  thingId: string | number
  code: string
  name: string
  /** Whenever it changes, the platform is asked again what the inverter can be told. */
  refreshFlag?: unknown
  /** Hears what became of a command. */
  handleMessage: (result: CommandResult) => void
}

/** Leads to the inverters of a station, or switches a single one on or off where the platform lets it. */
export function InverterControlButton(props: Props) {
  const navigate = useNavigate()
  if (!props.isStation)
    return (
      // It asks anew by its `refreshFlag` alone.
      <RefreshContext value={0}>
        <DeviceButton {...props} />
      </RefreshContext>
    )
  const { alias, stationId } = props.stationInfo
  return (
    <PowerButton
      containerStyle={props.containerStyle}
      onPress={() => navigate('InverterControlPage', { stationName: alias || MISSING, stationId })}
    />
  )
}

function DeviceButton({ thingId, code, name, refreshFlag, handleMessage, containerStyle }: DeviceProps) {
  const [button, load] = useLoad(useApi().control.button, { thingId })
  useUpdateEffect(() => {
    void load()
  }, [refreshFlag])
  const { buttonOn, buttonOff } = button.data?.data ?? {}
  const [order, setOrder] = useState<CommandOrder | ''>('')
  if (!buttonOn && !buttonOff) return null
  return (
    <>
      <PowerButton containerStyle={containerStyle} onPress={() => setOrder(buttonOn ? 'open' : 'close')} />
      <ControlCommandModal
        order={order}
        closeModal={() => setOrder('')}
        list={[{ code, deviceName: name }]}
        handleMessage={handleMessage}
      />
    </>
  )
}

const PowerButton = ({ containerStyle, onPress }: { containerStyle?: StyleProp<ViewStyle>; onPress: () => void }) => (
  <Pressable role="button" aria-label="远程开关机" style={containerStyle} onPress={onPress}>
    <Image source={power} style={{ width: 46, height: 46 }} />
  </Pressable>
)
