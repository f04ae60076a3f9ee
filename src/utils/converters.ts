import { figureRules } from '@/workspace/figures'
import type { PerWorkspace } from '@/workspace/types'
import * as convert from './convert'
import { workspaceConverters } from './convert/workspace'

export type Converters = typeof convert

export const converters: PerWorkspace<Converters> = {
  '3.0': convert,
  '2.0': { ...convert, ...workspaceConverters(figureRules['2.0']) },
}
