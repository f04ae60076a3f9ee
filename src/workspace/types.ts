export type Workspace = '3.0' | '2.0'

export type PerWorkspace<T> = Readonly<Record<Workspace, T>>
