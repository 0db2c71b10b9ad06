import { createBottomTabNavigator, type BottomTabNavigationOptions } from '@react-navigation/bottom-tabs'
import { createStackNavigator } from '@react-navigation/stack'
import { type ComponentProps, type ComponentType } from 'react'
import { refreshApplication } from '@/app/start/start-application'
import { store } from '@/app/store/store'
import { ROUTE_TAB_POSTFIX, ROUTES } from '@/core/navigation/routes'
import { TutorialProvider } from '@/features/coach/components/TutorialProvider'
import { TodayScreen } from '@/features/today/screens/today/TodayScreen'
import { IS_IOS, IS_WEB } from '@/platform/device/os'
import { SharedScreen } from '@/ui/shared-elements/SharedScreen'
import { AnnouncedScreen } from './AnnouncedScreen'
import { lazyScreen } from './lazy-screen'
import { ScreenBoundary } from './ScreenBoundary'
import { TabBar } from './TabBar'

const Tab = createBottomTabNavigator()
type TabState = { index: number; routes: { key: string }[] }
type OptionsProps = { route: { key: string }; navigation: { getState: () => TabState } }

/** In browsers the tab that is not open would slow down each frame of the other, so it is not displayed. */
function getOptions({ route, navigation }: OptionsProps): BottomTabNavigationOptions {
  const { index, routes } = navigation.getState()
  const isOpen = routes[index]?.key === route.key
  return { headerShown: false, sceneStyle: IS_WEB && { display: isOpen ? 'flex' : 'none' } }
}

/** The navigator calls this as a plain function, which may use no hooks. */
const wrapScreen = ({ children, ...props }: ComponentProps<typeof SharedScreen>) => (
  <AnnouncedScreen>
    <SharedScreen {...props}>
      <ScreenBoundary prepareRetry={loadAgain}>{children}</ScreenBoundary>
    </SharedScreen>
  </AnnouncedScreen>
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
        screenOptions={getOptions}
        tabBar={props => <TabBar {...props} />}
      >
        <Tab.Screen name={ROUTES.TODAY} component={TodayTab} />
        <Tab.Screen name={ROUTES.INSIGHTS} component={InsightsTab} />
      </Tab.Navigator>
    </TutorialProvider>
  )
}
