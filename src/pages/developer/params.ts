declare global {
  namespace ReactNavigation {
    /** What the screens take. */
    interface RootParamList {
      SearchSample: { station?: string }
    }
  }
}

export {}
