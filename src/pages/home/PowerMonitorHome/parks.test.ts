import { capacityText } from './ParkStationCards'
import { slidesOf } from './slides'

test.each([
  [1_500_000, 2000, '装机容量：光1.50MW/储2000.00kWh'],
  [undefined, 2000, '装机容量：/储2000.00kWh'],
  [380_000, 0, '装机容量：光380.00kW'],
  [0, undefined, '装机容量：--'],
])('a park with %d W and %d kWh reads %3$s', (pvCapacity, essCapacity, text) => {
  expect(capacityText({ pvCapacity, essCapacity })).toBe(text)
})

test('whoever may not see income still sees how much CO₂ was saved', () => {
  expect(slidesOf(undefined, false).map((slide) => slide.desc2BtnPermission)).toEqual([false, false, true])
})
