import { File, Paths } from 'expo-file-system';
import Share from 'react-native-share';
import { isIos } from '../platform';

export interface Shared {
  message?: string;
  title?: string;
  subject?: string;
  /** A file or a data address. */
  url?: string;
  filename?: string;
  type?: string;
  backgroundTopColor?: string;
  backgroundBottomColor?: string;
}

/** Resolves when the sheet closes: false when it was dismissed. */
export async function share(shared: Shared) {
  const { success } = await Share.open({ ...shared, failOnCancel: false, useInternalStorage: true });
  return success;
}

/** Shares the words alone when the picture does not come, and on iOS, where many apps take only one of the two. */
export async function shareWebPicture(address: string, format: 'png' | 'jpeg', message: string) {
  if (isIos) return void (await share({ message }));
  const type = `image/${format}`;
  const file = new File(Paths.cache, `kelvo-share.${format}`);
  try {
    const hasCome = await File.downloadFileAsync(address, file, { idempotent: true }).then(
      () => true,
      () => false,
    );
    // The sheet closes before the chosen app has read the picture, so that app gets the data, not our file.
    const picture = hasCome && { url: `data:${type};base64,${await file.base64()}`, type };
    await share({ ...picture, message });
  } finally {
    if (file.exists) file.delete();
  }
}
