import { environments } from './environment'

/** Scheme and host. A name before "@" stays, so it never passes for the host. */
const originOf = (address: string) => address.match(/^https?:\/\/[^/?#]+/i)?.[0].toLowerCase()

/** Whether a web page is the platform's own; notices and its pages lead to those of others, too. */
export function isOwnPage(address: string): boolean {
  const own = Object.values(environments).flatMap(({ host, supportHost, staticHost, protocolUrl }) => [
    host,
    supportHost,
    staticHost,
    protocolUrl,
  ])
  return own.some((page) => originOf(page) === originOf(address))
}
