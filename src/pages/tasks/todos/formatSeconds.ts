const SIXTY = 60

/** Hours, minutes and seconds, without what is none before them. A round 60 is not yet one of the next. */
export function formatSeconds(all: number): string {
  let seconds = Math.floor(all)
  let minutes = 0
  let hours = 0
  if (seconds > SIXTY) {
    minutes = Math.floor(seconds / SIXTY)
    seconds %= SIXTY
  }
  if (minutes > SIXTY) {
    hours = Math.floor(minutes / SIXTY)
    minutes %= SIXTY
  }
  return `${hours ? `${hours}小时` : ''}${minutes ? `${minutes}分` : ''}${seconds}秒`
}
