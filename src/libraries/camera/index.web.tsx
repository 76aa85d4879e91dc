/*
 * Plays the camera in a browser: a drawn scene on a canvas, and above it a video for the
 * computer's own camera. `takePicture` makes a JPEG of whichever has a picture. Nothing is
 * recognised in that picture: while the app is driven, text and code come from `setting` on a
 * timer, and by hand they come from a prompt. Both ways end in `read`, which calls the handlers.
 */
import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { keepPhoto, keptPhotos } from '../photoFiles/inMemory';
import { isDriven, offerControls, standInSetting } from '../standIn';
import { drawScene, SCENE } from './scene';
import type { CameraProps, Photo, PhotoOptions, TextBlock } from './types';

/**
 * What is in front of the camera: `camera: { text, code }`, or `camera.set(…)` later. In `text` an empty line ends a
 * block. `fails` spoils every picture; `permissions: { camera: 'blocked' }` refuses. By hand the computer's camera
 * shows where there is one, and a button asks what it should read.
 */
type Setting = { text?: string; code?: string; fails?: boolean };

const FRAME_TIME = 200;
const SAMPLES = { text: 'NIK : 3174055708990003', code: '8962100012345678' };

/**
 * A copy, since `set` writes into it; the next tick or picture sees the change without a redraw.
 */
const setting = { ...standInSetting<Setting>('camera') };

offerControls('camera', { set: (change: Setting) => Object.assign(setting, change), photos: () => [...keptPhotos] });

/**
 * "A B", an empty line and "C" give two blocks, the first with one line of two words. All words
 * share one box.
 */
const blocksOf = (text: string): TextBlock[] =>
  text.split('\n\n').map(block => ({
    lines: block
      .split('\n')
      .map(line =>
        line
          .split(' ')
          .map(word => ({ text: word, box: { left: 70, top: innerHeight / 3 + 23, width: 148, height: 18 } })),
      ),
  }));

function offerSample(kind: keyof typeof SAMPLES, onSample: (sample: string) => void) {
  const button = Object.assign(document.createElement('button'), { textContent: `Hold up a ${kind}…` });
  button.style.cssText =
    'position:fixed;top:12px;left:12px;padding:8px 14px;border:0;border-radius:16px;cursor:pointer';
  // A cancelled prompt becomes an empty text, which `read` passes over.
  button.onclick = () => onSample(prompt('What does the camera read?', SAMPLES[kind]) ?? '');
  document.body.append(button);
  return () => button.remove();
}

function showOwnCamera(video: HTMLVideoElement, facingMode: string) {
  const opening = navigator.mediaDevices?.getUserMedia({ video: { facingMode } }).catch(() => null);
  void opening?.then(stream => (video.srcObject = stream));
  // Waits for the same promise, so a stream that opens only after the cleanup is stopped too.
  return () => void opening?.then(stream => stream?.getTracks().forEach(track => track.stop()));
}

async function develop(source: HTMLVideoElement | HTMLCanvasElement, options: PhotoOptions, mirror: boolean) {
  const [across, down] =
    'videoWidth' in source ? [source.videoWidth, source.videoHeight] : [source.width, source.height];
  const { width = across, quality } = options;
  // Keeps the proportions: the scene of 780 by 1600, asked for at a width of 390, comes out 800
  // high.
  const canvas = new OffscreenCanvas(width, Math.round((down * width) / across));
  const pen = canvas.getContext('2d');
  // Turns x into width - x, so that the photo matches the preview, which is mirrored by its style
  // alone.
  if (mirror) pen?.setTransform(-1, 0, 0, 1, width, 0);
  pen?.drawImage(source, 0, 0, width, canvas.height);
  const file = await canvas.convertToBlob({ type: 'image/jpeg', quality });
  return { uri: keepPhoto(file), width, height: canvas.height } satisfies Photo;
}

export function Camera({ facing = 'back', mirror = false, onText, onCode, ref }: CameraProps) {
  const canvas = useRef<HTMLCanvasElement>(null);
  const video = useRef<HTMLVideoElement>(null);

  useImperativeHandle(ref, () => ({
    async takePicture(options) {
      // `videoWidth` is 0 until a stream has delivered its size, and until then the drawn scene is
      // taken.
      const source = video.current?.videoWidth ? video.current : canvas.current;
      if (setting.fails || !source) throw new Error('The camera took no picture');
      return develop(source, options, mirror);
    },
  }));

  useEffect(() => {
    const pen = canvas.current?.getContext('2d');
    if (pen) drawScene(pen, facing);
    if (video.current && !isDriven()) return showOwnCamera(video.current, facing === 'front' ? 'user' : 'environment');
  }, [facing]);

  const read = useEffectEvent(({ text, code }: Setting) => {
    if (text) onText?.(blocksOf(text));
    if (code) onCode?.(code);
  });
  // With both handlers the button offers text only, while the timer still delivers both.
  const kind = onText ? 'text' : onCode && 'code';
  useEffect(() => {
    if (!kind) return;
    if (!isDriven()) return offerSample(kind, sample => read({ [kind]: sample }));
    const frames = setInterval(() => read(setting), FRAME_TIME);
    return () => clearInterval(frames);
  }, [kind]);

  const style = {
    position: 'absolute',
    width: '100%',
    height: '100%',
    objectFit: 'cover',
    transform: mirror ? 'scaleX(-1)' : undefined,
  } as const;
  return (
    <>
      <canvas ref={canvas} data-testid="LiveCamera" {...SCENE} style={style} />
      <video ref={video} autoPlay muted playsInline style={style} />
    </>
  );
}
