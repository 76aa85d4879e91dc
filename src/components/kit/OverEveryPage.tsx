import { NavigationContext } from '@react-navigation/native';
import type { ReactNode } from 'react';

/** For an overlay that belongs to no page, though one holds it: it stays while another page covers that one. */
export const OverEveryPage = ({ children }: { children: ReactNode }) => (
  <NavigationContext value={undefined}>{children}</NavigationContext>
);
