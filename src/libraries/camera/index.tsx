import TextRecognition, { type Frame } from '@react-native-ml-kit/text-recognition';
import { CameraView, type BarcodeSettings } from 'expo-camera';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { deletePhoto } from '../photoFiles';
import type { CameraProps, Photo, PhotoOptions, TextBlock, WordBox } from './types';

type Size = { width: number; height: number };

const READING: PhotoOptions = { quality: 0.8, width: 1280 };
const PAUSE_BETWEEN_READS = 300;

const ALL_CODES: BarcodeSettings = {
  barcodeTypes: [
    'aztec',
    'codabar',
    'code128',
    'code39',
    'code93',
    'datamatrix',
    'ean13',
    'ean8',
    'itf14',
    'pdf417',
    'qr',
    'upc_a',
    'upc_e',
  ],
};

/** Saving anew turns the pixels upright, and leaves out what the camera noted in the file. */
async function develop(raw: Photo, { quality, width, isPortrait }: PhotoOptions): Promise<Photo> {
  const context = ImageManipulator.manipulate(raw.uri);
  try {
    let image = await context.renderAsync();
    if (isPortrait && image.width > image.height) context.rotate(90);
    if (width) context.resize({ width });
    image.release();
    image = await context.renderAsync();
    return await image.saveAsync({ compress: quality, format: SaveFormat.JPEG }).finally(() => image.release());
  } finally {
    context.release();
    deletePhoto(raw.uri);
  }
}

/** The view shows the middle of the picture, enlarged until it fills. */
function inView(frame: Frame | undefined, picture: Size, view: Size): WordBox {
  const { left = 0, top = 0, width = 0, height = 0 } = frame ?? {};
  const zoom = Math.max(view.width / picture.width, view.height / picture.height);
  return {
    left: left * zoom + (view.width - picture.width * zoom) / 2,
    top: top * zoom + (view.height - picture.height * zoom) / 2,
    width: width * zoom,
    height: height * zoom,
  };
}

async function readText(still: Photo, view: Size): Promise<TextBlock[]> {
  const { blocks } = await TextRecognition.recognize(still.uri).finally(() => deletePhoto(still.uri));
  return blocks.map(({ lines }) => ({
    lines: lines.map(({ elements }) => elements.map(({ text, frame }) => ({ text, box: inView(frame, still, view) }))),
  }));
}

/** Fills its parent, and needs the permission before it is mounted. */
export function Camera({ facing = 'back', mirror = false, flash = 'off', onText, onCode, ref }: CameraProps) {
  const view = useRef<CameraView>(null);
  const size = useRef<Size>({ width: 0, height: 0 });
  const lastShot = useRef<Promise<unknown>>(undefined);
  const [isReady, setReady] = useState(false);

  // The camera takes one picture at a time, and the reader's stills compete with the user's.
  function shoot(options: PhotoOptions, isSilent = false) {
    // Android never answers for a picture asked too early, and all later ones would wait behind it.
    if (!isReady) return Promise.reject(new Error('The camera is not ready'));
    const shot = Promise.resolve(lastShot.current).then(() => {
      if (!view.current) throw new Error('The camera is closed');
      return view.current.takePictureAsync({ shutterSound: !isSilent });
    });
    lastShot.current = shot.catch(() => {});
    return shot.then(raw => develop(raw, options));
  }

  useImperativeHandle(ref, () => ({ takePicture: options => shoot(options) }));

  // The recogniser reads files only, so stills stand in for live frames.
  const readOnce = useEffectEvent(() => shoot(READING, true).then(still => readText(still, size.current)));
  const handOver = useEffectEvent((blocks: TextBlock[]) => onText?.(blocks));
  const isReading = isReady && Boolean(onText);
  useEffect(() => {
    if (!isReading) return;
    let isOver = false;
    let timer = setTimeout(read, PAUSE_BETWEEN_READS);
    async function read() {
      const blocks = await readOnce().catch(() => []);
      if (isOver) return;
      timer = setTimeout(read, PAUSE_BETWEEN_READS);
      handOver(blocks);
    }
    return () => {
      isOver = true;
      clearTimeout(timer);
    };
  }, [isReading]);

  return (
    <CameraView
      ref={view}
      mute
      facing={facing}
      mirror={mirror}
      flash={flash}
      animateShutter={!onText}
      barcodeScannerSettings={onCode && ALL_CODES}
      onBarcodeScanned={onCode && (({ data }) => onCode(data))}
      onCameraReady={() => setReady(true)}
      onLayout={({ nativeEvent }) => (size.current = nativeEvent.layout)}
      style={StyleSheet.absoluteFill}
    />
  );
}
