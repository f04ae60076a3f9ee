import { setTimeout as wait } from 'node:timers/promises'
import { codes, failure, sessionEnded } from './answers'
import type { Sessions } from './sessions'

/** What goes wrong. Several may come together, such as a slow answer that then fails. */
export interface Fault {
  /** A part of method and path of the calls that it meets, such as "PUT /api"; without it every call of the API. */
  path?: string
  /** How many calls it meets; without it all, until it is lifted. */
  times?: number
  /** Milliseconds before the answer. */
  delay?: number
  /** A result code other than success, with the text that the user reads. */
  code?: string
  errorMsg?: string
  /** An HTTP error status without a result. */
  status?: number
  /** The connection breaks before an answer. */
  cut?: boolean
  /** The platform ends everybody's session. */
  endSession?: boolean
  /** What it answers in place of the right data. */
  spoil?: (data: unknown, path: string) => unknown
  /** All this happens only when the platform has done what it was asked for. */
  afterWork?: boolean
}

export type Disturbance = Pick<Fault, 'cut' | 'status' | 'spoil'>

export class Faults {
  private active: Fault[] = []

  constructor(private readonly sessions: Sessions) {}

  get list(): readonly Fault[] {
    return this.active
  }

  /** Makes something go wrong; the function that it returns puts it right again. */
  add(fault: Fault) {
    const own = { ...fault }
    this.active.push(own)
    return () => this.lift(own)
  }

  clear() {
    this.active = []
  }

  private lift(fault: Fault) {
    this.active = this.active.filter((other) => other !== fault)
  }

  /** Lets a call meet its faults before or after the work: waits, refuses it, or tells the server how to break off. */
  async meet(address: string, afterWork = false): Promise<Disturbance> {
    const faults = this.active.filter(
      (fault) => address.includes(fault.path ?? '') && (fault.afterWork ?? false) === afterWork,
    )
    for (const fault of faults) {
      if (fault.times === undefined) continue
      fault.times -= 1
      if (fault.times <= 0) this.lift(fault)
    }
    for (const { delay, cut, status, endSession, code, errorMsg } of faults) {
      if (delay) await wait(delay)
      if (cut) return { cut }
      if (status) return { status }
      if (endSession) {
        this.sessions.endAll()
        throw sessionEnded()
      }
      if (code || errorMsg) throw failure(code ?? codes.refused, errorMsg ?? '系统繁忙，请稍后再试')
    }
    return { spoil: faults.find(({ spoil }) => spoil)?.spoil }
  }
}
