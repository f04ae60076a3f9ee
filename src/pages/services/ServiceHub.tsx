import { useMemo } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { useStore } from 'react-redux'
import { ListTabs } from '@/components/basic/ListTabs'
import { ScrollableListTabs } from '@/components/basic/ScrollableListTabs'
import { LONG, useToast } from '@/components/dialog/useToast'
import { LoadState } from '@/components/page/LoadState'
import { PageContainer } from '@/components/page/PageContainer'
import { useClientLayout } from '@/hooks/useClientLayout'
import { useLoad } from '@/hooks/useLoad'
import { useApi } from '@/services/useApi'
import type { StoreState } from '@/store/stores'
import { Colors, Dimension } from '@/theme'
import type { PerWorkspace } from '@/workspace/types'
import { useWorkspace } from '@/workspace/useWorkspace'
import { hubs } from './hubs'
import { ServiceSection } from './ServiceSection'
import { sectionsOf } from './sections'
import { useSectionTabs } from './useSectionTabs'
import { useServiceAction } from './useServiceAction'

/** `isTab`: the page is a tab of the app, without a way back in its header. `above`: room over the first section. */
const frames = {
  '3.0': {
    isTab: false,
    above: 10,
    SectionTabs: ScrollableListTabs,
    look: { style: { paddingTop: 4 }, validTabStyle: { paddingLeft: 16 }, tabTextStyle: { fontSize: 16 } },
  },
  '2.0': {
    isTab: true,
    above: 0,
    SectionTabs: ListTabs,
    look: { style: { paddingTop: 4, paddingHorizontal: 16 } },
  },
} satisfies PerWorkspace<unknown>

/** Everything that the user may open, by subject. */
export default function ServiceHub() {
  const { id: workspace } = useWorkspace()
  const hub = hubs[workspace]
  const { isTab, above, SectionTabs, look } = frames[workspace]
  const store = useStore<StoreState>()
  const toast = useToast()
  const [{ data: identity, loading, error }, load] = useLoad(useApi().tabHome.identityInfo, {}, (reason) =>
    toast(reason, LONG),
  )
  // Made once, of the permissions that count when the answer comes.
  const sections = useMemo(
    () => (identity ? sectionsOf(hub, store.getState().permission, identity.data?.tenantIdentityList) : []),
    [identity, hub, store],
  )
  const [{ height: visibleHeight }, measure] = useClientLayout()
  const { list, activeKey, goTo, follow } = useSectionTabs(sections)
  const act = useServiceAction()

  // So that the last section, too, can be scrolled to the top.
  const below = Math.max(0, visibleHeight - (sections.at(-1)?.height ?? 0))

  return (
    <PageContainer
      title={hub.title}
      headerShown
      isNeedBackNavOffset={isTab}
      barStyle="dark-content"
      backgroundColor={Colors.white}
    >
      {sections.length > 0 && <SectionTabs {...look} tabs={sections} activeKey={activeKey} onPress={goTo} />}
      <ScrollView
        ref={list}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={follow}
        onLayout={measure}
        style={styles.list}
        contentContainerStyle={{ paddingTop: above, paddingBottom: below }}
      >
        {sections.map((section) => (
          <ServiceSection key={section.key} section={section} onPress={act} />
        ))}
      </ScrollView>
      {!identity && (loading || error) ? <LoadState failed={!loading} onRetry={load} style={styles.place} /> : null}
    </PageContainer>
  )
}

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: Colors.bgLight },
  place: { position: 'absolute', width: Dimension.deviceW, height: Dimension.deviceH - 200 },
})
