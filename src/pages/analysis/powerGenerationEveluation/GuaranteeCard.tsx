import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import type { GuaranteedStation } from '@/services/endpoints/guarantee.records'
import { Colors } from '@/theme'
import { GuaranteeBlock } from './GuaranteeBlock'
import type { GuaranteeLook } from './looks'
import { guaranteesOf } from './progress'

interface Props {
  station: GuaranteedStation
  look: GuaranteeLook
  /** The place of the block that shows its charts. */
  open?: number
  onToggle: (place: number) => void
}

/** A station with a block for each of its guarantees. */
export function GuaranteeCard({ station, look, open, onToggle }: Props) {
  const guarantees = guaranteesOf(station)
  const areSeveral = guarantees.length > 1
  return (
    <View style={styles.card}>
      {areSeveral && (
        <View style={styles.title}>
          <Text numberOfLines={1} style={styles.name}>
            {station.projectName}
          </Text>
        </View>
      )}
      {guarantees.map((guarantee, place) => (
        <GuaranteeBlock
          // biome-ignore lint/suspicious/noArrayIndexKey: one system may have several guarantees
          key={`${guarantee.stationId} ${place}`}
          guarantee={guarantee}
          name={(!areSeveral && station.projectName) || guarantee.stationName}
          nameSize={areSeveral ? 14 : 16}
          look={look}
          open={place === open}
          onToggle={() => onToggle(place)}
        />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  card: { borderRadius: 8, backgroundColor: Colors.white, overflow: 'hidden' },
  title: {
    height: 50,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.borderLight,
  },
  name: { fontSize: 16, lineHeight: 22, fontWeight: 'bold', color: Colors.txtDark },
})
