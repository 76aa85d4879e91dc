import { File, Paths } from 'expo-file-system';
import { Asset, getPermissionsAsync, requestPermissionsAsync } from 'expo-media-library';

/** Asks for adding pictures only, never for those that are there. Rejects when the phone cannot tell. */
export async function requestGalleryAccess() {
  const { granted } = await getPermissionsAsync(true, []);
  return granted || (await requestPermissionsAsync(true, [])).granted;
}

export async function savePicture(address: string) {
  const file = await File.downloadFileAsync(address, new File(Paths.cache, `kelvo-${Date.now()}.png`));
  try {
    await Asset.create(file.uri);
  } finally {
    if (file.exists) file.delete();
  }
}
