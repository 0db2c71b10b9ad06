/** Routes have no addresses. */
export const useLinkBuilder = () => ({ buildHref: () => undefined })
