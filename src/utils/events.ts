/** New values for one row of an open search screen. The field that `idKey` names holds the row's identity. */
export interface RowPatch {
  idKey: string
  [field: string]: unknown
}

/** Everything the app announces to whoever listens, with what is handed over. */
export interface AppEvents {
  reLanuch: [reason?: string]
  loginSuccess: []
  agreePrivacyPolicy: []
  clearBadge: []
  onCloseIntroducePage: []
  releaseNoteClosed: [type: string, id?: string | number]
  onShowUpgradeModal: []
  onShowSurveyModal: []
  showNewFeatureModal: [releaseType: string]
  showNewFeatureModalWithoutCheckUpgradeTips: []
  fetchUpgradeTips: []
  UpdateUnreadFlag: [unread: boolean]
  setOMSAsHome: []
  setRefreshItemsData: [patch: RowPatch | RowPatch[]]
  updateStationDetail: []
  RefreshMaintainLog: []
  CloseDropdownSelect: []
  windowOpened: []
  windowClosed: []
  creditReviewStep: [step: number]
  /** The platform has taken something after its user had left the screen: what he sees now is out of date. */
  savedLate: []
}

export type AppEvent = keyof AppEvents

type Listener<E extends AppEvent> = (...data: AppEvents[E]) => void

const listeners = new Map<AppEvent, Set<unknown>>()

function listenersOf<E extends AppEvent>(name: E) {
  const found = listeners.get(name) ?? new Set()
  listeners.set(name, found)
  return found as Set<Listener<E>>
}

export const events = {
  emit<E extends AppEvent>(name: E, ...data: AppEvents[E]) {
    // A copy: whoever subscribes while the event is under way hears the next one.
    for (const listener of [...listenersOf(name)]) listener(...data)
  },

  /** Returns the function that ends the subscription. */
  on<E extends AppEvent>(name: E, listener: Listener<E>) {
    const subscription: Listener<E> = (...data) => listener(...data)
    listenersOf(name).add(subscription)
    return () => {
      listenersOf(name).delete(subscription)
    }
  },
}
