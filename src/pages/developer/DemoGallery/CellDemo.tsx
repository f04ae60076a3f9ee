import { useEffect, useState } from 'react'
import logo from '@/assets/img/components/logo.png'
import { Cell } from '@/components/basic/Cell'
import { CellGroup } from '@/components/basic/CellGroup'
import { SHORT, useToast } from '@/components/dialog/useToast'
import { PageContainer } from '@/components/page/PageContainer'
import { MyRefreshControl } from '@/components/pull-refresh/MyRefreshControl'
import { MyScrollView } from '@/components/pull-refresh/MyScrollView'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme'

const REFRESH_MS = 3000

export default function CellDemo() {
  const toast = useToast()
  const [refreshing, setRefreshing] = useState(false)

  useEffect(() => {
    if (!refreshing) return
    const timer = setTimeout(() => setRefreshing(false), REFRESH_MS)
    return () => clearTimeout(timer)
  }, [refreshing])

  return (
    <PageContainer title="Custom Title">
      <MyScrollView refreshControl={<MyRefreshControl refreshing={refreshing} onRefresh={() => setRefreshing(true)} />}>
        <CellGroup>
          <Cell
            prefixIcon={logo}
            title={'单元格'.repeat(7)}
            value="内容"
            desc="描述信息"
            showHairline
            isLink
            onPress={() => toast('press', SHORT)}
          />
          <Cell
            title="单元格"
            value={
              <Text numberOfLines={1} style={{ color: Colors.red }}>
                {'内容'.repeat(6)}
              </Text>
            }
            desc="描述信息"
            showHairline
            isLink
          />
          <Cell value={`${'内容'.repeat(17)}内`} showHairline />
          <Cell title={'单元格'.repeat(8)} showHairline />
          <Cell
            prefixIcon={logo}
            flag="hello"
            title={` ${'单元格'.repeat(7)}`}
            value={'test'.repeat(6)}
            showHairlineLong
            isLink
          />
          <Cell title="单元格" value="内容" />
        </CellGroup>
      </MyScrollView>
    </PageContainer>
  )
}
