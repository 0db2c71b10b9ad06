import { savePhoto } from '../photos/photos'
import { copyText } from './copy-text'
import { toMessage, type SharedContent, type ShareOutcome } from './types'

/** Opens the browser's share dialog. Without one, copies the text and downloads the picture. */
export async function share(content: SharedContent): Promise<ShareOutcome> {
  const data = { text: toMessage(content), files: await loadFiles(content.image) }
  const offer = [data, { ...data, files: undefined }].find(part => navigator.canShare?.(part))
  if (!offer) return copy(content)
  try {
    await navigator.share(offer)
    return 'shared'
  } catch (error) {
    return (error as Error).name === 'AbortError' ? 'cancelled' : copy(content)
  }
}

async function copy(content: SharedContent): Promise<ShareOutcome> {
  await copyText(toMessage(content))
  if (content.image) await savePhoto(content.image).catch(() => undefined)
  return 'copied'
}

async function loadFiles(address?: string): Promise<File[] | undefined> {
  if (!address) return undefined
  try {
    const picture = await (await fetch(address)).blob()
    const name = picture.type.replace('/', '.') // such as "image.png"
    return [new File([picture], name, { type: picture.type })]
  } catch {
    return undefined
  }
}
