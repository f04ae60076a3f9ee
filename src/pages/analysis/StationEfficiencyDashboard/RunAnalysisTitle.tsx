import { useState } from 'react'
import { Image, Pressable, StyleSheet } from 'react-native'
import question from '@/assets/img/common/question.png'
import { TipsModal } from '@/components/dialog/TipsModal'
import { HeaderTitle } from '@/components/page/HeaderTitle'
import { headerTitleStyle } from '@/components/page/header/titleStyle'
import { touchRoom } from '@/theme'
import { HealthRules } from './HealthRules'

const TITLE = '运行分析'

/** The title of the page, which explains the classes wherever it is tapped. */
export function RunAnalysisTitle() {
  const [open, setOpen] = useState(false)
  const explain = () => setOpen(true)
  return (
    <>
      <HeaderTitle
        headerTitleStyle={headerTitleStyle}
        handlePress={explain}
        help={
          <Pressable role="button" aria-label="说明" onPress={explain} style={touchRoom(12)}>
            <Image source={question} fadeDuration={0} style={styles.question} />
          </Pressable>
        }
      >
        {TITLE}
      </HeaderTitle>
      <TipsModal visible={open} title="提示" desc={<HealthRules />} onCancel={() => setOpen(false)} />
    </>
  )
}

const styles = StyleSheet.create({ question: { width: 14, height: 14, marginLeft: 4 } })
