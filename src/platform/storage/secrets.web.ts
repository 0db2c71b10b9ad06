import { readLocalText, removeLocalText, writeLocalText } from './local-text'

const keyOf = (name: string) => `@secret/${name}`

// Every script of the page can read these: browsers have no protected storage.
export const getSecret = (name: string) => readLocalText(keyOf(name))
export const setSecret = (name: string, secret: string) => writeLocalText(keyOf(name), secret)
export const removeSecret = (name: string) => removeLocalText(keyOf(name))
