import { Color, Text } from '@/components';
import type { CodeVerdict } from '../useCodeSearch';
import { VoucherSkeleton } from './VoucherSkeleton';

/** In the place of the voucher that a code stands for. */
export function SearchProgress({ isLoading, verdict }: { isLoading: boolean; verdict?: CodeVerdict }) {
  if (isLoading) return <VoucherSkeleton />;
  return verdict === 'unchecked' && <Text caption lg role="alert" color={Color.grey100} text="text.codeUnchecked" />;
}
