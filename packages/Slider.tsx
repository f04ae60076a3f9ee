import type { ReactNode } from 'react'
import { Image, Pressable, StyleSheet, View } from 'react-native'
import knob from '@/assets/img/components/slider-btn.png'
import type { SliderAxis } from '@/components/form/Slider'
import { useChosenIndex } from '@/components/form/slider/useChosenIndex'
import { isText } from '@/components/text/isText'
import { Text } from '@/components/text/Text'
import { Colors } from './constants'

interface SliderProps {
  /** Labels over and under the bar; a row is drawn for each key that is there. The upper ones divide the bar. */
  axis: SliderAxis
  /** Where it starts; read once. */
  initIndex?: number
  onChange?: (index: number) => void
}

/** A bar with a knob that stands at one of a few places; a press on a place moves it there. */
export function Slider({ axis, initIndex, onChange }: SliderProps) {
  const [chosen, choose] = useChosenIndex(initIndex, onChange)
  const dividing = ('above' in axis ? axis.above : axis.below) ?? []
  const places = [...dividing.keys()]
  return (
    <View style={styles.column}>
      {'above' in axis ? <Labels labels={axis.above} chosen={chosen} /> : null}
      <View style={styles.area}>
        <View style={styles.bar}>
          {places.map((place) => (
            <View key={place} style={styles.place}>
              {place === chosen ? (
                <Image source={knob} fadeDuration={0} style={styles.knob} />
              ) : (
                <View style={styles.tick} />
              )}
            </View>
          ))}
        </View>
      </View>
      {'below' in axis ? <Labels labels={axis.below} chosen={chosen} /> : null}
      <View role="radiogroup" style={styles.touchAreas}>
        {places.map((place) => (
          <Pressable
            key={place}
            role="radio"
            aria-checked={place === chosen}
            aria-label={isText(dividing[place]) ? String(dividing[place]) : undefined}
            onPress={() => choose(place)}
            style={styles.touchArea}
          />
        ))}
      </View>
    </View>
  )
}

function Labels({ labels = [], chosen }: { labels?: readonly ReactNode[]; chosen: number }) {
  return (
    <View style={styles.labels}>
      {[...labels.keys()].map((place) => (
        <View key={place} style={styles.cell}>
          {isText(labels[place]) ? (
            <Text style={[styles.label, place === chosen && styles.chosen]}>{labels[place]}</Text>
          ) : (
            labels[place]
          )}
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  column: { width: '100%', alignItems: 'center' },
  labels: { flexDirection: 'row', alignItems: 'center', width: '100%', minHeight: 20 },
  cell: { flex: 1, alignItems: 'center' },
  label: { fontSize: 10, textAlign: 'center' },
  chosen: { fontWeight: 'bold', color: Colors.blue },
  area: { width: '100%', height: 30, justifyContent: 'center' },
  bar: { flexDirection: 'row', height: 4, borderRadius: 2, backgroundColor: '#e3f0ff' },
  place: { flex: 1, height: 4, alignItems: 'center', justifyContent: 'center' },
  knob: { width: 30, height: 30 },
  // The bar is too thin for a finger: the labels count, too.
  touchAreas: { ...StyleSheet.absoluteFill, flexDirection: 'row' },
  touchArea: { flex: 1 },
  tick: { width: 1, height: 4, backgroundColor: '#C0DEFF' },
})
