import dayjs from 'dayjs'
import { memo, type ReactElement, useEffect, useState } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { ListTabs } from '@/components/basic/ListTabs'
import { InverterControlButton } from '@/components/control/InverterControlButton'
import { StationMonthPicker } from '@/components/form/StationMonthPicker'
import { CardBoundary } from '@/components/home/CardBoundary'
import { SurveyInviteModal } from '@/components/home/SurveyInviteModal'
import { LoadFrame } from '@/components/page/LoadFrame'
import { LoadingIcon } from '@/components/page/LoadingIcon'
import { MyRefreshControl } from '@/components/pull-refresh/MyRefreshControl'
import { configAssets } from '@/config/brand'
import { useEvent } from '@/hooks/useEvent'
import { useIsInFront } from '@/hooks/useInFront'
import { RefreshContext } from '@/hooks/useLoad'
import { useOnReturnToApp } from '@/hooks/useOnReturnToApp'
import { usePull } from '@/hooks/usePull'
import { useRenewal } from '@/hooks/useRenewal'
import { useStationPermission } from '@/hooks/useStationPermission'
import { useTrackTab } from '@/hooks/useTrackTab'
import type { TabName } from '@/services/tracking/pages'
import { Dimension, scaleFont } from '@/theme'
import { events } from '@/utils/events'
import { ClearHeaderPage } from './ClearHeaderPage'
import { StationHeader } from './StationHeader'
import type { StationTab, StationTabKey, StationTabProps } from './tabs'
import type { StationLoad } from './useStation'
import { useStationTab } from './useStationTab'

interface Props extends StationLoad {
  stationId: string
  tabs: readonly StationTab[]
  /** At the right end of the header, once for each ground. */
  headerRight?: { onPicture: ReactElement; onWhite: ReactElement }
  /** Lies on the picture behind the header. */
  overPicture?: ReactElement
}

/** Names of the tabs for the tracking server; all others count as the project's. */
const tracked: { [Key in StationTabKey]?: TabName } = {
  profit: 'StationDetail-Tab-Profit',
  run: 'StationDetail-Tab-Run',
}

const OUTDATED = Promise.resolve(false)

/** The page of a station: its head, and below one tab at a time. */
export function StationPage({ stationId, station, request, picture, load, tabs, headerRight, overPicture }: Props) {
  const mayShow = useStationPermission()
  const permitted = station ? tabs.filter(({ permissionId }) => !permissionId || mayShow(permissionId)) : []
  const [open, choose] = useStationTab(permitted)
  const [month, setMonth] = useState(() => dayjs().subtract(1, 'month').toDate())
  const [renewal, renew] = useRenewal()
  useTrackTab((open?.key && tracked[open.key]) ?? 'StationDetail-Tab-Project')

  const pull = usePull(() => renew(load))
  const reload = useEvent(() => void renew(load))
  const isInFront = useIsInFront()
  // Under another screen it waits for the user's return to the page.
  const keepUpToDate = useEvent(() => (isInFront() ? reload() : renewal.hear(OUTDATED)))
  useEffect(() => events.on('updateStationDetail', keepUpToDate), [keepUpToDate])
  useOnReturnToApp(keepUpToDate)

  const Content = tabs.find(({ key }) => key === open?.key)?.Content
  return (
    <ClearHeaderPage headerRight={headerRight} refreshControl={<MyRefreshControl isFullScreenPullRefresh {...pull} />}>
      <Image source={configAssets.stationDetailHeaderBg} fadeDuration={0} style={styles.background} />
      {overPicture}
      <LoadFrame request={request} onRetry={reload} style={styles.header}>
        <StationHeader stationId={stationId} station={station} picture={picture} />
      </LoadFrame>
      <View style={styles.tabRow}>
        <ListTabs
          tabs={permitted}
          activeKey={open?.key}
          onPress={({ key }) => choose(key)}
          style={styles.tabs}
          tabStyle={styles.tab}
        />
        {open?.key === 'efficiency' && (
          <StationMonthPicker value={month.toISOString()} onChange={(_label, chosen) => setMonth(chosen)} />
        )}
        {station && mayShow('InverterControllerStation') && (
          <InverterControlButton isStation stationInfo={{ alias: station.name, stationId }} />
        )}
      </View>
      {!station && request.loading && <LoadingIcon type="lottie" size="large" theme="tint" style={styles.loading} />}
      {station && Content && (
        <CardBoundary key={`${open?.key} ${open?.turn}`}>
          <RefreshContext value={renewal}>
            <TabContent Content={Content} station={station} systemId={open?.systemId} month={month} />
          </RefreshContext>
        </CardBoundary>
      )}
      <SurveyInviteModal />
    </ClearHeaderPage>
  )
}

/** Its charts rest while something changes around it. */
const TabContent = memo(({ Content, ...props }: StationTabProps & Pick<StationTab, 'Content'>) => (
  <Content {...props} />
))

const pictureHeight = (Dimension.deviceW * 240) / 375

const styles = StyleSheet.create({
  background: {
    position: 'absolute',
    // On an unfolded phone it is higher than what stands on it: its lower end, which fades, stays behind the tabs.
    top: scaleFont(240) - pictureHeight,
    width: '100%',
    height: pictureHeight,
  },
  header: { marginTop: 104 },
  tabRow: { minHeight: 46, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16 },
  tabs: { flex: 1, justifyContent: 'flex-start', gap: 24 },
  tab: { paddingTop: 6 },
  loading: { marginTop: 80, alignSelf: 'center' },
})
