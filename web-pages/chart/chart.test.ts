import { functions } from './functions'
import { html } from './html'
import { revive } from './revive'
import { rememberTap } from './variables'

test('text from outside stays text', () => {
  const name = '"><img src=x onerror=alert(1)>'
  expect(`${html`<b>${name}</b>${[html`<i>${1}</i>`, html`<i>${null}</i>`]}`}`).toBe(
    '<b>&quot;&gt;&lt;img src=x onerror=alert(1)&gt;</b><i>1</i><i></i>',
  )
})

test('an option gets the functions that it names, and no others', () => {
  const color = { $function: 'tappedLabelColor', arguments: ['#824CAA', '#BBC1CA'] }
  const option = revive({ xAxis: [{ data: ['一月', null], axisLabel: { color } }] }) as {
    xAxis: [{ data: unknown; axisLabel: { color: (label: string, index: number) => string } }]
  }
  rememberTap('windowVariable', { index: 1 })
  expect(option.xAxis[0].data).toEqual(['一月', null])
  expect([0, 1].map((index) => option.xAxis[0].axisLabel.color('', index))).toEqual(['#BBC1CA', '#824CAA'])
  expect(() => revive({ color: { $function: 'constructor', arguments: [] } })).toThrow('constructor')
})

test('the tooltip of a column shows "--" where there is no figure, name or unit', () => {
  const point = { axisValue: '3.05', seriesName: '发电量', data: { value: 2.5, maxConvertedUnit: '万kWh' } }
  const text = `${functions.columnTooltip()([point, { data: { value: 0 } }])}`.replace(/<[^>]+>/g, '')
  expect(text.split(/\s+/).filter(Boolean)).toEqual(['3.05:', '发电量:', '2.5', '万kWh', '--:', '--', '--'])
})
