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
  onHidden?: () => unknown;
  /** What a screen reader calls the overlay. */
  label?: string;
  testID?: string;
  backdropTestID?: string;
  /** Laid over the view that holds the children. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

export type OverlayEntry = OverlayOptions & { id: string; isOpen: boolean };

const rank = ({ level = 'sheet' }: OverlayOptions) => levels.indexOf(level);

export const covers = (entry: OverlayEntry) => entry.isOpen && entry.level !== 'notice';
export const takesFocus = (entry: OverlayEntry) => covers(entry) && entry.level !== 'loading';

export function createOverlayStack() {
  let entries: OverlayEntry[] = [];
  const listeners = new Set<() => void>();

  const isOpen = (id: string) => entries.some(entry => entry.id === id && entry.isOpen);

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
    show(id: string, options: OverlayOptions) {
      const shown = { ...options, id, isOpen: true };
      const next = isOpen(id)
        ? entries.map(entry => (entry.id === id ? shown : entry))
        : [...entries.filter(entry => entry.id !== id), shown];
      publish(next.sort((a, b) => rank(a) - rank(b)));
    },
    /** The entry stays, with what it showed last, until it has moved out. */
    close(id: string) {
      if (isOpen(id)) publish(entries.map(entry => (entry.id === id ? { ...entry, isOpen: false } : entry)));
    },
    remove(id: string) {
      if (!isOpen(id)) publish(entries.filter(entry => entry.id !== id));
    },
  };
}

export type OverlayStack = ReturnType<typeof createOverlayStack>;

export const OverlayStackContext = createContext<OverlayStack | null>(null);
