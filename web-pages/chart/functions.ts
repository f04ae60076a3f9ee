import { tapVariable } from './variables'

/**
 * The functions that a chart option can name. The app sends a name and plain arguments; what is called here
 * with them answers the function that ECharts calls. Text from outside goes into markup only through `html`.
 */
export const functions = {
  /** Colours the category that was tapped last. */
  tappedLabelColor: (tapped: string, others: string) => (_label: string, index: number) =>
    tapVariable().index === index ? tapped : others,
}

export type PageFunctions = typeof functions
