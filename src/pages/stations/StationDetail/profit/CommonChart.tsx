import { useMemo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Card } from '@/components/basic/Card'
import { CardLink } from '@/components/basic/CardLink'
import { Charts } from '@/components/chart/Charts'
import { Empty } from '@/components/page/Empty'
import { LoadFrame } from '@/components/page/LoadFrame'
import type { CurveParams } from '@/components/revenue/buildCurveQuery'
import { getRevenueChartOption } from '@/components/revenue/getRevenueChartOption'
import { useProfitCurves } from '@/components/revenue/useProfitCurves'

interface Props extends Omit<CurveParams, 'range'> {
  title: string
  titleDesc?: string
  rightText?: string
  onPressOfRight?: () => void
}

/** How revenue or energy went of late, by day, month or year. */
export function CommonChart({ title, titleDesc, rightText, onPressOfRight, ...query }: Props) {
  const { data, request, load } = useProfitCurves(query)
  const [selected, setSelected] = useState(0)
  const option = useMemo(() => getRevenueChartOption(data, query.dateType, selected), [data, query.dateType, selected])
  return (
    <Card
      titleMask
      title={title}
      titleDesc={titleDesc}
      options={rightText ? [<CardLink key="link" text={rightText} onPress={onPressOfRight} />] : undefined}
    >
      <LoadFrame request={request} onRetry={load}>
        <View style={styles.body}>
          {request.data && !option && <Empty />}
          {option && (
            <Charts options={option} height={HEIGHT} windowMountVar="windowVariable" onSelected={setSelected} />
          )}
        </View>
      </LoadFrame>
    </Card>
  )
}

const HEIGHT = 200

const styles = StyleSheet.create({ body: { height: HEIGHT } })
