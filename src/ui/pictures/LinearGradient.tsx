/** Use it with `VERTICAL_GRADIENT` or `HORIZONTAL_GRADIENT` only: in browsers it supports no other directions. */
export { LinearGradient } from 'expo-linear-gradient'
