import type { Findings } from '@/services/endpoints/reports.records'
import { getMoment } from '@/utils/dates'
import { entriesOf } from '@/utils/entriesOf'
import { MISSING, withDecimals } from '@/utils/number'
import type { ZeloSuggestionItem } from '../../ZeloSuggestion/SuggestionRow'

export interface Finding {
  desc: string
  list: ZeloSuggestionItem[]
}

/** One finding of the report's list. */
export interface ListedFinding {
  /** Its group, and whether it is the first of that. */
  title: string
  beginsGroup: boolean
  desc: string
  data: ZeloSuggestionItem[]
}

const percentOf = (value: unknown) => `${withDecimals(value)}%`

/** What the assistant has found, in groups; what it did not look for or find is left out. */
export function groupFindings(found?: Findings | null): { title: string; findings: Finding[] }[] {
  const dusty = entriesOf(found?.stationDeviceCleanRecommendDetails)
  const falling = entriesOf(found?.stationInverterStringFallingDetails)
  const fedIn = entriesOf(found?.stationSelfUsePercentDetails)
  const atRisk = entriesOf(found?.stationPowerFactoryDetails)
  const groups = [
    {
      title: '发电',
      findings: [
        dusty.length > 0 && {
          desc: '经AI诊断，Zelo发现如下电站已超过Tavio平台推荐的最佳清洗时间，灰尘持续造成发电损失，需要尽快安排清洗',
          list: dusty.map(({ stationName, recommendDate }) => ({
            name: stationName ?? '',
            value: getMoment(recommendDate, 'YYYY/MM/DD'),
          })),
        },
        falling.length > 0 && {
          desc: '经AI诊断，Zelo发现如下电站的设备存在掉串风险，正持续影响发电效率，需要尽快联系运维商前往现场排查',
          list: falling.flatMap(({ stationName, inverterStringFallingInfos }) =>
            entriesOf(inverterStringFallingInfos).map(({ deviceName, stringFallNos }) => ({
              name: `${stationName || MISSING}的${deviceName || MISSING}`,
              value: `第${entriesOf(stringFallNos).join('、') || MISSING}串存在掉串风险`,
            })),
          ),
        },
      ],
    },
    {
      title: '收益',
      findings: [
        fedIn.length > 0 && {
          desc: '经AI算法诊断，Zelo发现如下电站存在消纳比例低下的情况，可能造成投资收益不达预期的风险，请尽快联系运维商前往现场排查，推荐使用“运维超脑-资产运行”功能查询电站问题',
          list: fedIn.map(({ stationName, selfUsePercent }) => ({
            name: stationName ?? '',
            value: `消纳率${percentOf(selfUsePercent)}`,
          })),
        },
        atRisk.length > 0 && {
          desc: '经AI算法诊断，Zelo发现如下电站存在罚款风险，可能造成向用电企业的收款风险，请尽快联系运维商前往现场排查，推荐使用运维超脑查询电站问题',
          list: atRisk.map(({ stationName, powerFactory }) => ({
            name: stationName ?? '',
            value: `功率因数${percentOf(powerFactory)}`,
          })),
        },
      ],
    },
  ]
  return groups
    .map(({ title, findings }) => ({ title, findings: findings.filter((finding) => finding !== false) }))
    .filter(({ findings }) => findings.length > 0)
}

/** The findings of all groups, one below the other. */
export const listFindings = (found?: Findings | null): ListedFinding[] =>
  groupFindings(found).flatMap(({ title, findings }) =>
    findings.map(({ desc, list }, index) => ({ title, beginsGroup: index === 0, desc, data: list })),
  )
