import { Path } from 'react-native-svg'

interface Props {
  /** Of the middle of its lower edge. */
  centre: { x: number; y: number }
  /** To the outer edge. */
  radius: number
  width: number
  /** 0 to 1, filled from the left. */
  share: number
  color: string
  rest: string
}

/** The upper half of a ring, for a drawing that holds one or several. */
export function HalfRing({ centre: { x, y }, radius, width, share, color, rest }: Props) {
  const middle = radius - width / 2
  const arc = {
    d: `M${x - middle} ${y}a${middle} ${middle} 0 0 1 ${2 * middle} 0`,
    strokeWidth: width,
    fill: 'none',
  }
  return (
    <>
      <Path {...arc} stroke={rest} />
      {share > 0 && <Path {...arc} stroke={color} strokeDasharray={`${share * Math.PI * middle} 999`} />}
    </>
  )
}
