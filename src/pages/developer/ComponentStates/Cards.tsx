import { useState } from 'react'
import cloudy from '@/assets/img/weather/cloudy.png'
import { Card } from '@/components/basic/Card'
import { CardSplit } from '@/components/basic/CardSplit'
import { Collapse } from '@/components/basic/Collapse'
import { CollapsePanel } from '@/components/basic/CollapsePanel'
import { SHORT, useToast } from '@/components/dialog/useToast'
import { Image } from '@/components/media/Image'
import { Empty } from '@/components/page/Empty'
import { LoadingIcon } from '@/components/page/LoadingIcon'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme'
import { boxes, Sample } from './Sample'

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
          <CardSplit leftColor={Colors.bgLight} rightColor={Colors.bgLight} />
          <Text>累计收益 98.6 万元</Text>
        </Card>
        <Card title={<Text>自带标题元素</Text>} bangsRender={() => <Text style={boxes.white}>卡片上方</Text>} />
        <Card noTitle>
          <Text>没有标题的卡片</Text>
        </Card>
      </Sample>
      <Panels />
      <Sample name="Empty" style={{ height: 400 }}>
        <Empty />
        <Empty desc="" imgStyle={{ width: 80 }} />
      </Sample>
      <Sample name="Image、LoadingIcon" style={boxes.row}>
        <Image source={{ uri: 'data:,' }} defaultSource={cloudy} style={{ width: 60, height: 60 }} />
        <LoadingIcon type="lottie" size="small" />
        <LoadingIcon type="lottie" theme="tint" />
        <LoadingIcon type="lottie" size="large" theme="tint" />
      </Sample>
    </>
  )
}

const firstOpen = ['1']

function Panels() {
  const [open, setOpen] = useState(firstOpen)
  return (
    <>
      <Sample name="Collapse">
        <Collapse activeKey={firstOpen} onChange={setOpen}>
          <CollapsePanel header="2026-01" item={{ date: '2026-01' }}>
            <Text style={boxes.white}>一月的内容</Text>
          </CollapsePanel>
          <CollapsePanel header="2025-12" item={{ date: '2025-12' }}>
            <Text style={boxes.white}>十二月的内容</Text>
          </CollapsePanel>
        </Collapse>
        <Text>{`展开：${open.join('、')}`}</Text>
      </Sample>
      <Sample name="Collapse accordion">
        <Collapse accordion destroyInactivePanel>
          <CollapsePanel header="甲">
            <Text>甲的内容</Text>
          </CollapsePanel>
          <CollapsePanel header="乙">
            <Text>乙的内容</Text>
          </CollapsePanel>
        </Collapse>
      </Sample>
    </>
  )
}
