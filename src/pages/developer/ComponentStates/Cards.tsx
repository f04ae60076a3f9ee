import cloudy from '@/assets/img/weather/cloudy.png'
import { Card } from '@/components/Card'
import { CardSplit } from '@/components/CardSplit'
import { Empty } from '@/components/Empty'
import { Image } from '@/components/Image'
import { LoadingIcon } from '@/components/LoadingIcon'
import { Text } from '@/components/Text'
import { SHORT, useToast } from '@/components/useToast'
import { boxes, Sample } from './Sample'

const picture = { width: 60, height: 60 }

export function Cards() {
  const toast = useToast()
  return (
    <>
      <Sample name="Card">
        <Card
          title="发电收益"
          titleMask
          titleDesc="更新于 -- "
          options={[<Text key="more">更多</Text>]}
          onPress={() => toast('打开卡片', SHORT)}
        >
          <Text>今日收益 1,024.5 元</Text>
          <CardSplit leftColor="#F6F7F9" rightColor="#F6F7F9" />
          <Text>累计收益 98.6 万元</Text>
        </Card>
        <Card title={<Text>自带标题元素</Text>} bangsRender={() => <Text style={boxes.white}>卡片上方</Text>} />
        <Card noTitle>
          <Text>没有标题的卡片</Text>
        </Card>
      </Sample>
      <Sample name="Empty" style={{ height: 260 }}>
        <Empty />
      </Sample>
      <Sample name="Empty：长文字与空文字" style={{ height: 520 }}>
        <Empty desc="文案最多不超过两行，距离两侧距离为60" textStyle={{ color: '#0A75EE' }} />
        <Empty desc="" imgStyle={{ width: 80 }} />
      </Sample>
      <Sample name="Image" style={boxes.row}>
        <Image source={cloudy} style={picture} />
        <Image source={{ uri: 'data:,' }} defaultSource={cloudy} style={picture} />
      </Sample>
      <Sample name="LoadingIcon" style={boxes.row}>
        <LoadingIcon type="lottie" size="small" />
        <LoadingIcon type="lottie" theme="tint" />
        <LoadingIcon type="lottie" size="large" theme="tint" />
      </Sample>
    </>
  )
}
