import { Platform } from 'react-native'
import Share from 'react-native-share'
import { toMessage, type SharedContent, type ShareOutcome } from './types'

/**
 * Opens the system's share dialog for text, link and picture. Android shares only pictures from the app's cache, and
 * does not report whether the person has cancelled, so that counts as shared.
 */
export async function share(content: SharedContent): Promise<ShareOutcome> {
  const { success } = await Share.open({
    message: toMessage(content),
    url: content.image,
    type: content.image && 'image/*',
    failOnCancel: false,
  })
  return success || Platform.OS === 'android' ? 'shared' : 'cancelled'
}
