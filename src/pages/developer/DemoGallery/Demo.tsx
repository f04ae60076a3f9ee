import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import logo from '@/assets/img/components/logo.png'
import { Button } from '@/components/basic/Button'
import { Divider } from '@/components/basic/Divider'
import { Input } from '@/components/form/Input'
import type { InputRule, InputType } from '@/components/form/input/rules'
import { Footer } from '@/components/page/Footer'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme'

interface Field {
  entry: 'name' | 'displayName' | 'age' | 'password' | 'email'
  type: InputType
  label: string
  required?: boolean
  rules?: InputRule[]
}

const chinese: InputRule = { pattern: /^[\u4e00-\u9fa5]*$/, message: '必须输入中文' }

const fields: Field[] = [
  {
    entry: 'name',
    type: 'text',
    label: '名字'.repeat(6),
    required: true,
    rules: [{ required: true, message: '名字不能为空' }, chinese],
  },
  { entry: 'displayName', type: 'text', label: '昵称'.repeat(6), rules: [chinese] },
  { entry: 'age', type: 'number', label: '年龄', required: true, rules: [{ required: true, message: '年龄不能为空' }] },
  {
    entry: 'password',
    type: 'password',
    label: '密码',
    required: true,
    rules: [
      { required: true, message: '密码不能为空' },
      { pattern: /^[a-zA-Z]\w{5,17}$/, message: '必须以字母开头，长度在6~18之间，只能包含字母、数字和下划线' },
    ],
  },
  {
    entry: 'email',
    type: 'email',
    label: '邮箱',
    required: true,
    rules: [
      { required: true, message: '邮箱不能为空' },
      { type: 'email', message: '不合法的邮箱' },
    ],
  },
]

export default function Demo() {
  const [form, setForm] = useState({ name: '', age: '', password: '', email: '', displayName: '' })
  const press = () => console.log('handlePress', form)
  return (
    <ScrollView>
      <Footer />
      <View style={styles.block}>
        {fields.map(({ entry, ...field }) => (
          <Input
            key={entry}
            {...field}
            placeholder={field.required ? '请输入（必填）' : '请输入（非必填）'}
            value={form[entry]}
            onChange={(text) => setForm((before) => ({ ...before, [entry]: text }))}
          />
        ))}
      </View>
      <View style={styles.block}>
        <Button type="primary" loading onPress={press}>
          提交
        </Button>
        <Divider />
        <Button type="primary" ghost style={{ width: 120, height: 33 }} onPress={press}>
          重新扫描
        </Button>
        <Button type="primary" size="base" onPress={press}>
          置底按钮
        </Button>
        <Button type="primary" ghost size="middle" style={{ width: 72 }} onPress={press}>
          中按钮
        </Button>
        <Button type="warning" size="small" style={{ width: 52 }} onPress={press}>
          小按钮
        </Button>
        <Button type="primary" ghost onPress={press}>
          次按钮1
        </Button>
        <Divider>
          <Text style={{ color: Colors.black }}>
            <Text style={styles.red}>aaa</Text>aaa
          </Text>
        </Divider>
        <Button type="primary" disabled onPress={press}>
          disabled
        </Button>
        <Button onPress={press}>次按钮2</Button>
        <Divider dashed />
        <Button type="danger" icon={logo} onPress={press}>
          实心danger按钮
        </Button>
        <Divider>{'文本区域'.repeat(4)}</Divider>
        <Button type="danger" ghost onPress={press}>
          空心danger按钮
        </Button>
      </View>
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  block: { marginBottom: 16, padding: 16, backgroundColor: Colors.white },
  red: { fontSize: 16, color: Colors.button.danger },
})
