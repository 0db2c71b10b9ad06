/** A picture that belongs to the app. */
export { Image as OwnPicture } from 'react-native'
