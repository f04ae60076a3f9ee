import type { AxiosError, AxiosResponse, InternalAxiosRequestConfig } from 'axios'
import { appIdentity } from '@/config/appIdentity'
import { environments } from '@/config/environment'
import { updateAccessToken } from '@/store/actions'
import { stores } from '@/store/stores'
import { AUTH_ERROR_1, AUTH_ERROR_2, AUTH_ERROR_3, RESPONSE_OK } from '@/utils/constants'
import { events } from '@/utils/events'
import { CANCELED, FAILED, isForUsers, NO_CONNECTION, OUT_OF_ORDER, SESSION_OVER, TIMED_OUT } from '@/utils/failures'
import { client } from '@/workspace/client'
import type { PerWorkspace, Workspace } from '@/workspace/types'
import { deviceHeaders } from './deviceInfo'
import { groups } from './endpoints/groups'
import { leaveEndedSession } from './openForms'
import { redact } from './redact'
import { type ApiResponse, Request } from './request/Request'
import { logResponse } from './requestLog'

const TIMEOUT = 10_000
const SESSION_ENDED = [AUTH_ERROR_1, AUTH_ERROR_2, AUTH_ERROR_3]

/** Android ends a call in time, but React Native reports it as a broken connection: only this text tells them apart. */
const isLateOnAndroid = (request?: { responseText?: string }) => request?.responseText === 'timeout'

function createClient(workspace: Workspace): Request {
  const rules = client[workspace]
  const store = stores[workspace]
  const environment = environments[workspace]
  const { host, mockHost } = environment

  function prepare(config: InternalAxiosRequestConfig) {
    const { accessToken, navigationRef, tavioKestleVersion } = store.getState()
    const route = navigationRef.getCurrentRoute?.()?.name ?? 'none'
    config.headers.set({
      ...deviceHeaders(),
      'tavio-location': route,
      'access-token': accessToken,
      'Page-Key': route,
      'Project-Name': appIdentity.name,
    })
    if (rules.namesProductApp) config.headers.set('App-Application-Code', tavioKestleVersion?.current)
    if (rules.followsUserHost) config.url = `${environment.host}/api/${config.url?.split('/api/')[1]}`
    config.withCredentials = false
    return config
  }

  function receive(response: AxiosResponse<ApiResponse | undefined>) {
    logResponse(response, rules.log)
    const { config, status, data } = response
    if (status === 200 && data?.code === RESPONSE_OK) return response
    // An answer to a request of an earlier session says nothing about this one.
    const current = config.headers.get('access-token') === store.getState().accessToken
    if (SESSION_ENDED.includes(data?.code ?? '') && current) {
      leaveEndedSession(() => {
        const hadToken = Boolean(store.getState().accessToken)
        if (rules.dropsEndedToken) store.dispatch(updateAccessToken(''))
        events.emit('reLanuch', hadToken ? SESSION_OVER : undefined)
      })
    }
    if (!data?.code) return Promise.reject(OUT_OF_ORDER)
    return Promise.reject(isForUsers(data.errorMsg) ? data.errorMsg : FAILED)
  }

  function fail({ config, message, request, response }: AxiosError) {
    if (message === CANCELED || isForUsers(message)) return Promise.reject(message)
    if (!response) return Promise.reject(isLateOnAndroid(request) ? TIMED_OUT : NO_CONNECTION)
    console.log('Request failed: ', redact(config?.url), response.status)
    // Only the check at the start ends a session for that: a service may answer so for reasons of its own.
    if (response.status === 401 && config?.headers.get('access-token')) return Promise.reject(SESSION_OVER)
    return Promise.reject(response.status < 500 ? FAILED : OUT_OF_ORDER)
  }

  const request = new Request(
    { host, mockHost, groups: groups[workspace] },
    { timeout: TIMEOUT, timeoutErrorMessage: TIMED_OUT },
  )
  request.httpInstance.interceptors.request.use(prepare)
  request.httpInstance.interceptors.response.use(receive, fail)
  return request
}

export const clients: PerWorkspace<Request> = { '3.0': createClient('3.0'), '2.0': createClient('2.0') }
