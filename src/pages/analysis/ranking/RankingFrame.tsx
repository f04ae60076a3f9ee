import { useNavigation } from '@react-navigation/native'
import type { ReactNode } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import backArrow from '@/assets/img/components/icon-white-back.png'
import banner from '@/assets/img/score-rank/banner.png'
import { DropdownGround } from '@/components/form/DropdownSelect'
import { HEADER_EDGE, HeaderLeft } from '@/components/page/HeaderLeft'
import { PageContainer } from '@/components/page/PageContainer'
import { Text } from '@/components/text/Text'
import { Colors, Dimension } from '@/theme'

interface Props {
  /** Of the ranking, from 0 to 11. */
  month: number
  /** At the top right. */
  choice?: ReactNode
  /** Of the sheet's upper corners. */
  radius?: number
  children: ReactNode
}

/** A ranking on a white sheet before its banner. */
export function RankingFrame({ month, choice, radius = 12, children }: Props) {
  const { top } = useSafeAreaInsets()
  const canGoBack = useNavigation().canGoBack()
  return (
    <PageContainer headerShown={false} backgroundColor={Colors.white}>
      <DropdownGround style={styles.page}>
        <Image source={banner} fadeDuration={0} style={styles.banner} />
        <MonthCard month={month} />
        <View style={[styles.sheet, { borderTopLeftRadius: radius, borderTopRightRadius: radius }]}>{children}</View>
        <View style={[styles.head, { top }]}>
          <HeaderLeft canGoBack={canGoBack} backImg={backArrow} />
          <View style={styles.choice}>{choice}</View>
        </View>
      </DropdownGround>
    </PageContainer>
  )
}

const MonthCard = ({ month }: { month: number }) => (
  <Text role="heading" style={styles.month}>{`${month + 1}月排行榜`}</Text>
)

/** For tabs at the top of the sheet. */
export const tabRow = { height: 60, justifyContent: 'space-around', alignItems: 'center' } as const

const { deviceW } = Dimension

const styles = StyleSheet.create({
  page: { flex: 1 },
  banner: { position: 'absolute', top: 0, width: '100%', height: deviceW / 1.45 },
  month: {
    position: 'absolute',
    top: deviceW * 0.28,
    left: deviceW * 0.06,
    fontSize: 25,
    lineHeight: 30,
    fontWeight: 'bold',
    color: Colors.white,
  },
  sheet: { flex: 1, marginTop: deviceW / 2.05, backgroundColor: Colors.white, overflow: 'hidden' },
  head: {
    position: 'absolute',
    left: HEADER_EDGE,
    right: HEADER_EDGE,
    flexDirection: 'row',
    alignItems: 'center',
    height: 44,
    pointerEvents: 'box-none',
  },
  choice: { marginLeft: 'auto' },
})
