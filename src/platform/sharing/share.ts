import { Platform } from 'react-native'
import Share from 'react-native-share'
import { toMessage, type SharedContent, type ShareOutcome } from './types'

/**
 * Lets the person choose another app for text, link and picture together. Android shares only pictures of the app's
 * cache, and does not tell whether the person has cancelled: that counts as shared.
 */
export async function share(content: SharedContent): Promise<ShareOutcome> {
  const { success } = await Share.open({
    title: content.title,
    subject: content.title,
    message: toMessage(content),
    url: content.image,
    type: content.image && 'image/*',
    failOnCancel: false,
  })
  return success || Platform.OS === 'android' ? 'shared' : 'cancelled'
}
