import { StackActions, useNavigation, useNavigationState, useRoute } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/basic/Button'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme'

/** A button for each other page of the stack. */
export function DemoRouteList() {
  const navigation = useNavigation()
  const { name: shown } = useRoute()
  const names: string[] = useNavigationState(({ routeNames }) => routeNames)
  return (
    <View>
      <Text role="heading" style={styles.heading}>
        路由
      </Text>
      {names
        .filter((name) => name !== shown)
        .map((name) => (
          <Button key={name} type="primary" onPress={() => navigation.dispatch(StackActions.push(name))}>
            {name}
          </Button>
        ))}
    </View>
  )
}

const styles = StyleSheet.create({
  heading: { marginBottom: 12, fontSize: 18, fontWeight: 'bold', color: Colors.txtDesc },
})
