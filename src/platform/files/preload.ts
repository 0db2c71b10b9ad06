/** On phones pictures are shown from `cache-manager`, which has already loaded them. */
export async function preloadPicture(_address: string): Promise<void> {}
