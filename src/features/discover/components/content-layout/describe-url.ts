/** Detects by the extension whether a URL is a photo or a video. */
export const describeUrl = (url: string) => ({ photo: /\.(jpe?g|png)/i.test(url), video: /\.mp4/i.test(url) })
