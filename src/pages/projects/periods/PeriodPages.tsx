import { useHeaderHeight } from '@react-navigation/elements'
import { type ComponentProps, type ComponentType, useMemo } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { Tabs } from '@/components/basic/Tabs'
import { PageContainer } from '@/components/page/PageContainer'
import { configAssets } from '@/config/brand'
import type { PeriodCode } from '@/services/endpoints/projects.records'
import { Colors, Dimension } from '@/theme'
import { ProjectPeriod } from '@/utils/codes/project'

/** What the screens take that show a project period by period. */
export interface PeriodPagesParams {
  stationId: string
  /** Shown first. */
  period?: PeriodCode
}

interface Props
  extends PeriodPagesParams,
    Pick<ComponentProps<typeof PageContainer>, 'title' | 'headerRight' | 'onBack'> {
  Page: ComponentType
  /** What the page of a period takes, and what page views tell of it. */
  paramsOf: (stationId: string, periodId: number) => object
  onChange?: (period: PeriodCode) => void
}

/** The construction project of a station: a tab for each of its periods, under the brand's picture. */
export function PeriodPages({ stationId, period, Page, paramsOf, onChange, ...header }: Props) {
  const tabs = useMemo(
    () =>
      ProjectPeriod.map(({ key, id, label }) => ({
        key,
        label,
        url: key,
        component: Page,
        params: paramsOf(stationId, id),
      })),
    [stationId, Page, paramsOf],
  )
  return (
    <PageContainer
      {...header}
      headerTransparent
      headerTitleAlign="left"
      returnTitleStyle="light"
      barStyle="light-content"
      backgroundColor={Colors.bgLight}
      safeAreaShown
    >
      <Image source={configAssets.headerImg} fadeDuration={0} style={styles.background} />
      <View style={[styles.tabs, { marginTop: useHeaderHeight() }]}>
        <Tabs
          tabs={tabs}
          activeKey={period}
          onPress={({ key }) => onChange?.(key as PeriodCode)}
          contentStyle={styles.content}
        />
      </View>
    </PageContainer>
  )
}

const styles = StyleSheet.create({
  background: { position: 'absolute', top: 0, width: '100%', height: (Dimension.deviceW * 296) / 375 },
  tabs: { flex: 1 },
  content: { paddingTop: 8 },
})
