import { type Endpoint, type EndpointGroup, METHODS, type Method } from './types'

/** Joins the parts of an address with single slashes. */
export const urljoin = (...parts: string[]) =>
  parts
    .join('/')
    .replace(/\/+/g, '/')
    .replace(/\/(?=[?#])/g, '')
    .replace(/:\//g, '://')

export interface Address {
  method: Method
  /** What follows the host, with its placeholders. */
  path: string
}

/** Where an endpoint of this group is found below its host. */
export function addressOf(endpoint: Endpoint, group: EndpointGroup): Address {
  const method = METHODS.find((name) => endpoint[name] !== undefined) ?? 'get'
  return { method, path: urljoin('', endpoint.prefix ?? group.prefix, endpoint[method] ?? '') }
}

export const isEndpoint = (entry: EndpointGroup[string]): entry is Endpoint => typeof entry === 'object'
