import { useEffect, useId, useSyncExternalStore, type CSSProperties } from 'react';
import { useWindowDimensions } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { isIos } from '../platform';
import { isDriven, standInSetting } from '../standIn';
import type * as Phone from './index';

/** Journeys have the whole window, unless they set `{ systemBars: true }`. */
const hasBars = standInSetting<boolean>('systemBars') ?? !isDriven();

type Ink = { style: 'light' | 'dark' };

let inks: (Ink & { id: string })[] = [];
const listeners = new Set<() => void>();

function setInks(next: typeof inks) {
  inks = next;
  listeners.forEach(listener => listener());
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** As on a phone, the one mounted last wins. */
export function StatusBar({ style }: Ink) {
  const id = useId();
  useEffect(() => {
    const isKnown = inks.some(ink => ink.id === id);
    setInks(isKnown ? inks.map(ink => (ink.id === id ? { id, style } : ink)) : [...inks, { id, style }]);
  }, [id, style]);
  useEffect(() => () => setInks(inks.filter(ink => ink.id !== id)), [id]);
  return null;
}

/** An Android phone with three buttons, an iPhone with a notch, or a small one with a home button. */
function insetsOf(height: number) {
  const [top, bottom] = !hasBars ? [0, 0] : !isIos ? [24, 48] : height >= 780 ? [47, 34] : [20, 0];
  return { top, bottom, left: 0, right: 0 };
}

const clock = (color: string) =>
  `<text x="${isIos ? 28 : 16}" y="16" font-family="sans-serif" font-weight="600" font-size="14" fill="${color}">9:41</text>`;

const battery = (color: string) =>
  `<rect x="1" y="5" width="22" height="11" rx="3" fill="none" stroke="${color}"/><rect x="3" y="7" width="15" height="7" rx="1" fill="${color}"/>`;

// As pictures, since the clock is no text of the app's.
const picture = (width: number, drawing: string) =>
  `url('data:image/svg+xml,${encodeURIComponent(`<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="22">${drawing}</svg>`)}')`;

const edge: CSSProperties = { position: 'absolute', left: 0, right: 0, backgroundRepeat: 'no-repeat' };

function Bars({ top, bottom }: { top: number; bottom: number }) {
  const color = useSyncExternalStore(subscribe, () => inks.at(-1)?.style) === 'dark' ? 'black' : 'white';
  const statusBar = {
    ...edge,
    top: 0,
    height: top,
    backgroundImage: `${picture(80, clock(color))}, ${picture(40, battery(color))}`,
    backgroundPosition: 'left center, right center',
  };
  const navigationBar = { ...edge, bottom: 0, height: bottom, display: 'flex', justifyContent: 'space-evenly' };
  const grey = { fill: 'none', stroke: '#8a93a3', strokeWidth: 2 };

  return (
    <>
      <div data-testid="status-bar" style={statusBar} />
      {isIos ? (
        <div style={{ ...navigationBar, pointerEvents: 'none', alignItems: 'end' }}>
          {bottom > 0 && (
            <div style={{ width: 134, height: 5, marginBottom: 8, borderRadius: 3, background: '#8a93a3' }} />
          )}
        </div>
      ) : (
        <div data-testid="navigation-bar" style={navigationBar}>
          <svg width="48" height="48" onClick={() => history.back()}>
            <path d="M29 17v14l-12-7z" {...grey} />
          </svg>
          <svg width="48" height="48">
            <circle cx="24" cy="24" r="7" {...grey} />
          </svg>
          <svg width="48" height="48">
            <rect x="18" y="18" width="12" height="12" {...grey} />
          </svg>
        </div>
      )}
    </>
  );
}

export const SystemBars: typeof Phone.SystemBars = ({ children }) => {
  const insets = insetsOf(useWindowDimensions().height);
  return (
    <SafeAreaInsetsContext value={insets}>
      {children}
      {hasBars && <Bars {...insets} />}
    </SafeAreaInsetsContext>
  );
};
