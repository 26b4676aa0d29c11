import {NavigationContainer} from '@react-navigation/native'
import {createStackNavigator} from '@react-navigation/stack'
import {render} from '@testing-library/react-native'
import type {ComponentType, ReactElement, ReactNode} from 'react'
import {Provider} from 'react-redux'
import {navigationService} from '@/navigation/navigationService'
import {store} from '../store/store'

/** Holds what is tested the way the app does; a wrapper for `renderHook` too. */
export const InApp = ({children}: {children: ReactNode}) => <Provider store={store}>{children}</Provider>

/** Draws a part of a screen with the app's store. */
export const renderApp = (element: ReactElement) => render(element, {wrapper: InApp})

const Stack = createStackNavigator()

/** Draws the first of the screens with its parameters; redirects lead to the others. */
export const renderScreens = (screens: Record<string, ComponentType>, params?: object) =>
  renderApp(
    <NavigationContainer ref={navigationService.setTopLevelNavigator}>
      <Stack.Navigator screenOptions={{headerShown: false, animation: 'none'}}>
        {Object.entries(screens).map(([name, component], index) => (
          <Stack.Screen key={name} name={name} component={component} initialParams={index === 0 ? params : undefined} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  )
