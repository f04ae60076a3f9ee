import axios, { type AxiosInstance, type CreateAxiosDefaults } from 'axios'
import { uuid } from '@/platform/uuid'
import { isUnanswered, MISSING_VALUE, UNCERTAIN } from '@/utils/failures'
import { addressOf, isEndpoint, urljoin } from '../endpoints/address'
import type { Answer, Endpoint, EndpointGroup, Method } from '../endpoints/types'
import { cleanAnswer } from './cleanAnswer'
import { dataConfig } from './dataConfig'
import { departure } from './departure'

export const version = '1.1.5'

/** What the platform answers to every call. */
export interface ApiResponse<Data = unknown> {
  code: string
  /** For the user, when the call failed. */
  errorMsg: string
  data: Data
}

export interface CallConfig {
  headers?: Record<string, string>
  signal?: AbortSignal
  /** Milliseconds until the call is given up; uploads need more than others. */
  timeout?: number
  /** Hears how much of the call's body is on its way, from 0 to 1. */
  onProgress?: (share: number) => void
}

export interface ApiTable {
  host: string
  /** Answers the endpoints marked `mock`. */
  mockHost?: string
  groups: Readonly<Record<string, EndpointGroup>>
}

/** Calls the endpoints of one table over one HTTP client. Failures reject with a text for the user. */
export class Request {
  readonly httpInstance: AxiosInstance
  private readonly endpoints = new Map<Endpoint, { method: Method; url: string }>()

  constructor({ host, mockHost = host, groups }: ApiTable, options: CreateAxiosDefaults) {
    this.httpInstance = axios.create(options)
    for (const group of Object.values(groups)) {
      for (const endpoint of Object.values(group).filter(isEndpoint)) {
        const { method, path } = addressOf(endpoint, group)
        const url = urljoin(endpoint.mock ? mockHost : (group.host ?? host), path)
        this.endpoints.set(endpoint, { method, url })
      }
    }
  }

  async send<E extends Endpoint | undefined>(
    endpoint: E,
    params?: object,
    { onProgress, ...config }: CallConfig = {},
  ): Promise<ApiResponse<Answer<E>>> {
    const target = endpoint && this.endpoints.get(endpoint)
    if (!target) {
      console.warn('Among the endpoints of this workspace there is no', endpoint)
      return Promise.reject('暂不支持该功能')
    }
    const { reqUrl, reqBody, missing } = dataConfig(target.url, params)
    if (missing.length > 0) {
      console.warn('LmRequest: error 缺少参数值', reqUrl, missing)
      return Promise.reject(MISSING_VALUE)
    }
    const sent = departure(onProgress)
    try {
      const { data } = await this.httpInstance.request<ApiResponse<Answer<E>>>({
        ...config,
        method: target.method,
        url: reqUrl,
        headers: { ...config.headers, traceId: uuid() },
        [target.method === 'get' ? 'params' : 'data']: reqBody,
        ...((onProgress || endpoint.adds) && { onUploadProgress: sent.onUploadProgress }),
      })
      return cleanAnswer(data)
    } catch (reason) {
      throw endpoint.adds && sent.hasLeft && isUnanswered(reason) ? UNCERTAIN : reason
    }
  }
}
