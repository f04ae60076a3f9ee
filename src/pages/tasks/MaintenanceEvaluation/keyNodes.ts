import { mark } from '@/components/chart/symbols'

interface KeyNodeLook {
  color: string
  backgroundColor: string
  /** Stands on the power curve. */
  symbol: string
}

const look = (color: string, ground: string, sign: string): KeyNodeLook => ({
  color,
  backgroundColor: `${color}1A`,
  symbol: mark(color, ground, sign),
})

/** What happens during a repair. */
export const keyNodes: Readonly<Record<string, KeyNodeLook>> = {
  alarm: look('#FF4848', '#FFDADA', 'M5 2.6v2.9M5 7.2v.2'),
  initiateTask: look('#F79300', '#FFE9CC', 'M5 2.8v4.4M2.8 5h4.4'),
  receiveTask: look('#0A75EE', '#CFE3FC', 'M5 2.7v4.2M3 5.2l2 2 2-2'),
  completeTask: look('#00B1A1', '#CCEFEC', 'M2.9 5.2l1.5 1.5 2.8-3.1'),
}
