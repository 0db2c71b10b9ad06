export { appAnalytics } from './app-analytics'
export { facebookEvents } from './facebook-events'
export { productAnalytics } from './product-analytics'
