import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { Form } from '@/components/form/Form'
import { FootBar, FootButton } from '@/components/page/FootBar'
import { Text, TextInput } from '@/components/text/Text'
import type { AprStation } from '@/services/endpoints/assets.records'
import { Colors } from '@/theme'
import { getMoment } from '@/utils/dates'
import { type AprFormValues, shownAmount, typedAmount, writeProfit } from './amounts'

interface Props {
  station: AprStation
  form: AprFormValues
  change: (change: AprFormValues) => void
  sending: boolean
  onConfirm: () => void
}

const costs = [
  { field: 'constructionAmt', label: '总成本', name: '建站成本' },
  { field: 'loanInterestAmt', name: '贷款利息' },
  { field: 'operationAmt', name: '运维成本' },
] as const

/** The costs of a station, beside what is known of it. */
export const AprForm = ({ station: { productTime, totalProfitAmt }, form, change, sending, onConfirm }: Props) => (
  <Form>
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.rows}>
      <Row label="投产日期">
        {productTime ? (
          <Text style={styles.text}>{getMoment(productTime, 'YYYY-MM-DD')}</Text>
        ) : (
          <Text style={[styles.text, styles.hint]}>项目尚未投产</Text>
        )}
      </Row>
      <Row label="总收益">
        <Text style={styles.text}>{writeProfit(totalProfitAmt)}</Text>
      </Row>
      {costs.map(({ field, name, ...row }) => (
        <Row key={field} {...row}>
          <TextInput
            value={shownAmount(form[field])}
            onChangeText={(text) => change({ [field]: typedAmount(text) })}
            placeholder={`请输入${name}`}
            placeholderTextColor={Colors.txtHint}
            aria-label={name}
            keyboardType="numeric"
            returnKeyType="done"
            style={[styles.text, styles.input]}
          />
          {shownAmount(form[field]) !== '' && <Text style={[styles.text, styles.hint]}>{name}</Text>}
          <Text style={styles.text}>万元</Text>
        </Row>
      ))}
    </ScrollView>
    <FootBar>
      <FootButton type="primary" loading={sending} onPress={onConfirm}>
        开始计算
      </FootButton>
    </FootBar>
  </Form>
)

/** Only the required row of the costs has a label: it stands for all three. */
const Row = ({ label, children }: { label?: string; children: ReactNode }) => (
  <View style={styles.row}>
    <Text style={styles.label}>
      {label}
      {label === '总成本' && <Text style={styles.required}> *</Text>}
    </Text>
    <View style={styles.box}>{children}</View>
  </View>
)

const styles = StyleSheet.create({
  rows: { gap: 20, paddingHorizontal: 16, paddingBottom: 16 },
  row: { flexDirection: 'row', alignItems: 'center', height: 40 },
  label: { minWidth: 70, fontSize: 14, lineHeight: 20, color: Colors.txtDark },
  required: { color: Colors.red },
  box: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: '100%',
    paddingHorizontal: 12,
    borderRadius: 4,
    backgroundColor: Colors.bgLight,
  },
  text: { fontSize: 14, lineHeight: 20, color: Colors.txtDark },
  hint: { color: Colors.txtHint },
  input: { flex: 1, minWidth: 0, height: '100%' },
})
