type Point = { x: number; y: number };

/** `x` and `y` say how far the picture's middle has moved from the frame's. */
export type Zoom = Point & { scale: number };
export type Frame = { width: number; height: number };

export const UNZOOMED: Zoom = { scale: 1, x: 0, y: 0 };

const LARGEST = 3;

const clamp = (value: number, least: number, most: number) => Math.min(Math.max(value, least), most);

/** Moves the picture, but never so far that its edge leaves the frame's. */
export function moved({ scale, x, y }: Zoom, by: Point, { width, height }: Frame): Zoom {
  const reach = (scale - 1) / 2;
  return {
    scale,
    x: clamp(x + by.x, -reach * width, reach * width),
    y: clamp(y + by.y, -reach * height, reach * height),
  };
}

/** Scales the picture so that what lies under `focus` stays there. */
export function scaled(zoom: Zoom, factor: number, focus: Point, frame: Frame): Zoom {
  const scale = clamp(zoom.scale * factor, 1, LARGEST);
  const growth = scale / zoom.scale - 1;
  const by = { x: (zoom.x + frame.width / 2 - focus.x) * growth, y: (zoom.y + frame.height / 2 - focus.y) * growth };
  return moved({ ...zoom, scale }, by, frame);
}
