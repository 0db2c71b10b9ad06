/** Runs along one side of its box, see `VERTICAL_GRADIENT` and `HORIZONTAL_GRADIENT`. */
export { LinearGradient } from 'expo-linear-gradient'
