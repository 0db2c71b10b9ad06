// Runs by itself at the end of `npm ci` and `npm install`.
import { drawPictures, rememberPackages } from './prepare.mjs'

await drawPictures()
rememberPackages()
