/** Links come from articles and servers. Other schemes could run a script or open another app. */
export const isSafeLink = (link: string): boolean => /^(https?|mailto|tel):/i.test(link)

export const isWebLink = (link: string): boolean => /^https?:/i.test(link)
