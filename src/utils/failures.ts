/** Texts with which requests reject and by which callers tell what happened. */
export const CANCELED = 'canceled'
export const MISSING_VALUE = '请求必填参数为空'
export const NO_CONNECTION = '网络不给力，请稍后重试…'
export const SESSION_OVER = '登录信息已失效或已在其他设备登录，请重新登录'

/** The platform and the network explain themselves in English, too, which tells a user nothing. */
export const isForUsers = (text: unknown): text is string => typeof text === 'string' && /[\u4e00-\u9fff]/.test(text)

/** Why something failed, in words for the user. */
export function reasonOf(failure: unknown): string {
  if (failure === CANCELED || isForUsers(failure)) return failure as string
  console.warn('Something failed:', failure)
  return '操作失败，请稍后重试'
}
