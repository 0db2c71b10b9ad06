import fs from 'node:fs'
import path from 'node:path'
import { fileURLToPath, pathToFileURL } from 'node:url'
import type { Network } from './network.ts'

/** What the app uses of expo-file-system's native side, with real files in the folder of this simulated phone. */
export function createFiles(folder: string, network: Network) {
  abstract class Entry {
    place: string
    constructor(uri: string) {
      this.place = path.resolve(fileURLToPath(uri))
    }
    get uri() {
      return pathToFileURL(this.place).href
    }
    validatePath() {}
    get exists() {
      return fs.existsSync(this.place)
    }
    delete() {
      fs.rmSync(this.place, { recursive: true })
    }
  }

  class FileSystemFile extends Entry {
    get size() {
      return fs.statSync(this.place, { throwIfNoEntry: false })?.size ?? 0
    }
    async text() {
      return fs.readFileSync(this.place, 'utf8')
    }
    async move(to: Entry, options?: { overwrite?: boolean }) {
      await this.copy(to, options)
      this.delete()
      this.place = to.place
    }
    async copy(to: Entry, { overwrite = false } = {}) {
      fs.copyFileSync(this.place, to.place, overwrite ? 0 : fs.constants.COPYFILE_EXCL)
    }
  }

  class FileSystemDirectory extends Entry {
    create({ intermediates = false, idempotent = false } = {}) {
      if (!(this.exists && idempotent)) fs.mkdirSync(this.place, { recursive: intermediates })
    }
  }

  class FileSystemDownloadTask {
    async start(url: string, to: Entry) {
      const answer = await network(url)
      if (!answer.ok) throw new Error(`The server answered ${answer.status}`)
      fs.writeFileSync(to.place, new Uint8Array(await answer.arrayBuffer()))
      return to.uri
    }
    cancel() {}
  }

  const createFolder = (name: string) => {
    fs.mkdirSync(path.join(folder, name), { recursive: true })
    return `${pathToFileURL(path.join(folder, name)).href}/`
  }
  return {
    cacheDirectory: createFolder('cache'),
    documentDirectory: createFolder('documents'),
    FileSystemFile,
    FileSystemDirectory,
    FileSystemDownloadTask,
  }
}
