import { StyleSheet, View } from 'react-native'
import { CustomTooltip } from '@/components/dialog/CustomTooltip'
import { FootBar, FootButton } from '@/components/page/FootBar'
import { Text } from '@/components/text/Text'
import type { StatementFacts } from '@/services/endpoints/statements.records'
import { Colors, Dimension } from '@/theme'
import { useStatement } from './useStatement'

interface Props {
  id: string | number
  statement: StatementFacts
  reload: () => Promise<boolean>
}

const waiting: Partial<Record<number, string>> = { 5: '待运维确认', 10: '待资方确认', 20: '待用能方确认' }

/** The foot of a statement: to save it, and to confirm it where that is done here. */
export function StatementActions({ id, statement, reload }: Props) {
  const { confirming, confirm, saving, save } = useStatement(id, statement, reload)
  return (
    <FootBar>
      <FootButton loading={saving} onPress={save}>
        下载
      </FootButton>
      {statement.showApproval === true &&
        (statement.approvalEnabled === true ? (
          <FootButton type="primary" loading={confirming} onPress={confirm}>
            确认无误
          </FootButton>
        ) : (
          <View style={styles.waiting}>
            <View style={styles.reach}>
              <CustomTooltip
                renderNode={
                  <View style={styles.grey}>
                    <Text style={styles.label}>确认无误</Text>
                  </View>
                }
                title={waiting[statement.approvalStatus ?? 0] ?? '暂时无法确认，请稍后再试'}
              />
            </View>
          </View>
        ))}
    </FootBar>
  )
}

const styles = StyleSheet.create({
  waiting: { flex: 1 },
  // As large as the button beside it: what can be tapped reaches beyond what is seen.
  reach: { margin: -8 },
  grey: {
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Dimension.radiusBase,
    backgroundColor: Colors.txtHint,
  },
  label: { fontSize: 16, lineHeight: 22, color: Colors.txtWhite },
})
