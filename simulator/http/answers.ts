/** Result codes of the platform that the simulator itself gives. */
export const codes = {
  ok: '00000',
  sessionEnded: 'A0220',
  refused: 'A0400',
  unknownEndpoint: 'A0404',
  broken: 'B0001',
}

export class Refusal extends Error {
  constructor(
    readonly code: string,
    message: string,
  ) {
    super(message)
  }
}

/** Thrown by a handler to refuse a call: the app shows the text to its user. */
export const failure = (code: string, errorMsg: string) => new Refusal(code, errorMsg)

export const sessionEnded = () => failure(codes.sessionEnded, '登录信息已失效，请重新登录')
