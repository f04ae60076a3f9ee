import { useState } from 'react'
import logo from '@/assets/img/components/logo.png'
import { Cell } from '@/components/Cell'
import { CellGroup } from '@/components/CellGroup'
import { Collapse } from '@/components/Collapse'
import { CollapsePanel } from '@/components/CollapsePanel'
import { Text } from '@/components/Text'
import { boxes, Sample } from './Sample'

const firstOpen = ['1']

export function Cells() {
  const [open, setOpen] = useState<string[]>(firstOpen)
  return (
    <>
      <Sample name="Cell">
        <CellGroup style={{ borderRadius: 8 }}>
          <Cell title="标题" value="内容" isLink showHairline onPress={() => {}} />
          <Cell
            prefixIcon={logo}
            title="一个很长很长很长很长很长的标题"
            value="很长很长的内容"
            desc="描述信息"
            flag="新"
            flagStyle={{ backgroundColor: '#EE0A24' }}
            showHairlineLong
          />
          <Cell title="只有标题" showHairline />
          <Cell value="只有内容" isLink />
        </CellGroup>
      </Sample>
      <Sample name="Collapse">
        <Collapse activeKey={firstOpen} onChange={setOpen}>
          <CollapsePanel header="2026-01" item={{ date: '2026-01' }}>
            <Text style={boxes.white}>一月的内容</Text>
          </CollapsePanel>
          <CollapsePanel header="2025-12" item={{ date: '2025-12' }}>
            <Text style={boxes.white}>十二月的内容</Text>
          </CollapsePanel>
          <CollapsePanel key="own" header={<Text>自带标题</Text>}>
            <Text style={boxes.white}>其他内容</Text>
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
