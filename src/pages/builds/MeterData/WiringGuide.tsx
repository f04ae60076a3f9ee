import { Image, StyleSheet, TouchableOpacity, View } from 'react-native'
import mounting from '@/assets/img/meter-configure/meter-example.png'
import { Text } from '@/components/text/Text'
import { useNavigate } from '@/hooks/useNavigate'
import { Colors } from '@/theme'
import { PhaseDiagram } from './PhaseDiagram'
import { EXAMPLE_DATA, type PhasorData } from './phasors'

const [inPhase, lagging, exchanged, reversed] = EXAMPLE_DATA

/** What the phasors of a meter tell about its wiring, and how to put that right. */
export function WiringGuide() {
  const navigate = useNavigate()
  return (
    <>
      <View style={styles.diagrams}>
        <Example caption="图一" data={inPhase} />
        <Example caption="图二" data={lagging} />
      </View>
      <Text style={styles.caption}>正确案例样式</Text>
      <View style={styles.diagrams}>
        <Example caption="图三" data={exchanged} />
        <Example caption="图四" data={reversed} />
      </View>
      <Text style={styles.caption}>错误案例样式（示例）</Text>

      <Text style={styles.advice}>
        如遇<Text style={styles.wrong}>图三</Text>该情况，请现场修改电流电压相序，并继续观察数据
      </Text>
      <Text style={styles.heading}>相序对应原则：</Text>
      <Text style={styles.text}>1）位于A相的开口小CT电流引出线的白色插口接入表计I11口，黑色插口接入表计I12口；</Text>
      <Text style={styles.text}>2）位于B相的开口小CT电流引出线的白色插口接入表计I21口，黑色插口接入表计I22口；</Text>
      <Text style={styles.text}>3）位于C相的开口小CT电流引出线的白色插口接入表计I31口，黑色插口接入表计I32口；</Text>

      <Text style={styles.advice}>
        如遇<Text style={styles.wrong}>图四</Text>该情况，请现场修改电表自带CT安装方向，并继续观察数据
      </Text>
      <Text style={styles.heading}>电表自带CT正确安装方式：</Text>
      <Text style={styles.text}>
        电流互感器一次侧电流方向为P1流向P2时，二次侧的感应电流方向则为从S1到S2，智能能效采集终端实际安装时需注意电流接入的方向。以PMC350智能能效采集终端为例,其自带5A/2mA的开口式小CT，假定母线CT安装方向正确，即一次侧电流方向正确，则安装小CT时需将其卡在母线CT二次侧出线电缆上，即S1口的二次出线电缆上，且小CT器身上的箭头方向需与电流方向一致（正确安装示意图见下方）
      </Text>
      <TouchableOpacity
        role="button"
        aria-label="正确安装示意图"
        style={styles.thumbnail}
        onPress={() => navigate('ImagePreviewPage', { current: 0, images: [mounting] })}
      >
        <Image source={mounting} fadeDuration={0} style={styles.thumbnail} />
      </TouchableOpacity>
    </>
  )
}

const Example = ({ caption, data }: { caption: string; data: PhasorData }) => (
  <View style={styles.example}>
    <PhaseDiagram data={data} style={styles.diagram} />
    <Text style={styles.text}>{caption}</Text>
  </View>
)

const text = { fontSize: 14, lineHeight: 22, color: Colors.txtLight } as const
const styles = StyleSheet.create({
  diagrams: { flexDirection: 'row' },
  example: { flex: 1, alignItems: 'center', paddingHorizontal: 10 },
  diagram: { width: '100%', aspectRatio: 1 },
  caption: { ...text, marginTop: 4, marginBottom: 16, textAlign: 'center', color: Colors.txtDark },
  advice: { ...text, marginTop: 12, fontWeight: 'bold', color: Colors.txtDark },
  wrong: { color: '#FF1717' },
  heading: { ...text, marginTop: 8, fontWeight: 'bold', color: Colors.txtDark },
  text,
  thumbnail: { width: 60, height: 60, marginTop: 8, borderRadius: 4 },
})
