import { useState } from 'react'
import { Animated, StyleSheet, TouchableOpacity, View } from 'react-native'
import storage from '@/assets/img/home/energy-consumption.png'
import station from '@/assets/img/home/station.png'
import power from '@/assets/img/home/station-power.png'
import { TooltipBubble } from '@/components/home/TooltipBubble'
import { Text } from '@/components/text/Text'
import { UnifiedIndicatorsValue } from '@/components/text/UnifiedIndicatorsValue'
import { useTimedAnimation } from '@/hooks/useTimedAnimation'
import type { AssetsManageDetail } from '@/services/endpoints/home.records'
import { unitConvertAmount, unitConvertCapacity, unitConvertPower } from '@/utils/convert'
import { BannerFigure, bannerStyles } from '../Banner'

function stationsConvert(count: unknown) {
  const { value, unit } = unitConvertAmount(count)
  return { value, unit: `${unit}座` }
}

const items = [
  { place: 'start', name: '场站数量: ', field: 'stationCountHold', convert: stationsConvert, picture: station },
  { place: 'middle', name: '装机容量: 光伏 ', field: 'pvPowerCapacity', convert: unitConvertPower, picture: power },
  { place: 'end', name: '装机容量: 储能 ', field: 'essPowerCapacity', convert: unitConvertCapacity, picture: storage },
] as const

type Item = (typeof items)[number]

const BUBBLE_HEIGHT = 50

/** What the tenant has. A tap on a figure says what it counts. */
export function TooltipIconGroup({ data }: { data?: AssetsManageDetail }) {
  const [open, setOpen] = useState<Item>()
  const { animateVal: height, startAnimation, animating } = useTimedAnimation(0)

  const press = (item: Item) => {
    if (animating) return
    setOpen(item === open ? undefined : item)
    startAnimation(item === open ? 0 : BUBBLE_HEIGHT)
  }

  return (
    <>
      <View style={styles.row}>
        {items.map((item) => (
          <TouchableOpacity
            key={item.field}
            role="button"
            aria-expanded={item === open}
            onPress={() => press(item)}
            style={[styles.item, places[item.place]]}
          >
            <BannerFigure picture={item.picture}>
              <UnifiedIndicatorsValue
                value={data?.[item.field]}
                convert={item.convert}
                showUnit
                unitGap={2}
                style={bannerStyles.figure}
                unitStyle={bannerStyles.unit}
              />
            </BannerFigure>
          </TouchableOpacity>
        ))}
      </View>
      <Animated.View style={[styles.window, { height }]}>
        {open && (
          <View style={[styles.bubble, bubblePlaces[open.place]]}>
            <TooltipBubble type="bottom" offset={ARROW_OFFSET} isRightOffset={open.place === 'end'}>
              <Text numberOfLines={1} style={bannerStyles.explanation}>
                {explain(open, data)}
              </Text>
            </TooltipBubble>
          </View>
        )}
      </Animated.View>
    </>
  )
}

function explain({ name, field, convert }: Item, data?: AssetsManageDetail): string {
  const { value, unit } = convert(data?.[field] ?? undefined)
  return `${name}${value}${unit}`
}

/** From an edge of the bubble: there the arrow points to the middle of a picture. */
const ARROW_OFFSET = 7

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  item: { flex: 1 },
  window: { overflow: 'hidden' },
  bubble: { position: 'absolute', top: 6 },
})

const places = StyleSheet.create({
  start: { alignItems: 'flex-start' },
  middle: { alignItems: 'center' },
  end: { alignItems: 'flex-end' },
})

const bubblePlaces = StyleSheet.create({
  start: { left: 0 },
  middle: { left: '50%', marginLeft: -ARROW_OFFSET - 5 },
  end: { right: 0 },
})
