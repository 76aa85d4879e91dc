import type { Ref } from 'react';

/** A JPEG file on the phone. Whoever holds it last deletes it with `deletePhoto`. */
export type Photo = { uri: string; width: number; height: number };

/** In points of the camera's view. */
export type WordBox = { left: number; top: number; width: number; height: number };

export type ReadWord = { text: string; box: WordBox };

export type TextBlock = { lines: ReadWord[][] };

export type PhotoOptions = { quality: number; width?: number; isPortrait?: boolean };

export type CameraHandle = { takePicture(options: PhotoOptions): Promise<Photo> };

export type CameraProps = {
  facing?: 'back' | 'front';
  mirror?: boolean;
  flash?: 'off' | 'on' | 'auto';
  /** Both come again and again for as long as something is in view. */
  onText?: (blocks: TextBlock[]) => void;
  onCode?: (data: string) => void;
  ref?: Ref<CameraHandle>;
};
