/** What an address holds, as far as its name tells. */
export const describeUrl = (url: string) => ({ photo: /\.(jpe?g|png)/i.test(url), video: /\.mp4/i.test(url) })
