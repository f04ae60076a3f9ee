import { StyleSheet, View } from 'react-native'
import { EntryCard } from '@/components/home/EntryCard'
import { LoadFrame } from '@/components/page/LoadFrame'
import { useNavigate } from '@/hooks/useNavigate'
import { entries } from './entries'
import { type ApplicationCode, useCardsInfo } from './useCardsInfo'

interface Props {
  /** Of the applications, in the order of their tiles; always the same list. */
  codes: readonly ApplicationCode[]
  /** The home's own flag: when it rises, the counts load. */
  refreshing: boolean
}

/** Tiles that lead on, each with the count of what waits there. */
export function EntryCards({ codes, refreshing }: Props) {
  const navigate = useNavigate()
  const { counts, request, start } = useCardsInfo(codes, refreshing)
  return (
    <LoadFrame request={request} onRetry={start}>
      <View style={styles.tiles}>
        {codes.map((code) => {
          const { title, desc, unit, picture, route, params } = entries[code]
          return (
            <EntryCard
              key={code}
              title={title}
              desc={desc}
              value={counts[code]}
              unit={unit}
              imageConfig={{ source: picture, width: 60, height: 60 }}
              onPress={() => navigate(route, params)}
            />
          )
        })}
      </View>
    </LoadFrame>
  )
}

const styles = StyleSheet.create({
  // The tiles bring room below them along.
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', marginBottom: -16 },
})
