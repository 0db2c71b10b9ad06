import { whenCalm } from './idle'

type Load = (path: string) => Promise<void>

/** Metro calls this for the file behind an `import()`. Expo defines it. */
const importer = globalThis as unknown as { __loadBundleAsync: Load }

let isOutdated = false
/** Whether the server has replaced this version of the app, so that code and pictures not loaded yet are gone. */
export const isCodeOutdated = () => isOutdated

/**
 * Loads what several files share before the first of them: a module that runs without one that it needs stays broken.
 */
export function prepareImports(): void {
  const loadFile = importer.__loadBundleAsync
  const load: Load = path =>
    loadFile(path).catch(async error => {
      await checkVersion(path)
      throw error
    })
  const ownPictures = `${location.origin}/assets/`
  const checkPicture = ({ target }: Event) => {
    if (target instanceof HTMLImageElement && target.src.startsWith(ownPictures)) void checkVersion(target.src)
  }
  // Such events reach the window only while they are captured.
  addEventListener('error', checkPicture, true)
  const shared = document.querySelector<HTMLLinkElement>('#shared-code')?.href
  importer.__loadBundleAsync = async path => {
    if (shared) await load(shared)
    await load(path)
  }
  // Before the first tap on Today, which opens such a file.
  if (shared) void whenCalm().then(() => load(shared).catch(() => undefined))
}

/** Asks for a file that did not load. Without a connection nothing is known. */
async function checkVersion(path: string) {
  const response = await fetch(path, { method: 'HEAD' }).catch(() => null)
  isOutdated ||= response?.status === 404
}
