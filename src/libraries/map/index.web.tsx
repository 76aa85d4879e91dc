/*
 * Draws a make-believe map in the browser: one tile of streets repeated in all directions, with
 * markers laid over it. The centre is that of `region` until a drag puts its own into `dragged`. A
 * press stores its starting point in `grip`, moves work out the centre from there, and the release
 * reports where the map rests. Both axes use the same linear `scale`, without a real map's
 * projection.
 */
import { useEffect, useRef, useState, type CSSProperties, type PointerEvent } from 'react';
import { offerControls } from '../standIn';
import type { MapPoint, MapProps } from './types';

/** Nothing is set. `map.centre()` answers where the drawn map stands. */
const TILE = 480;
const NOMINAL_WIDTH = 400;

/**
 * The shapes are drawn for a side of 480. Without a viewBox they do not scale, so another `TILE`
 * needs other paths.
 */
const quarter = `<svg xmlns="http://www.w3.org/2000/svg" width="${TILE}" height="${TILE}" fill="none">
  <path fill="#eceff3" d="M0 0h480v480H0z"/>
  <g fill="#dfe3ea">
    <path d="M14 14h38v30H14zM76 74h34v36H76zM136 14h60v30h-60zM256 136h48v40h-48zM336 196h44v30h-44z"/>
    <path d="M14 256h34v50H14zM136 336h40v44h-40zM76 406h36v56H76zM256 406h50v30h-50zM336 14h40v34h-40z"/>
  </g>
  <rect x="132" y="132" width="96" height="96" rx="10" fill="#c9e8c0"/>
  <rect x="330" y="330" width="62" height="56" rx="10" fill="#c9e8c0"/>
  <ellipse cx="186" cy="188" rx="26" ry="18" fill="#aadcf2"/>
  <path stroke="#aadcf2" stroke-width="16" d="M440 0c0 90 30 130 10 240s-10 150-10 240"/>
  <path stroke="#fff" stroke-width="7" d="M0 60h480M0 320h480M0 394h400M62 0v480M320 0v480M400 0v480M240 186h160"/>
  <path stroke="#fff" stroke-width="13" d="M0 120h480M122 0v480"/>
  <path stroke="#fbdf9b" stroke-width="15" d="M0 240h480M240 0v480"/>
</svg>`;

const ground: CSSProperties = {
  position: 'absolute',
  inset: 0,
  overflow: 'hidden',
  cursor: 'grab',
  touchAction: 'none',
  userSelect: 'none',
  backgroundImage: `url("data:image/svg+xml,${encodeURIComponent(quarter)}")`,
};

const fromMiddle = (pixels: number) => `calc(50% + ${pixels}px)`;

export function StreetMap({ region, markers = [], onMove, onRest }: MapProps) {
  // A text, so that a new `region` object with the same centre does not count as a change.
  const given = `${region.latitude},${region.longitude}`;
  const [dragged, setDragged] = useState<{ from: string; centre: MapPoint }>();
  // Set while rendering, so React renders again before the outdated centre is seen. A drag in
  // progress goes on, because `grip` is left alone.
  if (dragged && dragged.from !== given) setDragged(undefined);
  const { latitude, longitude } = dragged?.centre ?? region;
  const grip = useRef<MapPoint & { x: number; y: number }>(undefined);
  // Pixels per degree, as if the map were 400 wide: a `longitudeDelta` of 0.01 gives 40000.
  const scale = NOMINAL_WIDTH / region.longitudeDelta;

  // Offered anew for each centre, since the function keeps the values of its own render.
  useEffect(() => offerControls('map', { centre: () => ({ latitude, longitude }) }), [latitude, longitude]);

  // Measures from the start of the press, so rounding does not add up. At a scale of 40000, 80
  // pixels to the right lower the longitude by 0.002, and 80 down raise the latitude by as much:
  // the ground goes with the pointer. Without a press it answers undefined, so hovering moves
  // nothing.
  function follow({ clientX, clientY }: PointerEvent) {
    if (!grip.current) return undefined;
    const centre = {
      latitude: grip.current.latitude + (clientY - grip.current.y) / scale,
      longitude: grip.current.longitude - (clientX - grip.current.x) / scale,
    };
    setDragged({ from: given, centre });
    return { ...region, ...centre };
  }

  // A cancelled press brings no last position, so the centre drawn at present is reported.
  function letGo(moved?: MapProps['region']) {
    if (grip.current) onRest?.(moved ?? { ...region, latitude, longitude });
    grip.current = undefined;
  }

  return (
    <div
      data-testid="Map"
      style={{
        ...ground,
        backgroundPosition: `${fromMiddle((-longitude * scale) % TILE)} ${fromMiddle((latitude * scale) % TILE)}`,
      }}
      onPointerDown={event => {
        // Moves and the release still arrive here when the pointer leaves the map; otherwise
        // `grip` could stay set.
        event.currentTarget.setPointerCapture(event.pointerId);
        grip.current = { latitude, longitude, x: event.clientX, y: event.clientY };
      }}
      onPointerMove={event => {
        const moved = follow(event);
        if (moved) onMove?.(moved, true);
      }}
      onPointerUp={event => letGo(follow(event))}
      onPointerCancel={() => letGo()}
    >
      {markers.map(marker => (
        <div
          key={marker.id}
          style={{
            position: 'absolute',
            left: fromMiddle((marker.longitude - longitude) * scale),
            top: fromMiddle((latitude - marker.latitude) * scale),
            transform: 'translate(-50%, -100%)',
            pointerEvents: 'none',
          }}
        >
          {marker.view}
        </div>
      ))}
    </div>
  );
}
