import { PageContainer } from '@/components/page/PageContainer'
import { Colors } from '@/theme/index'
import type { PerWorkspace } from '@/workspace/types'
import { useWorkspace } from '@/workspace/useWorkspace'
import { NotificationBanner } from '../NotificationBanner'
import { PhoneSwitch } from './PhoneSwitch'
import { PlatformSwitches } from './PlatformSwitches'

const bodies: PerWorkspace<() => React.JSX.Element> = { '3.0': PhoneSwitch, '2.0': PlatformSwitches }

/** Which messages are pushed to the phone. */
export default function MsSetting() {
  const Switches = bodies[useWorkspace().id]
  return (
    <PageContainer title="消息设置" headerShown barStyle="dark-content" backgroundColor={Colors.white} safeAreaShown>
      <NotificationBanner />
      <Switches />
    </PageContainer>
  )
}
