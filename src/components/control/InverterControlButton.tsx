import { useState } from 'react'
import { Image, Pressable, type StyleProp, type ViewStyle } from 'react-native'
import power from '@/assets/img/control/power.png'
import { useLoad } from '@/hooks/useLoad'
import { useNavigate } from '@/hooks/useNavigate'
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
  /** Hears what became of a command. */
  handleMessage: (result: CommandResult) => void
}

/** Leads to the inverters of a station, or switches a single one on or off where the platform lets it. */
export function InverterControlButton(props: Props) {
  const navigate = useNavigate()
  if (!props.isStation) return <DeviceButton {...props} />
  const { alias, stationId } = props.stationInfo
  return (
    <PowerButton
      containerStyle={props.containerStyle}
      onPress={() => navigate('InverterControlPage', { stationName: alias || MISSING, stationId })}
    />
  )
}

function DeviceButton({ thingId, code, name, handleMessage, containerStyle }: DeviceProps) {
  const [button] = useLoad(useApi().control.button, { thingId })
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
