const asyncRequire = require('expo/internal/async-require-module')

let shared

/** What several screens share lies in a file of its own, which no first screen needs: the page names it in a link. */
function fetchShared() {
  const link = document.getElementById('shared-code')
  if (!link) return undefined
  return (shared ??= new Promise((resolve, reject) => {
    const script = document.createElement('script')
    script.src = link.href
    script.onload = resolve
    script.onerror = () => {
      shared = undefined
      script.remove()
      reject(new Error('The code of this screen could not be fetched'))
    }
    document.head.append(script)
  }))
}

/** What the bundler puts in place of every `import()`. */
module.exports = Object.assign(async (...module) => {
  await fetchShared()
  return asyncRequire(...module)
}, asyncRequire)
