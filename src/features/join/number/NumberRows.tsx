import type { PhoneNumberOffer } from '@/store/slices/phone';
import { SelectorPhoneNumber, type NumberRowProps } from '../views/SelectorPhoneNumber';

type Props = Omit<NumberRowProps, 'msisdn' | 'msisdnDisplay' | 'index'> & { numbers: PhoneNumberOffer[] };

const PLACEHOLDERS = [0, 1, 2, 3, 4];

export function NumberRows({ numbers, ...row }: Props) {
  if (numbers.length === 0) return PLACEHOLDERS.map(index => <SelectorPhoneNumber key={index} />);
  return numbers.map(({ msisdn, display_msisdn }, index) => (
    <SelectorPhoneNumber key={msisdn} {...row} index={index} msisdn={msisdn} msisdnDisplay={display_msisdn} />
  ));
}
