import {createStackNavigator} from '@react-navigation/stack'

/** The root stack, shared by the functions that register its screens. */
export const Stack = createStackNavigator()
