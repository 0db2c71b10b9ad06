/**
 * The part of the store's toolkit that the app uses. The rest would follow into every page: it is one file, and builds
 * slices with a package that is larger than the store itself.
 */
export * from 'redux'
export { createSelector, lruMemoize, weakMapMemoize } from 'reselect'
