import { type ComponentProps, useState } from 'react'
import { StyleSheet } from 'react-native'
import { Radio as KitRadio } from '@/components/form/Radio'

type RadioProps<Value> = Pick<ComponentProps<typeof KitRadio<Value>>, 'options' | 'val' | 'size' | 'onChange'>

/** Options that share the width, one of them chosen; `val` only says which at first. */
export function Radio<Value>({ val, onChange, ...props }: RadioProps<Value>) {
  const [chosen, setChosen] = useState(val)
  return (
    <KitRadio
      {...props}
      val={chosen}
      onChange={(value) => {
        setChosen(() => value)
        onChange?.(value)
      }}
      itemButtonStyle={styles.option}
      itemStyle={styles.content}
    />
  )
}

const styles = StyleSheet.create({ option: { flex: 1 }, content: { justifyContent: 'center' } })
