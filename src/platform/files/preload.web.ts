/** Loads a picture into the browser's cache, so that a page can show it at once. Never rejects. */
export function preloadPicture(address: string): Promise<void> {
  return new Promise(resolve => {
    const picture = new Image()
    picture.onload = picture.onerror = () => resolve()
    picture.src = address
  })
}
