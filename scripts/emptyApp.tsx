/*
 * Mounts a one-screen app that puts each imported library to some small use, so that starting it
 * costs about what the libraries themselves cost. The store and its saga are set up while the
 * module loads. Then the root component wraps a stack, which holds the tabs, which hold the one
 * screen. The benchmark takes the start as finished when the tab bar shows.
 */
import BottomSheet, { BottomSheetView } from '@gorhom/bottom-sheet'
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import { NavigationContainer } from '@react-navigation/native'
import { createStackNavigator } from '@react-navigation/stack'
import { configureStore, createSlice } from '@reduxjs/toolkit'
import { registerRootComponent } from 'expo'
import { Pressable, Text, View } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import Svg, { Path } from 'react-native-svg'
import { Provider, useDispatch, useSelector } from 'react-redux'
import createSagaMiddleware from 'redux-saga'
import { takeLatest } from 'redux-saga/effects'

const counter = createSlice({
  name: 'counter',
  initialState: 0,
  reducers: { add: (count) => count + 1 },
})
const sagas = createSagaMiddleware()
const store = configureStore({
  reducer: counter.reducer,
  middleware: (standard) => standard().concat(sagas),
})
// The middleware has to be part of a store before it can run a saga, so this follows
// configureStore.
sagas.run(function* () {
  // Nothing here dispatches this type, so the watcher starts and then just waits.
  yield takeLatest('never', () => {})
})

function Home() {
  // The counter's reducer is the root reducer, so the whole state is the number itself.
  const count = useSelector((state: number) => state)
  const dispatch = useDispatch()
  const width = useSharedValue(50)
  // Follows the shared value without rendering the component again.
  const bar = useAnimatedStyle(() => ({ width: width.get(), height: 20 }))
  return (
    <View style={{ flex: 1 }}>
      <Pressable
        onPress={() => {
          // A press changes both kinds of state: the count goes from 0 to 1 through the store and
          // a render, the bar from 50 to 200 through an animation.
          dispatch(counter.actions.add())
          width.set(withTiming(200))
        }}
      >
        <Text>{count}</Text>
      </Pressable>
      <Animated.View style={bar} />
      <Svg width={24} height={24}>
        <Path d="M0 0L24 24" />
      </Svg>
      <BottomSheet snapPoints={['25%', '50%']}>
        <BottomSheetView>
          <Text>A sheet</Text>
        </BottomSheetView>
      </BottomSheet>
    </View>
  )
}

const Tab = createBottomTabNavigator()
const Stack = createStackNavigator()
const Tabs = () => (
  <Tab.Navigator>
    <Tab.Screen name="Home" component={Home} />
  </Tab.Navigator>
)

/** Starts only the app's main packages: a navigator, a store, a sheet. The benchmark compares the app with it. */
const App = () => (
  <GestureHandlerRootView style={{ flex: 1 }}>
    <Provider store={store}>
      <SafeAreaProvider>
        <NavigationContainer>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen name="Tabs" component={Tabs} />
          </Stack.Navigator>
        </NavigationContainer>
      </SafeAreaProvider>
    </Provider>
  </GestureHandlerRootView>
)

registerRootComponent(App)
