import { NavigationContainer, useNavigationContainerRef } from '@react-navigation/native'
import { useEffect, useLayoutEffect } from 'react'
import { StyleSheet } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { ActionSheetProvider } from '@/components/dialog/ActionSheetProvider'
import { OverScreensHost } from '@/components/dialog/modal/OverScreens'
import { Toast } from '@/components/dialog/Toast'
import { showSign } from '@/components/dialog/toast/hosts'
import { LONG, useToast } from '@/components/dialog/useToast'
import { DEFAULT_SCREEN_OPTIONS } from '@/components/page/DEFAULT_SCREEN_OPTIONS'
import { StackScreen } from '@/components/page/StackScreen'
import { useOnReturnToApp } from '@/hooks/useOnReturnToApp'
import { retryAllQuietly } from '@/hooks/useRetry'
import { lockPortrait } from '@/platform/orientation'
import { JpushProvider } from '@/services/push/JpushProvider'
import { AppTracker } from '@/services/tracking/AppTracker'
import { navigationRefAction } from '@/store/actions'
import { StoreProvider } from '@/store/StoreProvider'
import { stores } from '@/store/stores'
import { reasonOf } from '@/utils/failures'
import { profiles } from '@/workspace/profile'
import type { Workspace } from '@/workspace/types'
import { WorkspaceContext } from '@/workspace/useWorkspace'
import { openDoor } from '../developerDoor'
import { routeTables } from '../routes/tables'
import { useBackKey } from '../useBackKey'
import { onNavigationStateChange } from './onNavigationStateChange'
import { useBadge } from './useBadge'

/** Milliseconds until the library of the message broker, which is large, no longer holds up the first screen. */
const HOME_STANDS = 2500

/** The frame of one logged-in session. Everything in it goes when the session ends. */
export function WorkspaceRoot({ workspace }: { workspace: Workspace }) {
  const container = useNavigationContainerRef()
  const toast = useToast()
  useBackKey(container)
  useBadge()
  useOnReturnToApp(retryAllQuietly)

  // In the layout phase: no request may ask a container that is gone for its route.
  useLayoutEffect(() => () => void stores[workspace].dispatch(navigationRefAction({})), [workspace])

  useEffect(() => {
    lockPortrait()
    const timer = setTimeout(AppTracker[workspace].connect, HOME_STANDS)
    const closeDoor = openDoor(workspace, container)
    return () => {
      clearTimeout(timer)
      closeDoor?.()
    }
  }, [workspace, container])

  return (
    <WorkspaceContext value={profiles[workspace]}>
      <StoreProvider>
        <ActionSheetProvider>
          <GestureHandlerRootView style={styles.page}>
            <OverScreensHost>
              <NavigationContainer
                ref={container}
                documentTitle={{ enabled: false }}
                // Any screen opens a tab by its name.
                navigationInChildEnabled
                onReady={() => stores[workspace].dispatch(navigationRefAction(container))}
                onStateChange={(state) => onNavigationStateChange(workspace, state)}
              >
                <JpushProvider onFailure={(reason) => toast(reasonOf(reason), LONG)} showSign={showSign}>
                  <StackScreen
                    initialRouteName="HHome"
                    routes={routeTables[workspace]}
                    screenOptions={DEFAULT_SCREEN_OPTIONS}
                  />
                </JpushProvider>
              </NavigationContainer>
            </OverScreensHost>
          </GestureHandlerRootView>
        </ActionSheetProvider>
        <Toast />
      </StoreProvider>
    </WorkspaceContext>
  )
}

const styles = StyleSheet.create({ page: { flex: 1 } })
