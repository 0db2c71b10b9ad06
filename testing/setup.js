// jsdom lacks what React Native Web asks of a browser when it loads.
window.matchMedia = window.matchMedia ?? (() => ({ matches: false, addListener() {}, removeListener() {} }))
// Else everything that the app draws would be 0 wide.
Object.defineProperties(document.documentElement, { clientWidth: { value: 375 }, clientHeight: { value: 667 } })
globalThis.TextEncoder = globalThis.TextEncoder ?? require('node:util').TextEncoder
window.ResizeObserver =
  window.ResizeObserver ??
  class {
    observe() {}
    unobserve() {}
    disconnect() {}
  }

// The player draws on a canvas that jsdom does not have.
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

// In tests React Native Web's animations end at once, so an endless one would never let go.
jest.mock('@/ui/animations/use-endless', () => ({ useEndless() {} }))

// What comes in a moment may take longer on a computer that is busy with other tests.
require('@testing-library/dom').configure({ asyncUtilTimeout: 4000 })

// The browser's one fetches its code first, and tests would have to wait for each text.
jest.mock('@/ui/text/HtmlParser', () => jest.requireActual('../src/ui/text/HtmlParser.tsx'))
