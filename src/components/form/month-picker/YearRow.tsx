import { memo } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { Colors, columnOf } from '@/theme/index'
import { isMonthDisabled, type Month, type MonthMark, type MonthValue, markOf, monthOf } from './months'

/** Fixed, so that the calendar can jump to a year that it has not drawn. */
export const ROW_HEIGHT = 185

const HEADER_HEIGHT = 40
const CELL_HEIGHT = 46
const MONTHS = Array.from({ length: 12 }, (_, index) => index + 1)

interface Props {
  year: number
  selection?: MonthValue
  min?: string
  max?: string
  onPress: (month: Month) => void
}

export const YearRow = memo(function YearRow({ year, selection, min, max, onPress }: Props) {
  return (
    <View style={styles.year}>
      <View style={styles.header}>
        <Text style={styles.headerText}>{`${year}年`}</Text>
      </View>
      <View style={styles.months}>
        {MONTHS.map((number) => {
          const month = monthOf(year, number)
          const disabled = isMonthDisabled(month, min, max)
          const mark = markOf(month, selection)
          return (
            <Pressable
              key={month}
              role="button"
              aria-selected={mark !== 'none'}
              aria-label={`${year}年${number}月`}
              disabled={disabled}
              style={[styles.cell, { backgroundColor: colors[mark].back }]}
              onPress={() => onPress(month)}
            >
              <Text style={[styles.cellText, { color: disabled ? '#E6E6E6' : colors[mark].text }]}>
                {`${month.slice(-2)}月`}
              </Text>
            </Pressable>
          )
        })}
      </View>
    </View>
  )
})

const colors: Record<MonthMark, { back: string; text: string }> = {
  end: { back: '#1677FF', text: Colors.txtWhite },
  inside: { back: 'rgba(22,119,255,0.1)', text: '#333' },
  none: { back: Colors.white, text: '#333' },
}

const styles = StyleSheet.create({
  year: { height: ROW_HEIGHT },
  header: { height: HEADER_HEIGHT, justifyContent: 'center', paddingLeft: 16, backgroundColor: '#F8F8F8' },
  headerText: { fontSize: 18, fontWeight: 'bold', color: '#333' },
  months: {
    height: ROW_HEIGHT - HEADER_HEIGHT,
    flexDirection: 'row',
    flexWrap: 'wrap',
    paddingHorizontal: 8,
    alignContent: 'space-evenly',
  },
  cell: {
    width: columnOf(7),
    height: CELL_HEIGHT,
    justifyContent: 'center',
    alignItems: 'center',
  },
  cellText: { fontSize: 14, fontWeight: 'bold' },
})
