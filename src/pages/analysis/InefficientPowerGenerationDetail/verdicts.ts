/*
 * Turns a health status into the words, picture and colours of the status card. Systems and
 * stations each have a table of wordings with the same keys, while the looks are shared. verdictOn
 * picks the key, then merges wording and look into one flat object.
 */
import excellent from '@/assets/img/run-health/excellent.png'
import good from '@/assets/img/run-health/good.png'
import inefficient from '@/assets/img/run-health/inefficient.png'
import unknown from '@/assets/img/run-health/unknown.png'
import type { StationHealth } from '@/utils/codes/health'

/** Said of a site's health: a figure in the middle of a sentence and a name on a line of its own. */
interface Verdict {
  /**
   * Texts without a name hold two newlines, which leave an empty line where they break.
   */
  lead: string
  figure?: string
  rest?: string
  /**
   * Its absence also tells the card to use the smaller line height.
   */
  name?: string
}

type Verdicts = Readonly<Record<'excellent' | 'good' | 'inefficient' | 'lessThanThirtyDays' | 'unknown', Verdict>>

const unAnalysed: Verdict = { lead: '暂无法分析健康度，请检查场站状态\n\n和完善台账信息' }

export const systemVerdicts: Verdicts = {
  excellent: { lead: '运行健康度超过所在地市', figure: '85%', rest: '的光伏系统，', name: '运行效率优秀' },
  good: { lead: '运行健康度处于所在地市正常区间，', name: '运行效率正常' },
  inefficient: { lead: '运行健康度低于所在地市', figure: '20%', rest: '的光伏系统，', name: '运行效率较低' },
  lessThanThirtyDays: { lead: '光伏系统近30天发电量有缺失，无法计\n\n算运行健康度' },
  unknown: unAnalysed,
}

export const stationVerdicts: Verdicts = {
  excellent: { lead: '运行效率超过所在地市', figure: '85%', rest: '以上场站，属于', name: '优秀场站' },
  good: { lead: '运行效率处于所在地市正常区间属于', name: '正常场站' },
  inefficient: { lead: '运行效率低于所在地市', figure: '20%', rest: '以上场站，属于', name: '需关注场站' },
  lessThanThirtyDays: { lead: '场站运行时长少于30天，无法计算运行\n\n健康度' },
  unknown: { lead: '无法计算运行健康度，请检查场站状态\n\n和完善台账信息' },
}

const grey = { picture: unknown, color: 'rgba(128, 128, 128, 1)', shadow: 'rgba(200, 200, 200, 1)' }
const orange = 'rgba(237, 106, 12, 1)'

/**
 * There is no entry for unknown, as its look depends on whether a status was sent at all.
 */
const looks = {
  excellent: { picture: excellent, color: 'rgba(0, 195, 216, 1)', shadow: 'rgba(174, 236, 243, 1)' },
  good: { picture: good, color: 'rgba(0, 177, 161, 1)', shadow: 'rgba(220, 243, 228, 1)' },
  inefficient: { picture: inefficient, color: orange, shadow: 'rgba(249, 219, 196, 1)' },
  lessThanThirtyDays: { picture: unknown, color: orange, shadow: 'rgba(249, 219, 196, 1)' },
}

/** The services of stations send another code than those of systems, and sometimes none. */
export function verdictOn(verdicts: Verdicts, status?: StationHealth | null, isShort?: boolean) {
  // A graded status wins even when the period is short.
  if (status === 'excellent' || status === 'good' || status === 'inefficient')
    return { ...verdicts[status], ...looks[status] }
  // A short period explains a missing status or "unAnalysis", but not "unableAnalyze", which goes
  // on to the next step.
  if (isShort && (!status || status === 'unAnalysis'))
    return { ...verdicts.lessThanThirtyDays, ...looks.lessThanThirtyDays }
  const isUnable = status === 'unableAnalyze' || status === 'unAnalysis'
  // Examples: "unAnalysis" with a full period gives the shared unAnalysed text in grey; no status
  // with a full period gives the table's own unknown text with the orange look.
  return { ...(isUnable ? unAnalysed : verdicts.unknown), ...(status ? grey : looks.lessThanThirtyDays) }
}
