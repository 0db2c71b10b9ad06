/** A phone's system keeps the tabs that are not open out of its way. */
export { createBottomTabNavigator as createTabNavigator } from '@react-navigation/bottom-tabs'
export { createStackNavigator as createTabStack } from '@react-navigation/stack'
