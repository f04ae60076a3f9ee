/*
 * Switches between the two kinds of return, profit and generation, and shows the chosen one by
 * month. The active key selects an entry of subjects, and that entry alone tells the views below
 * what to load and how to write it.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { ListTabs } from '@/components/basic/ListTabs'
import { PageContainer } from '@/components/page/PageContainer'
import { useTrackTab } from '@/hooks/useTrackTab'
import { Colors } from '@/theme'
import { MonthReturns } from './MonthReturns'
import { type SubjectKey, subjects } from './subjects'

/**
 * Fixes the order of the tabs, while the labels come from subjects.
 */
const tabs = (['profit', 'generation'] as const).map((key) => ({ key, label: subjects[key].label }))

/** What the user's stations earned and generated in a month. */
export default function InvestmentReturn() {
  const [tab, setTab] = useState<SubjectKey>('profit')
  const subject = subjects[tab]
  useTrackTab(subject.tabName)
  // The key makes each tab a fresh MonthReturns, so its month goes back to the current one and no
  // stations of the other subject linger.
  return (
    <PageContainer title="投资回报" barStyle="dark-content">
      <ListTabs tabs={tabs} activeKey={tab} onPress={({ key }) => setTab(key)} style={styles.tabs} />
      <MonthReturns key={tab} subject={subject} />
    </PageContainer>
  )
}

const styles = StyleSheet.create({
  tabs: { justifyContent: 'space-around', paddingTop: 12, backgroundColor: Colors.white },
})
