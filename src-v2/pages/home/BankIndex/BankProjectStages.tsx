import { useNavigation } from '@react-navigation/native'
import { Image, type ImageSourcePropType, StyleSheet, TouchableOpacity, View } from 'react-native'
import building from '@/assets/img/bank/building.png'
import credit from '@/assets/img/bank/credit.png'
import grid from '@/assets/img/bank/grid.png'
import stop from '@/assets/img/bank/stop.png'
import { homeCardStyles } from '@/components/home/homeCardStyles'
import { Text } from '@/components/text/Text'
import { useConvert } from '@/hooks/useConvert'
import type { BankPeriodInfo } from '@/services/endpoints/bank.records'
import { Colors, FIGURE_FONT } from '@/theme'
import type { Figure } from '@/utils/convert'
import { Amount, count } from './Amount'

interface Stage {
  /** Names the list of its projects. */
  activeKey: string
  title: string
  total?: number
  picture: ImageSourcePropType
  /** Figures that belong together share a box. */
  boxes: { label: string; figure: Figure; color?: string }[][]
}

/** The bank's projects on their way from the application to the grid. Each stage leads to its projects. */
export function BankProjectStages({ toCredit, buildingCount, upGridCount, endCount }: BankPeriodInfo) {
  const navigation = useNavigation()
  const { cnyConvert } = useConvert()
  const stages: Stage[] = [
    {
      activeKey: 'pendingCredit',
      title: '待授信',
      total: toCredit?.totalNum,
      picture: credit,
      boxes: [
        [
          { label: '待处理', figure: count(toCredit?.todoNum), color: '#FFAD00' },
          { label: '审核中', figure: count(toCredit?.crediting) },
          { label: '审核通过', figure: count(toCredit?.passedNum), color: Colors.normalStatus },
        ],
      ],
    },
    {
      activeKey: 'building',
      title: '建设',
      total: buildingCount?.totalNum,
      picture: building,
      boxes: [[{ label: '建设中', figure: count(buildingCount?.buildingNum) }]],
    },
    {
      activeKey: 'grid',
      title: '并网',
      total: upGridCount?.totalNum,
      picture: grid,
      boxes: [
        [{ label: '并网数', figure: count(upGridCount?.upGridNum) }],
        [{ label: '上月发电收益', figure: cnyConvert(upGridCount?.lastMontGenerateProfit, 1) }],
      ],
    },
    {
      activeKey: 'termination',
      title: '终止',
      total: endCount?.totalNum,
      picture: stop,
      boxes: [[{ label: '已拒绝', figure: count(endCount?.rejectNum), color: Colors.abnormalStatus }]],
    },
  ]

  return (
    <View style={[homeCardStyles.card, styles.card]}>
      {stages.map(({ activeKey, title, total, picture, boxes }, index) => (
        <TouchableOpacity
          key={activeKey}
          role="link"
          aria-label={`${title} ${count(total)[0]}`}
          onPress={() => navigation.navigate('BankProjectList', { activeKey })}
          style={styles.stage}
        >
          <View style={styles.rail}>
            <Image source={picture} style={styles.picture} />
            {index < stages.length - 1 && <View style={styles.way} />}
          </View>
          <View style={styles.content}>
            <View style={styles.heading}>
              <Text style={styles.title}>{title}</Text>
              <Text style={styles.total}>{count(total)[0]}</Text>
            </View>
            <View style={styles.boxes}>
              {boxes.map((figures) => (
                <View key={figures[0]?.label} style={styles.box}>
                  {figures.map(({ label, figure, color }) => (
                    <View key={label} style={styles.figure}>
                      <Amount figure={figure} color={color} />
                      <Text style={styles.label}>{label}</Text>
                    </View>
                  ))}
                </View>
              ))}
            </View>
          </View>
        </TouchableOpacity>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  card: { paddingBottom: 0 },
  stage: { flexDirection: 'row' },
  rail: { width: 32, alignItems: 'center' },
  picture: { width: 32, height: 32 },
  way: { flex: 1, width: 2, marginVertical: 4, borderRadius: 1, backgroundColor: Colors.opacityBlue },
  content: { flex: 1, marginLeft: 12, paddingBottom: 20 },
  heading: { flexDirection: 'row', alignItems: 'center', height: 32 },
  title: { fontSize: 15, lineHeight: 21, fontWeight: 'bold', color: Colors.txtDark },
  total: { marginLeft: 8, fontFamily: FIGURE_FONT, fontSize: 18, color: Colors.blue },
  boxes: { flexDirection: 'row', gap: 8, marginTop: 6 },
  box: { flex: 1, flexDirection: 'row', paddingVertical: 10, borderRadius: 8, backgroundColor: Colors.bgLight },
  figure: { flex: 1, alignItems: 'center', gap: 2 },
  label: { fontSize: 12, lineHeight: 17, color: Colors.txtDesc },
})
