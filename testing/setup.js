// Browser features that React Native Web needs when it loads, and that jsdom lacks.
window.matchMedia = window.matchMedia ?? (() => ({ matches: false, addListener() {}, removeListener() {} }))
// Without a layout, jsdom reports a width of 0 for every element.
Object.defineProperties(document.documentElement, { clientWidth: { value: 375 }, clientHeight: { value: 667 } })
globalThis.TextEncoder = globalThis.TextEncoder ?? require('node:util').TextEncoder
window.ResizeObserver =
  window.ResizeObserver ??
  class {
    observe() {}
    unobserve() {}
    disconnect() {}
  }

// The animation player needs a canvas, which jsdom does not have.
jest.mock('lottie-web/build/player/lottie_light', () => ({
  loadAnimation: () => ({
    destroy() {},
    play() {},
    stop() {},
    goToAndStop() {},
    addEventListener() {},
    totalFrames: 1,
  }),
}))

// In tests, React Native Web ends animations at once, so a looping one would never return.
jest.mock('@/ui/animations/use-repeated-animation', () => ({ useRepeatedAnimation() {} }))

// Longer timeouts, as the computer may be busy with other tests.
require('@testing-library/dom').configure({ asyncUtilTimeout: 4000 })

// The web version loads its code on demand, so tests would have to wait for each text.
jest.mock('@/ui/text/HtmlParser', () => jest.requireActual('../src/ui/text/HtmlParser.tsx'))

// By default React pauses after 5 ms, even if the computer was busy with something else. A test could then press a
// button that already shows its next title but still has its old handler.
require('scheduler').unstable_forceFrameRate(1)
