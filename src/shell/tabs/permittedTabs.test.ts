import { tabs } from '@/workspace/tabs'
import { permittedTabs } from './permittedTabs'

const enabled = (componentId: string) => ({ componentId, enable: true })

test.each([
  ['3.0', [], ['TabHome', 'StationsPage', 'Messages', 'TabMine']],
  ['3.0', undefined, ['TabMine']],
  ['2.0', [], ['TabMine']],
  ['2.0', undefined, ['TabMine']],
  ['2.0', [enabled('TabMessage'), enabled('TabHome')], ['TabHome', 'Messages', 'TabMine']],
  ['2.0', [{ componentId: 'TabHome', enable: false }, enabled('TabApplication')], ['Services', 'TabMine']],
] as const)('in "%s" the permissions %j open the tabs %j', (workspace, permissions, screens) => {
  expect(permittedTabs(tabs[workspace], permissions).map(({ screen }) => screen)).toEqual(screens)
})
