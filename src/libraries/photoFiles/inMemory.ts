/** A browser's photos: addresses that hold their picture until they are revoked. */
export const keptPhotos = new Set<string>();

export function keepPhoto(file: Blob) {
  const uri = URL.createObjectURL(file);
  keptPhotos.add(uri);
  return uri;
}
