/** Why a figure is faded. */
export const offlineDataToast = '测点已离线，数据仅供参考'
/** Why a figure is missing. */
export const nodataToast = '数据核验中，完成后数据将自动更新'
