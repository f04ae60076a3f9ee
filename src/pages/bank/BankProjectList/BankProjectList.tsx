import { Image, StyleSheet, useWindowDimensions, View } from 'react-native'
import { useSelector } from 'react-redux'
import { Tabs, type TabsItem } from '@/components/basic/Tabs'
import { BACK_BUTTON_WIDTH, HEADER_EDGE } from '@/components/page/HeaderLeft'
import { PageContainer } from '@/components/page/PageContainer'
import { Text } from '@/components/text/Text'
import { useParams } from '@/hooks/useParams'
import type { StoreState } from '@/store/stores'
import { Colors, Dimension } from '@/theme'
import { BuildList } from './BuildList'
import { CreditList } from './CreditList'
import { GridList } from './GridList'
import { TerminationList } from './TerminationList'

export interface BankProjectListParams {
  /** Of the stage that is shown. */
  activeKey?: string
}

const tabs: readonly TabsItem[] = [
  { key: 'pendingCredit', url: 'pendingCredit', label: '待授信', component: CreditList },
  { key: 'building', url: 'building', label: '建设', component: BuildList },
  { key: 'grid', url: 'grid', label: '并网', component: GridList },
  { key: 'termination', url: 'termination', label: '终止', component: TerminationList },
]

/** The projects that a bank finances, stage by stage. */
export default function BankProjectList() {
  const { activeKey } = useParams<'BankProjectList'>()
  return (
    <PageContainer customTitle={<BankName />} backgroundColor={Colors.bgLight}>
      <Tabs
        tabs={tabs}
        activeKey={activeKey}
        textColor={Colors.txtLight}
        activeKeyColor={Colors.blue}
        borderBottomStyle={Colors.blue}
        style={styles.tabs}
        contentStyle={styles.content}
      />
    </PageContainer>
  )
}

function BankName() {
  const { logoUrl, name } = useSelector((state: StoreState) => state.bankInfo)
  const { width } = useWindowDimensions()
  return (
    // As much room at its right as the back button takes at its left.
    <View style={[styles.bank, { width: width - 2 * (HEADER_EDGE + BACK_BUTTON_WIDTH) }]}>
      {logoUrl ? <Image source={{ uri: logoUrl }} style={styles.logo} /> : null}
      <Text role="heading" numberOfLines={1} style={styles.name}>
        {name}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  bank: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  logo: { width: 27, height: 26, marginRight: 8 },
  name: { flexShrink: 1, fontSize: Dimension.fontLarge, color: Colors.txtDark },
  tabs: { backgroundColor: Colors.white },
  content: { padding: 0, borderRadius: 0 },
})
