/*
 * Shows the auxiliary systems of a cabinet as status cards: liquid cooling, air conditioning and
 * fire protection. The first two appear only if the data contains them, while the fire protection
 * card is always drawn and fills its gaps with MISSING. `isWorking` affects that card alone: it
 * decides whether alarm states are told or withheld.
 */
import { StyleSheet, View } from 'react-native'
import conditionerIcon from '@/assets/img/storage/air-conditioner.png'
import coolerIcon from '@/assets/img/storage/cooler.png'
import protectionIcon from '@/assets/img/storage/fire-protection.png'
import { Text } from '@/components/text/Text'
import type { AssistSystems } from '@/services/endpoints/storage.records'
import { DEVICE_STATUS_COLOR_ENUM } from '@/utils/codes/status'
import { entriesOf } from '@/utils/entriesOf'
import { MISSING } from '@/utils/number'
import { figure } from '../figure'
import { DeviceStatusCard } from './DeviceStatusCard'

/**
 * PackAlarms appends two hex digits to these for a faint ground, so they need to be six-digit hex
 * colours.
 */
const { RED, GREEN, GREY } = DEVICE_STATUS_COLOR_ENUM

interface Props {
  systems?: AssistSystems | null
  /** While the cabinet does not work, its fire protection tells nothing. */
  isWorking: boolean
}

/** What cools and protects a cabinet. */
export function AssistCards({ systems, isWorking }: Props) {
  // The empty object stands in for null or undefined systems, leaving every part undefined.
  const { liquidCooler, liquidStatus, airCondition, airStatus, antiFire, antiFireStatus } = systems ?? {}
  const packs = entriesOf(antiFire?.cellPackAntiFires)
  // Tells a state only if there is fire protection data and the cabinet works; otherwise the value
  // is MISSING rather than a normal that nobody reported. Within that, an unset status counts as
  // normal.
  const alarm = (isSet: unknown) => (antiFire && isWorking ? <Alarm isSet={Boolean(isSet)} /> : MISSING)
  // An empty pack list shows MISSING. Up to 6 packs share the row with the other values; from the
  // seventh on, the entry is marked `wide`.
  return (
    <>
      {liquidCooler && (
        <DeviceStatusCard
          title="液冷"
          icon={coolerIcon}
          status={liquidStatus}
          data={[
            { label: '柜内温度', value: figure(liquidCooler.ambientTemp), unit: '℃' },
            { label: '进液温度', value: figure(liquidCooler.inletTemp), unit: '℃' },
            { label: '回液温度', value: figure(liquidCooler.returnTemp), unit: '℃' },
          ]}
        />
      )}
      {airCondition && (
        <DeviceStatusCard
          title="空调"
          icon={conditionerIcon}
          status={airStatus}
          data={[
            { label: '柜内温度', value: figure(airCondition.ambientTemp), unit: '℃' },
            { label: '柜内湿度', value: figure(airCondition.ambientHumidity), unit: '%' },
          ]}
        />
      )}
      <DeviceStatusCard
        title="消防系统"
        icon={protectionIcon}
        status={antiFireStatus}
        data={[
          { label: '电池簇消防', value: alarm(antiFire?.storeBmsAntiFireStatus) },
          { label: '电池簇烟感', value: alarm(antiFire?.storeBmsSmokeStatus) },
          {
            label: '电池包消防',
            wide: packs.length > FEW_PACKS,
            value: packs.length === 0 ? MISSING : <PackAlarms packs={packs} isWorking={isWorking} />,
          },
        ]}
      />
    </>
  )
}

/** They fit beside the other values. */
const FEW_PACKS = 6

const Alarm = ({ isSet }: { isSet: boolean }) => (
  <Text style={[styles.alarm, { color: isSet ? RED : GREEN }]}>{isSet ? '告警' : '正常'}</Text>
)

/**
 * Unlike the two cluster values, packs remain listed while the cabinet is not working and merely
 * turn grey, so their number can still be seen.
 */
const PackAlarms = ({ packs, isWorking }: { packs: readonly { status?: unknown }[]; isWorking: boolean }) => (
  <View style={styles.packs}>
    {packs.map(({ status }, index) => {
      // `isWorking` is asked first, so a set status does not show red on a cabinet that is not
      // working. The ground is the same colour with 14 appended as alpha, hex for 20 of 255 or
      // about 8 percent.
      const color = isWorking ? (status ? RED : GREEN) : GREY
      return (
        // biome-ignore lint/suspicious/noArrayIndexKey: a pack is known by its place
        <Text key={index} style={[styles.pack, { color, backgroundColor: `${color}14` }]}>
          {index + 1}#
        </Text>
      )
    })}
  </View>
)

/**
 * Six packs at the least width of 26 with five gaps of 2 take 166, which is worth checking against
 * the card before raising `FEW_PACKS`.
 */
const styles = StyleSheet.create({
  alarm: { fontSize: 14, lineHeight: 24 },
  packs: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 2 },
  pack: { minWidth: 26, paddingHorizontal: 3, borderRadius: 2, fontSize: 11, lineHeight: 18, textAlign: 'center' },
})
