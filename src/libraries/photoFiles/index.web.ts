import type * as Phone from './index';
import { keptPhotos } from './inMemory';

export const deletePhoto: typeof Phone.deletePhoto = uri => {
  if (uri && keptPhotos.delete(uri)) URL.revokeObjectURL(uri);
};

export const deleteAllPhotos: typeof Phone.deleteAllPhotos = () => [...keptPhotos].forEach(deletePhoto);
