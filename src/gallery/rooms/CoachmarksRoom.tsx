import {NavigationContainer} from '@react-navigation/native'
import {createNativeStackNavigator} from '@react-navigation/native-stack'
import {View} from 'react-native'
import Animated, {useAnimatedStyle, useSharedValue} from 'react-native-reanimated'
import {useTheme} from '@/platform/theme'
import {HoldToSaveCoachmark, SwipeUpCoachmark} from '@/ui/coachmarks'
import {Stage} from '../Shelf'

const Stack = createNativeStackNavigator()

/** The hints ask whether their screen has the focus, so they need one. */
export function CoachmarksRoom() {
  return (
    <Stage height={620}>
      <NavigationContainer documentTitle={{enabled: false}}>
        <Stack.Navigator screenOptions={{headerShown: false}}>
          <Stack.Screen name="Coachmarks" component={Coachmarks} />
        </Stack.Navigator>
      </NavigationContainer>
    </Stage>
  )
}

function Coachmarks() {
  const {colors} = useTheme()
  const contentBob = useSharedValue(0)
  const bobbing = useAnimatedStyle(() => ({transform: [{translateY: contentBob.get()}]}))

  return (
    <View style={{flex: 1, gap: 8, backgroundColor: colors.background}}>
      <View style={{flexDirection: 'row', height: 240, gap: 2}}>
        {[0, 1].map(index => (
          <View key={index} style={{flex: 1}}>
            <HoldToSaveCoachmark index={index}>
              <View style={{flex: 1, borderRadius: 3, backgroundColor: colors.alert}} />
            </HoldToSaveCoachmark>
          </View>
        ))}
      </View>
      <Animated.View style={[{height: 340, backgroundColor: colors.badge}, bobbing]}>
        <SwipeUpCoachmark contentBob={contentBob} />
      </Animated.View>
    </View>
  )
}
