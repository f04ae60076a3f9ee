import type { ComponentProps } from 'react'
import { StyleSheet } from 'react-native'
import { Tabs } from '@/components/basic/Tabs'
import { Colors } from '@/theme/index'

const gradient = ['#4D51D5', '#C84773'] as const

/** Revenue and energy, dark on white. */
export const AnalysisTabs = (props: ComponentProps<typeof Tabs>) => (
  <Tabs
    tabItemBackground={Colors.white}
    activeKeyColor={Colors.txtDark}
    textColor={Colors.txtDesc}
    borderBottomGradientColor={gradient}
    borderBottomWrapperStyle={styles.underline}
    {...props}
  />
)

const styles = StyleSheet.create({ underline: { width: 40 } })
