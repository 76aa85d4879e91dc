/*
 * Lays its children out in one horizontal row without a scroll indicator, able to scroll inside
 * another scroll view.
 */
import type { ReactNode } from 'react';
import { ScrollView } from '@/components';
import { hubLook } from './hubLook';

export const HubRow = ({ children }: { children: ReactNode }) => (
  <ScrollView
    horizontal
    nestedScrollEnabled
    showsHorizontalScrollIndicator={false}
    style={hubLook.row}
    contentContainerStyle={hubLook.rowContent}
  >
    {children}
  </ScrollView>
);
