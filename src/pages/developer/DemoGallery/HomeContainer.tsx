import { useEffect } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'
import { Button } from '@/components/basic/Button'
import { PageContainer } from '@/components/page/PageContainer'
import { useColorScheme } from '@/platform/colorScheme'
import { splash } from '@/platform/splash'
import { redact } from '@/services/redact'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import type { StoreState } from '@/store/stores'
import { Colors } from '@/theme'
import { DemoRouteList } from './DemoRouteList'

/** The gallery's front page. */
export default function HomeContainer() {
  const dark = useColorScheme() === 'dark'
  const user = useSelector((state: StoreState) => state.user)
  console.log('user', redact(user))
  const [, request] = useRequest(useApi().user.index)

  useEffect(() => splash.hide(), [])

  return (
    <PageContainer headerShown>
      <ScrollView style={{ backgroundColor: dark ? Colors.darker : Colors.lighter }}>
        <View style={[styles.area, { backgroundColor: dark ? Colors.black : Colors.white }]}>
          <DemoRouteList />
          <Button onPress={() => request().then(console.log, (error) => console.log('error', error))}>
            test request
          </Button>
        </View>
      </ScrollView>
    </PageContainer>
  )
}

const styles = StyleSheet.create({ area: { padding: 16 } })
