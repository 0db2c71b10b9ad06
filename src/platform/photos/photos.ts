import { Asset, requestPermissionsAsync } from 'expo-media-library'

/** Saves a picture file among the person's photos. "refused" when the person does not allow it. */
export async function savePhoto(location: string): Promise<'saved' | 'refused'> {
  const { granted } = await requestPermissionsAsync(true, ['photo'])
  if (!granted) return 'refused'
  await Asset.create(location)
  return 'saved'
}
