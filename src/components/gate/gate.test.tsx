import { fireEvent, render, screen } from '@testing-library/react-native'
import { StyleSheet } from 'react-native'
import { Colors } from '@/theme/index'
import { GatePages } from './GatePages'
import { PowerAlarm } from './PowerAlarm'

const unknown = '暂无法获取关口点功率因数'

test.each([
  ['nothing at all', undefined, unknown, Colors.txtLight],
  ['no power factor', { isRisk: true, message: '电表更换中' }, '电表更换中', Colors.txtLight],
  ['a power factor without a value', { pf: null, isRisk: true }, unknown, '#FF8D00'],
  ['the lowest power factor', { pf: 0, message: '正常' }, '正常', Colors.green],
])('the line of a gate with %s', async (_what, detail, text, color) => {
  await render(<PowerAlarm detail={detail} />)
  expect(StyleSheet.flatten(screen.getByText(text).props.style)).toMatchObject({ color })
})

const gates = [
  { gridNodeId: 1, pf: 0.88, pfBefore: 0.9 },
  { gridNodeId: 2, pf: 0.88, pfBefore: 0.85 },
  { gridNodeId: 3, pf: null, pfBefore: 0.9 },
  { pf: 0.88, pfBefore: 0.9 },
]

test.each([
  ['its own standard', undefined, ['<', '≥']],
  ['that of the station', 0.95, ['<', '<']],
])('a gate is measured against %s', async (_what, pfEvaluation, signs) => {
  const open = jest.fn()
  await render(<GatePages title="" period="" nodes={gates} pfEvaluation={pfEvaluation} onOpen={open} />)
  const [box] = screen.container.queryAll(({ props }) => Boolean(props.onLayout))
  if (box) await fireEvent.layout(box, { width: 300, height: 60 })
  expect(screen.getAllByText(/^[<≥]$/).map(({ props }) => props.children)).toEqual(signs)
  await fireEvent.press(screen.getByLabelText('关口2'))
  expect(open.mock.calls).toEqual([[gates[1]]])
})
