import { useEffect, useRef, useState } from 'react';
import { useClosing } from '@/components';
import { deletePhoto, type CameraHandle, type Photo, type PhotoOptions } from '@/libraries';

export const DOCUMENT_PHOTO: PhotoOptions = { quality: 1, width: 600, isPortrait: true };

/** One picture at a time. Its file is deleted unless `save` has handed it on. */
export function useCapture(owner: string, options: PhotoOptions) {
  const camera = useRef<CameraHandle>(null);
  const [photo, setPhoto] = useState<Photo>();
  const [isTaking, setTaking] = useState(false);
  const unsaved = useRef<Photo>(undefined);
  const isBusy = useRef(false);
  const isClosed = useRef(false);

  function discard() {
    deletePhoto(unsaved.current?.uri);
    unsaved.current = undefined;
  }

  // Fast Refresh closes and reopens a mounted screen.
  useEffect(() => {
    isClosed.current = false;
  }, []);
  useClosing(() => {
    isClosed.current = true;
    discard();
  });

  /** Answers whether it began. */
  function take() {
    if (isBusy.current || isClosed.current || !camera.current) return false;
    isBusy.current = true;
    setTaking(true);
    void camera.current
      .takePicture(options)
      .then(
        taken => {
          unsaved.current = taken;
          if (isClosed.current) discard();
          else setPhoto(taken);
        },
        (failure: unknown) => {
          isBusy.current = false;
          console.log(`${owner} takePicture() error ->`, failure);
        },
      )
      .finally(() => setTaking(false));
    return true;
  }

  function retake() {
    discard();
    isBusy.current = false;
    setPhoto(undefined);
  }

  function save(onSaved: (saved: Photo) => void) {
    const saved = unsaved.current;
    unsaved.current = undefined;
    if (saved) onSaved(saved);
  }

  return { camera, photo, isTaking, take, retake, save };
}
