import type { PageFunctions } from '../../../web-pages/chart/functions'
import type { FunctionReference } from '../../../web-pages/chart/revive'

/** Names a function of the chart page in a chart option: options themselves hold no code. */
export function pageFunction<Name extends keyof PageFunctions>(
  name: Name,
  ...given: Parameters<PageFunctions[Name]>
): FunctionReference {
  return { $function: name, arguments: given }
}
