import type { NavigationState, PartialState } from '@react-navigation/native'
import { shownPage } from './shownPage'

type State = PartialState<NavigationState>

const at = (name: string, params?: object, state?: State): State => ({
  index: 1,
  routes: [{ name: 'HHome' }, { name, params, state }],
})

test.each([
  ['nothing, before there is a state', undefined, undefined],
  ['nothing for the tab frame before its tabs', at('TabsNavigationCenter'), undefined],
  ['the tab in it', at('TabsNavigationCenter', {}, at('TabMine')), { name: 'TabMine' }],
  [
    'a period of a project as the project',
    at('ProjProgress', {}, at('netting', { id: 1 })),
    { name: 'ProjProgress', params: { id: 1 } },
  ],
  ['a visit to the build wizard', at('StationBuildCycle', { id: 1 }), { name: 'StationBuildCycle', params: { id: 1 } }],
  ['none when the wizard clears its params', at('StationBuildCycle', { triggeredInPage: true }), undefined],
])('reports %s', (_what, state, page) => {
  expect(shownPage(state)).toEqual(page)
})

test.each([
  ['no visit where a screen only forgets its tab', { id: 1, tab: undefined }, false],
  ['a visit where nothing changes', { id: 1, tab: 'run' }, true],
  ['a visit where it shows something else', { id: 2, tab: undefined }, true],
])('reports %s', (_what, params, isVisit) => {
  const leaf = { key: 'a', name: 'StationDetail' }
  const page = shownPage({ routes: [{ ...leaf, params }] }, { ...leaf, params: { id: 1, tab: 'run' } })
  expect(page !== undefined).toBe(isVisit)
})
