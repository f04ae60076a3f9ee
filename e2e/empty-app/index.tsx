// An app that does nothing, with the libraries that ours starts with: the measure for `npm run bench`.
import 'react-native-gesture-handler'
import AsyncStorage from '@react-native-async-storage/async-storage'
import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import axios from 'axios'
import dayjs from 'dayjs'
import { registerRootComponent } from 'expo'
import { useState } from 'react'
import { FlatList, Text, TextInput, View } from 'react-native'
import Animated, { useSharedValue } from 'react-native-reanimated'
import Svg, { Circle } from 'react-native-svg'
import { Provider } from 'react-redux'
import { legacy_createStore } from 'redux'

const store = legacy_createStore(() => ({ axios, dayjs, AsyncStorage }))
const Stack = createNativeStackNavigator()
const rows = Array.from({ length: 5000 }, (_, index) => `第 ${index + 1} 行`)

function Start() {
  const opacity = useSharedValue(1)
  const [listed, setListed] = useState(false)
  if (listed) {
    return (
      <FlatList
        data={rows}
        renderItem={({ item }) => (
          <View style={{ height: 50, padding: 10 }}>
            <Text>{item}</Text>
          </View>
        )}
      />
    )
  }
  return (
    <Animated.View style={{ opacity }}>
      <TextInput placeholder="空" />
      <Text onPress={() => setListed(true)}>列表</Text>
      <Svg width={20} height={20}>
        <Circle cx={10} cy={10} r={5} />
      </Svg>
    </Animated.View>
  )
}

registerRootComponent(() => (
  <Provider store={store}>
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Start" component={Start} />
      </Stack.Navigator>
    </NavigationContainer>
  </Provider>
))
