import type { ReactNode } from 'react';
import { DetailPage, ValueRows } from '../detail/blocks';

export function NonTelcoDetail({ children }: { children?: ReactNode }) {
  return <DetailPage>{children}</DetailPage>;
}

NonTelcoDetail.Values = ValueRows;
