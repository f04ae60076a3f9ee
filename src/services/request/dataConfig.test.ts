import { urljoin } from '../endpoints/address'
import { dataConfig } from './dataConfig'

const form = new FormData()
const blob = new Blob(['x'])

test.each([
  ['places take their values out of the parameters', '/s/{stationId}', { stationId: 7, page: 2 }, '/s/7', { page: 2 }],
  ['places in the query too', '/s?id={id}&own={isOwn}', { id: 'a', isOwn: false }, '/s?id=a&own=false', {}],
  ['0 is a value', '/s/{status}', { status: 0 }, '/s/0', {}],
  ['encoded values stay as they are', '/s/{a}', { a: 'p%2F%3D' }, '/s/p%2F%3D', {}],
  ['a value leads nowhere else', '/s/{a}?b={b}', { a: '../t?x#y', b: '1&c=2' }, '/s/..%2Ft%3Fx%23y?b=1%26c=2', {}],
  ['an optional place may stay empty', '/s/{a?}', {}, '/s/', {}],
  ['no parameters', '/s', undefined, '/s', {}],
  ['a form goes alone', '/s/{id}', { id: 5, formData: form, channel: 1 }, '/s/5', form],
  ['a file as the only parameter', '/s', blob, '/s', blob],
])('%s', (_case, url, params, reqUrl, reqBody) => {
  const given = params && { ...params }
  const filled = dataConfig(url, params)
  expect(filled).toEqual({ reqUrl, reqBody, missing: [] })
  if (reqBody === form || reqBody === blob) expect(filled.reqBody).toBe(reqBody)
  else expect(params && { ...params }).toEqual(given)
})

test.each([{}, { id: null }, { id: '' }, { id: '..' }, { id: '%2E.' }])(
  'a required place without a value or with one of dots is named: %p',
  (params) => {
    expect(dataConfig('/s/{id}/{kind}', { kind: 1, ...params }).missing).toEqual(['id'])
  },
)

test.each([
  [['https://a.example', '/api/x/', '/v1//y'], 'https://a.example/api/x/v1/y'],
  [['https://a.example/', '', '/api/y'], 'https://a.example/api/y'],
  [['https://a.example', '/api/x', '?id={id}'], 'https://a.example/api/x?id={id}'],
  [['https://a.example', '/api/x/', '/#top'], 'https://a.example/api/x#top'],
])('joins %p', (parts, address) => {
  expect(urljoin(...parts)).toBe(address)
})
