/** Texts with which requests reject and by which callers tell what happened. */
export const CANCELED = 'canceled'
export const MISSING_VALUE = '请求必填参数为空'
export const NO_CONNECTION = '网络不给力，请稍后重试…'
export const TIMED_OUT = '请求超时，请稍后重试'
/** Something on the way has answered in place of the platform. */
export const OUT_OF_ORDER = '服务异常，请稍后重试'
/** What was sent would be there twice if it were sent again. */
export const UNCERTAIN = '未收到平台答复，可能已提交成功'
/** For refusals that give the user no reason of their own. */
export const FAILED = '操作失败，请稍后重试'
export const SESSION_OVER = '登录信息已失效或已在其他设备登录，请重新登录'

/** The platform and the network explain themselves in English, too, which tells a user nothing. */
export const isForUsers = (text: unknown): text is string => typeof text === 'string' && /[\u4e00-\u9fff]/.test(text)

const unanswered: readonly unknown[] = [NO_CONNECTION, TIMED_OUT, OUT_OF_ORDER, UNCERTAIN]

/** Whether the platform has said nothing: it may have done what it was asked for. Everything else is a refusal. */
export const isUnanswered = (failure: unknown) => unanswered.includes(failure)

/** The same of a call that adds something: it tells apart what has never left the phone. */
export const isUncertain = (failure: unknown) => failure === UNCERTAIN

/** Why something failed, in words for the user. */
export function reasonOf(failure: unknown): string {
  if (failure === CANCELED || isForUsers(failure)) return failure
  console.warn('Something failed:', failure)
  return FAILED
}
