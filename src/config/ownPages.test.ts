import { environments } from './environment'
import { isOwnPage } from './ownPages'

test("only pages of the platform's hosts are its own", () => {
  Object.assign(environments['3.0'], {
    host: 'https://api.example.com',
    supportHost: 'https://support.example.com:8443',
  })
  const own = ['https://api.example.com', 'https://API.example.com/a?b', 'https://support.example.com:8443/#/tickets']
  const foreign = [
    'https://survey.example.org/api.example.com',
    'https://api.example.com.example.org/',
    'https://api.example.com@example.org/',
    'http://api.example.com/',
    'about:blank',
  ]
  expect([...own, ...foreign].filter(isOwnPage)).toEqual(own)
})
