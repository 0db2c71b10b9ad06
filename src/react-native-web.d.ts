/** The single files of the toolkit come without types. */
declare module 'react-native-web/dist/*'
