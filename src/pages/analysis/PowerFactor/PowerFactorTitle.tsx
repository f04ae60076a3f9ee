import { Image, StyleSheet, View } from 'react-native'
import question from '@/assets/img/common/question.png'
import formula from '@/assets/img/power-factor/formula.png'
import { HelpTipModal } from '@/components/dialog/HelpTipModal'
import { HeaderTitle } from '@/components/page/HeaderTitle'
import { headerTitleStyle } from '@/components/page/header/titleStyle'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme'

const TITLE = '功率因数'

/** The title of the page, which explains itself. */
export const PowerFactorTitle = () => (
  <HeaderTitle
    headerTitleStyle={headerTitleStyle}
    help={
      <HelpTipModal title="电网考核功率因数" content={<Explanation />}>
        <Image source={question} fadeDuration={0} style={styles.question} />
      </HelpTipModal>
    }
  >
    {TITLE}
  </HeaderTitle>
)

const Explanation = () => (
  <View style={styles.explanation}>
    <Image source={formula} fadeDuration={0} style={styles.formula} />
    <Text style={styles.text}>P-关口表正向有功电量(下行)；</Text>
    <Text style={styles.text}>Q-关口表正向无功电量 (下行)和反向无功电量 (上行) 的绝对值之和</Text>
    <Text style={styles.text}>功率因数低于电网考核值时，用能企业会有力调电费风险</Text>
  </View>
)

const styles = StyleSheet.create({
  question: { width: 14, height: 14, marginLeft: 4 },
  explanation: { alignSelf: 'stretch', gap: 8 },
  formula: { alignSelf: 'center', width: 170, height: 50, marginBottom: 8 },
  text: { fontSize: 14, lineHeight: 20, color: Colors.txtLight },
})
