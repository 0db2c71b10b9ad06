/** The single files of React Native Web come without types. */
declare module 'react-native-web/dist/*'
