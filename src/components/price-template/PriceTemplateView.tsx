import dayjs from 'dayjs'
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { Card } from '@/components/basic/Card'
import { Text } from '@/components/text/Text'
import { useFollowingState } from '@/hooks/useFollowingState'
import { useLastKnown } from '@/hooks/useLastKnown'
import { useLoad } from '@/hooks/useLoad'
import { useApi } from '@/services/useApi'
import { useManagesAssets } from '@/store/useManagesAssets'
import { Colors } from '@/theme/index'
import { SYSTEM_TYPE_ENUM } from '@/utils/codes/system'
import { entriesOf } from '@/utils/entriesOf'
import { keyBy } from '@/utils/keyBy'
import { type DateLevel, MONTH, shownDate } from './dates'
import { PriceBlock } from './PriceBlock'
import { PriceSheet } from './PriceSheet'
import { TimePicker } from './TimePicker'
import { TimePoint } from './TimePoint'
import { sharesOf, withoutPrices } from './template'

const { DistributedPV, EssStation } = SYSTEM_TYPE_ENUM

export interface PriceTemplateViewProps {
  systemId?: string | number
  systemType?: string
  /** The month or the day that is shown first, "YYYY-MM" or "YYYY-MM-DD"; now without it. */
  date?: string
  dateLevel?: DateLevel
  productionTime?: string | number | null
  handleClose: () => void
}

/** What electricity costs around a system, by month or by day. Lies in a `Modal` of its owner. */
export default function PriceTemplateView(props: PriceTemplateViewProps) {
  const { systemId, systemType, date, dateLevel = 'm', productionTime, handleClose } = props
  const { price } = useApi()
  const showsContract = useManagesAssets()
  const [level, setLevel] = useState(dateLevel)
  const [value = dayjs().format(MONTH), setValue] = useFollowingState(date)

  const month = shownDate('m', value)
  const [scope, loadScope] = useLoad(price.scope, level === 'd' ? { date: month, systemId } : null)
  const days = entriesOf(scope.data?.data?.dataList).filter(({ validDate }) => String(validDate).startsWith(month))
  const shown = shownDate(level, value, !scope.data || days.length > 0)
  const [request, load] = useLoad(level === 'm' ? price.monthDetail : price.dayDetail, { date: shown, systemId })
  const known = useLastKnown(request.data?.data ?? undefined)
  const hasNoDays = !scope.data && !scope.loading && scope.error !== undefined
  const retry = () => {
    void load()
    void loadScope()
  }
  const template = request.data ? (request.data.data ?? {}) : withoutPrices(known)
  const { costPrice, gridPrice } = template
  const contract = keyBy(entriesOf(template.emcPriceList), 'categoryCode')
  const { periodTimeList } =
    (showsContract ? contract[systemType === DistributedPV ? 'PVConsumption' : 'StorageDisCharge'] : costPrice) ?? {}

  return (
    <PriceSheet
      note={showsContract ? noteOf(systemType) : undefined}
      onClose={handleClose}
      style={styles.sheet}
      time={
        <TimePicker
          value={shown}
          data={days}
          onRetry={hasNoDays ? retry : undefined}
          productionTime={productionTime}
          activeKey={level}
          setActiveKey={setLevel}
          onChange={setValue}
        />
      }
      request={request}
      onRetry={retry}
    >
      {showsContract && (
        <Card titleMask title="EMC电价" titleDesc={UNIT} contentStyle={styles.blocks}>
          {contractBlocks
            .filter(({ code }) => contract[code])
            .map(({ code, shares, ...block }) => (
              <PriceBlock key={code} {...block} data={contract[code]} desc={shares ? sharesOf(template) : undefined} />
            ))}
          {request.data && Object.keys(contract).length === 0 && <Nothing />}
        </Card>
      )}
      {costPrice && (
        <Card titleMask title="外购电价" titleDesc={UNIT}>
          <PriceBlock data={costPrice} />
        </Card>
      )}
      {systemType === DistributedPV && gridPrice && (
        <Card titleMask title="上网电价" titleDesc={UNIT}>
          <PriceBlock data={gridPrice} title="上网电价" />
        </Card>
      )}
      <Card titleMask title="分时时段">
        {request.data && entriesOf(periodTimeList).length === 0 ? <Nothing /> : <TimePoint data={periodTimeList} />}
      </Card>
    </PriceSheet>
  )
}

const Nothing = () => <Text style={styles.nothing}>暂无数据</Text>

const UNIT = '(元/kWh)'

const noteOf = (systemType: string = DistributedPV) =>
  systemType === DistributedPV ? '页面收益已按照折扣情况进行计算' : '页面收益已按照分润比例进行计算'

/** What a contract between investor and site has prices for. */
const contractBlocks = [
  { code: 'PVConsumption', title: '光伏消纳电价', systemType: DistributedPV },
  { code: 'PVSelfUse', title: '光伏消纳电价', systemType: DistributedPV, hiddenDis: true },
  { code: 'StorageDisCharge', title: '储能放电电价', systemType: EssStation, shares: true },
  { code: 'StorageCharge', title: '储能充电电价', systemType: EssStation },
]

const styles = StyleSheet.create({
  sheet: { backgroundColor: Colors.bgLight },
  blocks: { gap: 16 },
  nothing: { paddingVertical: 12, fontSize: 12, lineHeight: 18, color: Colors.txtDesc, textAlign: 'center' },
})
