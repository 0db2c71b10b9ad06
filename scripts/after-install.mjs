// Runs by itself at the end of `npm ci` and `npm install`.
import { rememberPackages } from './prepare.mjs'

rememberPackages()
