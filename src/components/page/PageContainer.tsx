import { useNavigation } from '@react-navigation/native'
import { useLayoutEffect } from 'react'
import { type StatusBarStyle, StyleSheet, View, type ViewProps } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { useColorScheme } from '@/platform/colorScheme'
import { Colors } from '@/theme/index'
import { useWorkspace } from '@/workspace/useWorkspace'
import { Boundary } from './Boundary'
import { type HeaderProps, headerOptions } from './header/headerOptions'
import { ClearOfLowerEdge } from './lowerEdge'
import { PageFailure } from './PageFailure'
import { PageStatusBar } from './PageStatusBar'

interface Props extends HeaderProps, Omit<ViewProps, 'style'> {
  /** `null` leaves the status bar to the pages inside. */
  barStyle?: StatusBarStyle | null
  backgroundColor?: string
  /** Keeps the page clear of the lower edge's safe area. Lists and `MyScrollView` mind it themselves. */
  safeAreaShown?: boolean
  safeAreaBgColor?: string
}

/** The frame of a page: its header, status bar, background and lower edge. */
export function PageContainer({
  headerShown,
  title,
  headerTitleAlign = 'center',
  headerBackground,
  headerTransparent,
  returnTitleStyle,
  headerRight,
  header,
  headerStyle,
  onBack,
  customTitle,
  isNeedBackNavOffset,
  handlePress,
  maxTitleLength,
  barStyle = headerShown === false ? 'light-content' : 'dark-content',
  backgroundColor,
  safeAreaShown,
  safeAreaBgColor,
  children,
  ...props
}: Props) {
  const navigation = useNavigation()
  const { pageTitle } = useWorkspace().look
  const schemeBackground = useColorScheme() === 'dark' ? Colors.darker : Colors.bgLight
  const background = backgroundColor ?? schemeBackground

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new element or handler for the title alone does not set the header anew
  useLayoutEffect(() => {
    navigation.setOptions(
      headerOptions({
        headerShown,
        title,
        headerTitleAlign,
        headerBackground,
        headerTransparent,
        returnTitleStyle,
        headerRight,
        header,
        headerStyle,
        onBack,
        customTitle,
        isNeedBackNavOffset,
        ...(pageTitle.pressable && { handlePress, maxTitleLength }),
      }),
    )
  }, [
    navigation,
    headerShown,
    title,
    headerTitleAlign,
    headerBackground,
    headerTransparent,
    returnTitleStyle,
    headerRight,
    header,
    headerStyle,
    onBack,
  ])

  const page = (
    <View {...props} style={[styles.page, { backgroundColor: background }]}>
      {barStyle && <PageStatusBar barStyle={barStyle} />}
      {/* Whatever happens inside, the header keeps its way back. */}
      <Boundary renderFailure={(retry) => <PageFailure dark={barStyle === 'light-content'} onRetry={retry} />}>
        {children}
      </Boundary>
    </View>
  )
  if (!safeAreaShown) return page
  return (
    <SafeAreaView edges={['bottom']} style={[styles.page, { backgroundColor: safeAreaBgColor ?? background }]}>
      <ClearOfLowerEdge value={true}>{page}</ClearOfLowerEdge>
    </SafeAreaView>
  )
}

const styles = StyleSheet.create({ page: { flex: 1 } })
