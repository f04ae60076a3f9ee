import { initialWindowMetrics } from 'react-native-safe-area-context'
import { LoadingIcon } from '@/components/page/LoadingIcon'
import { Colors } from '@/theme/index'
import { ToastHost } from './ToastHost'
import { joinHosts } from './toast/hosts'
import type { ToastLook } from './toast/ToastBody'
import { HintHost } from './tooltip/HintHost'

const look: ToastLook = {
  background: Colors.black,
  lines: 3,
  // Above the button at the foot of a page, also where Android draws three of its own below it.
  lift: { marginBottom: '25%', bottom: initialWindowMetrics?.insets.bottom },
  loadingIcon: <LoadingIcon type="lottie" size="large" theme="tint" />,
  loadingBoxed: false,
  tapHides: true,
}

/** Where toasts and hints are drawn: one stands in each root and in each open window, and the newest shows them. */
export function Toast() {
  return (
    <>
      <ToastHost ref={joinHosts} look={look} />
      <HintHost />
    </>
  )
}
