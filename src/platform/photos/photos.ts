import { Asset, getPermissionsAsync, requestPermissionsAsync } from 'expo-media-library'
import { Platform } from 'react-native'

/** Since Android 11 apps may add pictures without permission. */
const NEEDS_NO_PERMISSION = Platform.OS === 'android' && Platform.Version >= 30

/** Reads the permission without showing a dialog, for example after a visit to the system's settings. */
export const maySavePhotos = async (): Promise<boolean> =>
  NEEDS_NO_PERMISSION || (await getPermissionsAsync(true, ['photo'])).granted

/**
 * Adds a picture file to the person's photos. Its name needs an extension, such as ".jpg". Resolves to "refused" if the
 * person does not allow it.
 */
export async function savePhoto(location: string): Promise<'saved' | 'refused'> {
  if (!NEEDS_NO_PERMISSION && !(await requestPermissionsAsync(true, ['photo'])).granted) return 'refused'
  await Asset.create(location)
  return 'saved'
}
