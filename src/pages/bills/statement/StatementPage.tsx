import { useHeaderHeight } from '@react-navigation/elements'
import { LinearGradient } from 'expo-linear-gradient'
import type { ComponentType } from 'react'
import { Image, ScrollView, StyleSheet, View } from 'react-native'
import banner from '@/assets/img/bill/statement-banner.png'
import title from '@/assets/img/bill/statement-title.png'
import { SHORT, useToast } from '@/components/dialog/useToast'
import { Boundary } from '@/components/page/Boundary'
import { Empty } from '@/components/page/Empty'
import { LoadState } from '@/components/page/LoadState'
import { PageContainer } from '@/components/page/PageContainer'
import { RetryButton } from '@/components/page/RetryButton'
import { useLoad } from '@/hooks/useLoad'
import { useReturnCount } from '@/hooks/useReturnCount'
import { useUpdateEffect } from '@/hooks/useUpdateEffect'
import type { StatementFacts } from '@/services/endpoints/statements.records'
import type { Endpoint } from '@/services/endpoints/types'
import { Colors } from '@/theme'
import { InvoiceButton } from './InvoiceButton'
import { PeriodTag } from './PeriodTag'
import { StatementActions } from './StatementActions'
import { shortPeriod } from './writePeriod'

interface Props<Statement> {
  /** Of the statement; without one there is none to show. */
  id?: string | number
  source: Endpoint<Statement>
  writePeriod?: (statement: StatementFacts) => string
  /** Whether the user can see the invoice, save the statement and confirm it. */
  hasActions?: boolean
  /** What the statement tells, from top to bottom: no more than one of them may be lost. */
  cards: Readonly<Record<string, ComponentType<{ statement: Statement }>>>
}

/** A page that shows one settlement statement. */
export function StatementPage<Statement extends StatementFacts>({
  id,
  source,
  writePeriod = shortPeriod,
  hasActions = true,
  cards,
}: Props<Statement>) {
  const headerHeight = useHeaderHeight()
  const toast = useToast()
  const [request, load] = useLoad(source, id ? { id } : null, (reason) => toast(reason, SHORT))
  // Others confirm it, too: its turn may have come meanwhile.
  useUpdateEffect(() => void load(), [useReturnCount()])
  const { loading, error } = request
  const statement = request.data?.data

  return (
    <PageContainer title="" headerTransparent safeAreaShown safeAreaBgColor={Colors.white}>
      <LinearGradient colors={['#D7E7FF', Colors.bgLight]} style={styles.ground} />
      {id && statement ? (
        <>
          <ScrollView showsVerticalScrollIndicator={false} style={{ marginTop: headerHeight }}>
            <View style={styles.head}>
              <Image source={banner} fadeDuration={0} style={styles.banner} />
              <View style={styles.titleRow}>
                <Image source={title} aria-label="结算单" fadeDuration={0} />
                {hasActions && <InvoiceButton {...statement} />}
              </View>
              <PeriodTag text={`计算周期：${writePeriod(statement)}`} />
            </View>
            <View style={styles.cards}>
              {Object.entries(cards).map(([name, Card]) => (
                <Boundary
                  key={name}
                  subject={statement}
                  renderFailure={() => <RetryButton onPress={load} style={styles.lost} />}
                >
                  <Card statement={statement} />
                </Boundary>
              ))}
            </View>
          </ScrollView>
          {hasActions && <StatementActions id={id} statement={statement} reload={load} />}
        </>
      ) : id && !request.data ? (
        <LoadState request={{ loading, error }} onRetry={load} />
      ) : (
        <Empty style={styles.empty} />
      )}
    </PageContainer>
  )
}

const styles = StyleSheet.create({
  ground: { position: 'absolute', width: '100%', height: 260 },
  head: { minHeight: 104, paddingTop: 8, paddingHorizontal: 16 },
  banner: { position: 'absolute', top: 0, right: 8 },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  cards: { paddingHorizontal: 16 },
  lost: { alignSelf: 'center', marginVertical: 24 },
  empty: { flex: 1, justifyContent: 'center' },
})
