import { Directory, File, Paths } from 'expo-file-system';

// Where the camera, the picture editor and the picker of profile photos put their files. On iOS the picker's lie
// outside the cache.
const PICKED = 'react-native-image-crop-picker';
const FOLDERS = ['Camera', 'ImageManipulator', PICKED, `../../tmp/${PICKED}`];

function remove(find: () => File | Directory) {
  try {
    const entry = find();
    if (entry.exists) entry.delete();
  } catch {
    console.log('A photo could not be deleted');
  }
}

/** Also takes the path without a scheme that the ID-card scan gives on iOS. Never throws. */
export function deletePhoto(uri: string | undefined) {
  if (uri) remove(() => new File(uri.replace(/^\/+/, 'file:///')));
}

/** Also those that an earlier run of the app had no chance to delete. */
export function deleteAllPhotos() {
  FOLDERS.forEach(name => remove(() => new Directory(Paths.cache, name)));
}
