import { createBottomTabNavigator, type BottomTabNavigationOptions } from '@react-navigation/bottom-tabs'
import { createStackNavigator } from '@react-navigation/stack'
import { type ComponentProps, type ComponentType } from 'react'
import { refreshApplication } from '@/app/start/start-application'
import { store } from '@/app/store/store'
import { ROUTE_TAB_POSTFIX, ROUTES } from '@/core/navigation/routes'
import { TutorialProvider } from '@/features/coach/components/TutorialProvider'
import { TodayScreen } from '@/features/today/screens/today/TodayScreen'
import { IS_IOS } from '@/platform/device/os'
import { SharedScreen } from '@/ui/shared-elements/SharedScreen'
import { lazyScreen } from './lazy-screen'
import { ScreenBoundary } from './ScreenBoundary'
import { TabBar } from './TabBar'

const Tab = createBottomTabNavigator()
const OPTIONS: BottomTabNavigationOptions = { headerShown: false }

/** The navigator calls this as a plain function, which may use no hooks. */
const wrapScreen = ({ children, ...props }: ComponentProps<typeof SharedScreen>) => (
  <SharedScreen {...props}>
    <ScreenBoundary prepareRetry={loadAgain}>{children}</ScreenBoundary>
  </SharedScreen>
)
/** A tab shows data stored at the last start. If that is damaged, only a reload from the server helps. */
const loadAgain = () => store.dispatch(refreshApplication(true))

/** Each tab is a stack with one screen, so that its cards can take part in shared-element transitions. */
function createScreen(component: ComponentType<any>, tab: string) {
  const Stack = createStackNavigator()
  return function TabStack() {
    return (
      <Stack.Navigator screenOptions={{ headerShown: false, cardStyle: { flex: 1 } }} screenLayout={wrapScreen}>
        <Stack.Screen name={tab + ROUTE_TAB_POSTFIX} component={component} />
      </Stack.Navigator>
    )
  }
}

const TodayTab = createScreen(TodayScreen, ROUTES.TODAY)
const InsightsTab = createScreen(
  lazyScreen(() => import('@/features/discover/screens/insight/InsightScreen'), 'InsightScreen'),
  ROUTES.INSIGHTS,
)

export function BottomTabNavigator() {
  return (
    <TutorialProvider>
      <Tab.Navigator
        initialRouteName={ROUTES.TODAY}
        backBehavior="initialRoute"
        detachInactiveScreens={IS_IOS}
        screenOptions={OPTIONS}
        tabBar={props => <TabBar {...props} />}
      >
        <Tab.Screen name={ROUTES.TODAY} component={TodayTab} />
        <Tab.Screen name={ROUTES.INSIGHTS} component={InsightsTab} />
      </Tab.Navigator>
    </TutorialProvider>
  )
}
