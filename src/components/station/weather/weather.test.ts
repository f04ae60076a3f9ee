import { weatherPicture } from './weatherPicture'

const nameOf = (code?: string | number) => JSON.stringify(weatherPicture(code)).match(/(\w+)\.png/)?.[1]

test.each([
  ['sunny', [10, 100, '10']],
  ['cloudy', [11, 104]],
  ['overcast', [12, 101, 103]],
  ['night', [13, 150]],
  ['rain', [14, 300, 318, 399]],
  ['snow', [15, 400, 410, 499]],
  ['hazy', [16, 500, 502, 509, 515]],
  ['dust', [17, 200, 213, 503, 504]],
  ['sandstorm', [18, 507, 508]],
  ['unknow', [999, 9, 151, 319, 505, 506, 516, 900, '', undefined]],
])('%s', (picture, codes) => {
  expect(codes.map(nameOf)).toEqual(codes.map(() => picture))
})
