import { createContext, type ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** From the lowest to the highest. Within a level, what opened last lies on top. */
const levels = ['sheet', 'loading', 'popup', 'notice'] as const;

export type OverlayOptions = {
  /** "loading" takes no focus, and stops touches and all keys but the back key; a "notice" stops nothing. */
  level?: (typeof levels)[number];
  /** "bottom" keeps clear of the status bar, "center" of all the phone's edges, "fill" of none. */
  placement?: 'bottom' | 'center' | 'fill';
  animation?: 'fade' | 'slide' | 'none';
  backdropColor?: string;
  /** The back key. Without it the key does nothing while the overlay is on top. */
  onRequestClose?: () => unknown;
  onBackdropPress?: () => unknown;
  onShown?: () => unknown;
  /** What a screen reader calls the overlay. */
  label?: string;
  testID?: string;
  backdropTestID?: string;
  /** Laid over the view that holds the children. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** "away" while another page is in front of its own: it shows nothing, but keeps what was done in it. */
export type OverlayEntry = OverlayOptions & { id: string; state: 'open' | 'away' | 'closing' };

const rank = ({ level = 'sheet' }: OverlayOptions) => levels.indexOf(level);

export const covers = (entry: OverlayEntry) => entry.state === 'open' && entry.level !== 'notice';
export const takesFocus = (entry: OverlayEntry) => covers(entry) && entry.level !== 'loading';

export function createOverlayStack() {
  let entries: OverlayEntry[] = [];
  const listeners = new Set<() => void>();

  const isHeld = (id: string) => entries.some(entry => entry.id === id && entry.state !== 'closing');

  function publish(next: OverlayEntry[]) {
    entries = next;
    listeners.forEach(listener => listener());
  }

  return {
    read: () => entries,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    show(id: string, options: OverlayOptions, isInFront: boolean) {
      if (!isInFront && !isHeld(id)) return;
      const shown: OverlayEntry = { ...options, id, state: isInFront ? 'open' : 'away' };
      const next = isHeld(id)
        ? entries.map(entry => (entry.id === id ? shown : entry))
        : [...entries.filter(entry => entry.id !== id), shown];
      publish(next.sort((a, b) => rank(a) - rank(b)));
    },
    /** The entry stays, with what it showed last, until it has moved out. */
    close(id: string) {
      if (isHeld(id)) publish(entries.map(entry => (entry.id === id ? { ...entry, state: 'closing' } : entry)));
    },
    remove(id: string) {
      if (!isHeld(id)) publish(entries.filter(entry => entry.id !== id));
    },
  };
}

export type OverlayStack = ReturnType<typeof createOverlayStack>;

export const OverlayStackContext = createContext<OverlayStack | null>(null);
