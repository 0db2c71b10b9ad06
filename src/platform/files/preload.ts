/** On phones pictures are shown from their copies on the device, which are there by now. */
export async function preloadPicture(_address: string): Promise<void> {}
