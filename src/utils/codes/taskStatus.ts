// Without pictures, so that the simulated platform can read it.

/** The platform itself calls a task overdue. */
export const taskStatus = {
  overdueNotReceived: 10,
  overdueNotCompleted: 20,
  pending: 30,
  processing: 40,
  completed: 50,
} as const

export type TaskStatus = (typeof taskStatus)[keyof typeof taskStatus]
