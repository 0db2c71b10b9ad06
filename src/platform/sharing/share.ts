import Share from 'react-native-share'
import { toMessage, type SharedContent, type ShareOutcome } from './types'

/** Lets the person choose another app for text, link and picture together. */
export async function share(content: SharedContent): Promise<ShareOutcome> {
  const { success } = await Share.open({
    title: content.title,
    subject: content.title,
    message: toMessage(content),
    url: content.image,
    type: content.image && 'image/*',
    failOnCancel: false,
  })
  return success ? 'shared' : 'cancelled'
}
