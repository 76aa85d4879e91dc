import { deletePhoto } from '@/libraries';
import { setImageKTP, setImageSelfieWithKTP, setImageSIM, type DocumentPhoto } from '@/store/slices/simcard';
import type { AppDispatch, RootState } from '@/store/types';

const setters = { imgKTP: setImageKTP, imgSelfieWithKTP: setImageSelfieWithKTP, imgSIM: setImageSIM };

type Slot = keyof typeof setters;

/** Deletes the file of the photo that it replaces. */
export const setDocumentPhoto =
  (slot: Slot, photo: DocumentPhoto | null) => (dispatch: AppDispatch, getState: () => RootState) => {
    const replaced = getState().simcard[slot];
    dispatch(setters[slot](photo));
    deletePhoto(replaced?.uri);
  };

export const discardDocumentPhotos = () => (dispatch: AppDispatch) =>
  (['imgKTP', 'imgSelfieWithKTP', 'imgSIM'] as const).forEach(slot => dispatch(setDocumentPhoto(slot, null)));
