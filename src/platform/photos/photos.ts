import { Asset, getPermissionsAsync, requestPermissionsAsync } from 'expo-media-library'
import { Platform } from 'react-native'

/** From Android 11 on, every app may add pictures. */
const IS_FREE = Platform.OS === 'android' && Platform.Version >= 30

/** Asks the person nothing: of use after a way to the system's settings. */
export const maySavePhotos = async (): Promise<boolean> =>
  IS_FREE || (await getPermissionsAsync(true, ['photo'])).granted

/**
 * Saves a picture file among the person's photos. Its name needs an ending, such as ".jpg". "refused" when the person
 * does not allow it.
 */
export async function savePhoto(location: string): Promise<'saved' | 'refused'> {
  if (!IS_FREE && !(await requestPermissionsAsync(true, ['photo'])).granted) return 'refused'
  await Asset.create(location)
  return 'saved'
}
