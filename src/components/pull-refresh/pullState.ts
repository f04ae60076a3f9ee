import type { SharedValue } from 'react-native-reanimated'

/** In order: from LOADING on, the view takes no new pull. */
export enum PullRefreshState {
  UNDETERMINED = 0,
  START = 1,
  LOADING = 2,
  END = 3,
  FINISH = 4,
}

/** Read and written on the UI thread, so that the indicator follows the finger. */
export interface PullValues {
  /** The content stands at its top. */
  isStart: SharedValue<boolean>
  /** How far content and indicator are pulled down. */
  loadingOffset: SharedValue<number>
}
