export { HtmlRenderer as HtmlParser } from './HtmlRenderer'

/** Of use in browsers only, where the code comes from a server. */
export const loadHtmlParser = async () => {}
