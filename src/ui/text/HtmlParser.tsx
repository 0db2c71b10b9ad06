export { HtmlRenderer as HtmlParser } from './HtmlRenderer'

/** Only needed in browsers, which load the code from a server. */
export const loadHtmlParser = async () => {}
