import type { ReactNode } from 'react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';

export { StatusBar } from 'expo-status-bar';

/** Stands around the whole app, and tells `useInsets` what the system's bars cover. */
export function SystemBars({ children }: { children: ReactNode }) {
  return <SafeAreaProvider initialMetrics={initialWindowMetrics}>{children}</SafeAreaProvider>;
}
