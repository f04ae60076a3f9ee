import { type Ref, useImperativeHandle, useState } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import rate from '@/assets/img/home/rate.png'
import { ListTabs } from '@/components/basic/ListTabs'
import { DropList, DropListClose } from '@/components/home/DropList'
import { homeCardStyles } from '@/components/home/homeCardStyles'
import { LoadFrame } from '@/components/page/LoadFrame'
import { Text } from '@/components/text/Text'
import type { TavioKestleVersion } from '@/store/productApps'
import { Colors, FIGURE_FONT } from '@/theme'
import { SYSTEM_TYPE_ENUM } from '@/utils/codes/system'
import { MISSING } from '@/utils/number'
import { Chart } from './Chart'
import { DROP_LIST_OPTIONS, TABS_OPTIONS, YEAR_MONTH_DAY_ENUM } from './curves'
import { Tabs } from './Tabs'
import { useCurves } from './useCurves'

export interface ChartCardHandle {
  /** Loads the curves anew. Rejects when they don't come. */
  reload: () => Promise<void>
}

interface Props {
  tabs?: readonly { key: SYSTEM_TYPE_ENUM; label: string }[]
  /** The product app, which has its own choice of curves. */
  version?: TavioKestleVersion
  ref?: Ref<ChartCardHandle>
}

const { DistributedPV } = SYSTEM_TYPE_ENUM
const pvAlone = [{ key: DistributedPV, label: '光伏' }]

/** What the tenant's systems have brought, by day, month or year. A tap on a column tells more of it. */
export function ChartCard({ tabs = pvAlone, version, ref }: Props) {
  const [systemType, setSystemType] = useState(DistributedPV)
  const [period, setPeriod] = useState(YEAR_MONTH_DAY_ENUM.day)
  const [column, setColumn] = useState(0)
  const [open, setOpen] = useState(false)
  const { seriesData, labels, values, totalRate, request, load, start } = useCurves(systemType, period, version)

  useImperativeHandle(ref, () => ({ reload: load }), [load])

  return (
    <View style={homeCardStyles.card}>
      <ListTabs tabs={tabs} activeKey={systemType} style={styles.systems} onPress={({ key }) => setSystemType(key)} />
      {systemType === DistributedPV && <TotalRate value={totalRate} />}
      <LoadFrame request={request} onRetry={start}>
        <Chart
          // A drawn chart would keep the curves that a shorter list leaves out.
          key={seriesData.length}
          seriesData={seriesData}
          xAxisData={labels}
          selectedIndex={column}
          onSelected={(index) => {
            setColumn(index)
            setOpen(true)
          }}
        />
        {request.data && labels.length === 0 && <Text style={styles.empty}>暂无数据</Text>}
      </LoadFrame>
      <DropList
        open={open}
        options={DROP_LIST_OPTIONS[systemType].map(({ label, icon, tag, convert }) => {
          const value = values[tag]?.[column]
          return { label, icon, figure: typeof value === 'number' ? convert(value) : { value: MISSING, unit: '' } }
        })}
      />
      <Tabs options={TABS_OPTIONS} defaultValue={YEAR_MONTH_DAY_ENUM.day} onChange={setPeriod} />
      {open && <DropListClose onPress={() => setOpen(false)} />}
    </View>
  )
}

/** How much of all the PV energy was used on the spot. */
function TotalRate({ value }: { value?: number | null }) {
  return (
    <View style={styles.rate}>
      <Image source={rate} style={styles.ratePicture} />
      <Text style={styles.rateText}>
        光伏总消纳率: <Text style={styles.rateFigure}>{value?.toFixed(0) ?? MISSING}</Text>%
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  // Keeps its height until the tabs are known.
  systems: { justifyContent: 'flex-start', gap: 20, minHeight: 35, marginTop: -4, marginBottom: 12 },
  rate: {
    flexDirection: 'row',
    alignItems: 'center',
    marginBottom: 12,
    paddingHorizontal: 10,
    paddingVertical: 8,
    borderRadius: 8,
    backgroundColor: Colors.noticeBgc,
  },
  ratePicture: { width: 16, height: 16, marginRight: 6 },
  rateText: { fontSize: 12, lineHeight: 18, color: Colors.txtLight },
  rateFigure: { fontFamily: FIGURE_FONT, fontSize: 16, color: Colors.txtDark },
  // In the middle of the plotting area
  empty: { position: 'absolute', top: 80, alignSelf: 'center', fontSize: 12, lineHeight: 18, color: Colors.txtDesc },
})
