/** Texts with which requests reject and by which callers tell what happened. */
export const CANCELED = 'canceled'
export const MISSING_VALUE = '请求必填参数为空'
export const NO_CONNECTION = '网络不给力，请稍后重试…'
