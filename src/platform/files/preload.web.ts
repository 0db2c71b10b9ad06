/** Lets the browser fetch a picture, so that it is there when a page shows it. Never fails. */
export function preloadPicture(address: string): Promise<void> {
  return new Promise(resolve => {
    const picture = new Image()
    picture.onload = picture.onerror = () => resolve()
    picture.src = address
  })
}
