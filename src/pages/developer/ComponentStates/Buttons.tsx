import { useState } from 'react'
import logo from '@/assets/img/components/logo.png'
import { Button, type ButtonProps } from '@/components/basic/Button'
import { KmButton } from '@/components/basic/KmButton'
import { Checkbox } from '@/components/form/Checkbox'
import { LmSwitch } from '@/components/form/LmSwitch'
import { Text } from '@/components/text/Text'
import { Colors, toTheRight } from '@/theme'
import { boxes, Sample } from './Sample'

const types = ['default', 'primary', 'warning', 'danger'] as const
const states: Record<string, ButtonProps> = {
  普通: {},
  描边: { ghost: true },
  禁用: { disabled: true },
  加载: { loading: true },
}
const gradient = { ...toTheRight, colors: ['#4D51D5', '#C84773'] } as const

export function Buttons() {
  return (
    <>
      {types.map((type) => (
        <Sample key={type} name={`Button ${type}`} style={boxes.row}>
          {Object.entries(states).map(([label, state]) => (
            <Button key={label} type={type} size="base" style={{ width: 76 }} {...state}>
              {label}
            </Button>
          ))}
        </Sample>
      ))}
      <Sample name="Button：图标、圆角、底色">
        <Button icon={logo} style={{ borderRadius: 25 }}>
          图标与圆角
        </Button>
        <Button type="primary" ghost bgColor={Colors.lightYellow}>
          底色
        </Button>
      </Sample>
      <Sample name="KmButton">
        <KmButton type="primary" {...gradient}>
          渐变按钮
        </KmButton>
        <KmButton type="primary" disabled {...gradient}>
          禁用
        </KmButton>
      </Sample>
      <Sample name="LmSwitch、Checkbox" style={boxes.row}>
        <Toggles />
      </Sample>
    </>
  )
}

function Toggles() {
  const [on, setOn] = useState(true)
  const [ticked, setTicked] = useState(false)
  return (
    <>
      <LmSwitch aria-label="开关" value={on} onValueChange={setOn} />
      <LmSwitch aria-label="禁用" value disabled />
      <Checkbox aria-label="勾选" value onValueChange={setTicked} />
      <Text>{ticked ? '已勾选' : '未勾选'}</Text>
    </>
  )
}
