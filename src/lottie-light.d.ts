/** The player without the part that runs code hidden in a file. It comes without types of its own. */
declare module 'lottie-web/build/player/lottie_light' {
  export { default } from 'lottie-web'
}
