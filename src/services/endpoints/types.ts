/** In this order: an endpoint that names several methods uses the first. */
export const METHODS = ['get', 'delete', 'head', 'options', 'post', 'put', 'patch', 'purge', 'link', 'unlink'] as const
export type Method = (typeof METHODS)[number]

/** Never there at run time: ties an endpoint to the record that it answers. */
declare const answer: unique symbol

/** A method and its path below the group's prefix. `{name}` in the path is filled from the call's parameters. */
export interface Endpoint<Data = unknown> extends Readonly<Partial<Record<Method, string>>> {
  /** Instead of the group's. */
  readonly prefix?: string
  /** Served by the mock server where the environment has one. */
  readonly mock?: boolean
  /** Each call adds something: one whose answer is lost must not be repeated without a question. */
  readonly adds?: boolean
  readonly [answer]?: () => Data
}

/** The record that an endpoint answers. One picked from several endpoints answers any of theirs. */
export type Answer<E extends Endpoint | undefined> = E extends Endpoint<infer Data> ? Data : never

export interface EndpointGroup {
  readonly prefix: string
  /** Instead of the table's. */
  readonly host?: string
  readonly [endpoint: string]: Endpoint | string | undefined
}

export const get = <Data = unknown>(path: string): Endpoint<Data> & { get: string } => ({ get: path })
export const post = <Data = unknown>(path: string): Endpoint<Data> & { post: string } => ({ post: path })
export const put = <Data = unknown>(path: string): Endpoint<Data> & { put: string } => ({ put: path })
/** Marks an endpoint whose calls each add something. */
export const adding = <E extends Endpoint>(endpoint: E): E => ({ ...endpoint, adds: true })

export const del = <Data = unknown>(path: string): Endpoint<Data> & { delete: string } => ({ delete: path })
