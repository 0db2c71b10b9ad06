import { whenCalm } from './idle'

type Load = (path: string) => Promise<void>

/** Metro calls this for the file behind an `import()`. Expo defines it. */
const importer = globalThis as unknown as { __loadBundleAsync: Load }

let isOutdated = false
/** Whether the server has replaced this version of the app, so that code which is not loaded yet is gone. */
export const isCodeOutdated = () => isOutdated

/**
 * Loads what several files share before the first of them: a module that runs without one that it needs stays broken.
 */
export function prepareImports(): void {
  const loadFile = importer.__loadBundleAsync
  const load: Load = path =>
    loadFile(path).catch(async error => {
      isOutdated ||= await isGone(path)
      throw error
    })
  const shared = document.querySelector<HTMLLinkElement>('#shared-code')?.href
  importer.__loadBundleAsync = async path => {
    if (shared) await load(shared)
    await load(path)
  }
  // Before the first tap on Today, which opens such a file.
  if (shared) void whenCalm().then(() => load(shared).catch(() => undefined))
}

const isGone = (path: string) =>
  fetch(path, { method: 'HEAD' }).then(
    ({ status }) => status === 404,
    () => false,
  )
