/** Links come from articles and servers. Any other scheme would run a script or wake another app. */
export const isSafeLink = (link: string): boolean => /^(https?|mailto|tel):/i.test(link)

export const isWebLink = (link: string): boolean => /^https?:/i.test(link)
