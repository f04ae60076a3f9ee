import { Logo } from '@/components/basic/Logo'
import { Section } from '@/components/basic/Section'
import { Triangle } from '@/components/basic/Triangle'
import { AdjustText } from '@/components/text/AdjustText'
import { Text } from '@/components/text/Text'
import { TextNumber } from '@/components/text/TextNumber'
import { TextNumberToast } from '@/components/text/TextNumberToast'
import { TextScale, type TextScaleProps } from '@/components/text/TextScale'
import { TextToast } from '@/components/text/TextToast'
import { Colors } from '@/theme'
import { boxes, Sample } from './Sample'

const scales: TextScaleProps['scale'][] = ['title', 'body', 'label']
const sizes: TextScaleProps['size'][] = ['large', 'medium', 'small']

export function Texts() {
  return (
    <>
      <Sample name="TextScale" style={boxes.white}>
        {scales.flatMap((scale) =>
          sizes.map((size) => (
            <TextScale key={`${scale} ${size}`} scale={scale} size={size}>
              {`${scale} ${size} 今日发电 1,024.5`}
            </TextScale>
          )),
        )}
      </Sample>
      <Sample name="TextNumber、TextNumberToast" style={[boxes.white, boxes.row]}>
        <Text style={{ fontSize: 20, color: Colors.blue }}>
          合计 <TextNumber>1024.5</TextNumber> 度
        </Text>
        <TextNumber style={{ fontSize: 28 }}>98.6%</TextNumber>
        <TextNumberToast style={{ fontSize: 28 }}>--</TextNumberToast>
      </Sample>
      <Sample name="TextToast" style={[boxes.white, boxes.row]}>
        <TextToast>12.5</TextToast>
        <TextToast>-- 度</TextToast>
        <TextToast openToast toastInfo="按昨日电价计算">
          说明
        </TextToast>
      </Sample>
      <Sample name="AdjustText" style={boxes.white}>
        <AdjustText style={{ width: 120 }}>短文字</AdjustText>
        <AdjustText style={{ width: 120 }}>一段放不下的较长文字</AdjustText>
      </Sample>
      <Sample name="Section、Logo、Triangle">
        <Section title="标题">一段说明文字</Section>
        <Logo tintColor={Colors.blue}>Tavio</Logo>
        <Triangle color={Colors.blue} height={6} />
      </Sample>
    </>
  )
}
