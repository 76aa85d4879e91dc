import type { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';

/** A JPEG as a data address, so that no file is left behind. `quality` goes up to 1. */
export const pictureOfView = (view: View, quality: number) =>
  captureRef(view, { format: 'jpg', quality, result: 'data-uri' });
