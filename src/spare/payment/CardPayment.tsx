/*
 * Draws one payment method as a card, or, for the value "va", a group that opens to show its
 * banks. It holds no state: a press on the card and a press on a bank go out through separate
 * callbacks, and what is open or selected comes back in through props. The chosen bank is found by
 * comparing its type with that of the order's payment.
 */
import { View } from 'react-native';
import { Color, Icon, moderateScale, Pressable, RadioButton, sheet } from '@/components';
import {
  MaintenanceVeil,
  MethodBalance,
  MethodCard,
  MethodDescription,
  MethodFace,
  MethodPlaceholder,
  methodStyles,
  type MethodPicture,
} from '@/features/payment/views/methodParts';
import type { OrderPayment } from '@/store/slices/order';
import type { PaymentMethod } from '@/store/slices/payment';
import { getBooleanValue } from '@/utils/values';
import { methodTestId } from './methodParts';

/**
 * Compared with `value` to detect the group, and with `url` to choose the kind of icon.
 */
const BANK_GROUP = 'va';

export type PressedMethod = Pick<OrderPayment, 'url' | 'type'>;

interface Props {
  /** Empty while the methods load; "va" for the group of virtual accounts. */
  url?: string;
  /** The payment type, or "va". */
  value?: string;
  title?: string;
  image?: MethodPicture;
  shortDesc?: string | null;
  description?: string | null;
  credits?: number | null;
  isLoadingBalance?: boolean;
  isShowCreditCaption?: boolean;
  isSelected?: boolean;
  isMaintenance?: boolean;
  isExpand?: boolean;
  /**
   * Drawn only while `isExpand` is true.
   */
  listItem?: PaymentMethod[];
  orderPayment?: OrderPayment | null;
  /**
   * Gets no argument when `value` is empty, so handlers must cope with undefined.
   */
  onPress?: (method?: PressedMethod) => unknown;
  onPressItem?: (method: PressedMethod) => unknown;
}

export function CardPayment(props: Props) {
  const { url, value = '', isSelected = false, isMaintenance, isExpand = false, listItem } = props;
  // This makes a bare <CardPayment /> a loading row.
  if (!url) return <MethodPlaceholder />;

  const isGroup = value === BANK_GROUP;
  // A group shows an arrow instead of the radio button and reports its open state, while a single
  // method leaves `aria-expanded` undefined because it has nothing to open. The banks lie outside
  // the upper pressable, so a press on one does not fire the group's own handler, and maintenance
  // of the group disables its head row but not the banks.
  return (
    <MethodCard isSelected={isSelected}>
      <Pressable
        name={methodTestId(value)}
        hitSlop={0}
        aria-expanded={isGroup ? isExpand : undefined}
        disabled={isMaintenance}
        onPress={() => (value ? props.onPress?.({ url, type: value }) : props.onPress?.())}
        style={methodStyles.row}
      >
        <MethodFace
          image={props.image}
          isContentIcon={url === BANK_GROUP}
          title={props.title}
          isTitleKey={isGroup}
          caption={props.shortDesc}
        />
        <MethodBalance
          amount={props.credits}
          isLoading={props.isLoadingBalance}
          hasCaption={props.isShowCreditCaption}
        />
        <View style={methodStyles.mark}>
          {isGroup ? (
            <Icon name={isExpand ? 'kv-arrow-up' : 'kv-arrow-down'} size={moderateScale(22)} />
          ) : (
            <RadioButton isSelected={isSelected} />
          )}
        </View>
        {isMaintenance && <MaintenanceVeil />}
      </Pressable>
      {isExpand &&
        listItem?.map(bank => (
          <Bank key={bank.type} bank={bank} chosenType={props.orderPayment?.type} onPress={props.onPressItem} />
        ))}
      {isSelected && <MethodDescription description={props.description} />}
    </MethodCard>
  );
}

type BankProps = { bank: PaymentMethod; chosenType?: string; onPress: Props['onPressItem'] };

function Bank({ bank, chosenType, onPress }: BankProps) {
  const { name, type, url } = bank;
  // With no type chosen no bank is selected, not even one whose own type is missing.
  const isSelected = !!chosenType && chosenType === type;
  // Each bank has its own flag, so one can be disabled while the others stay open to choice.
  const isMaintenance = getBooleanValue(bank.is_maintenance);

  // The description lies inside the pressable here, so a press on it also chooses the bank. In the
  // card above it lies outside.
  return (
    <Pressable
      name={`VA${name}Id`}
      hitSlop={0}
      disabled={isMaintenance}
      onPress={() => onPress?.({ url, type })}
      style={styles.bank}
    >
      <View style={[methodStyles.row, isSelected && styles.chosen]}>
        <MethodFace
          image={{ uri: bank.image }}
          title={name}
          isTitleKey={type === BANK_GROUP}
          caption={bank.short_description}
          captionColor={isSelected ? Color.grey100 : undefined}
        />
        <RadioButton isSelected={isSelected} />
      </View>
      {isSelected && <MethodDescription description={bank.description} />}
      {isMaintenance && <MaintenanceVeil />}
    </Pressable>
  );
}

const styles = sheet({
  bank: { borderTopWidth: 1, borderTopColor: Color.grey25 },
  chosen: { backgroundColor: Color.grey25 },
});
