/*
 * Draws one e-wallet as a payment card with picture, balance and radio button, plus a description
 * once it is selected. Two kinds of trouble are kept apart: `isError` changes what a press
 * reports, while a failed balance read changes only the display. Either one puts a reload button
 * in place of the radio button, unless the balance is loading.
 */
import { View } from 'react-native';
import { Color, Pressable, RadioButton } from '@/components';
import {
  MaintenanceVeil,
  MethodBalance,
  MethodCard,
  MethodDescription,
  MethodFace,
  MethodPlaceholder,
  methodStyles,
  ReloadButton,
  type MethodPicture,
} from '@/features/payment/views/methodParts';
import { methodTestId } from './methodParts';

/** A wallet in error is named only, so it cannot become the order's method. */
export type PressedWallet = { name: string; url?: string; type?: string };

interface Props {
  /** Empty while the methods load. */
  url?: string;
  value?: string;
  title?: string;
  image?: MethodPicture;
  shortDesc?: string | null;
  description?: string | null;
  /** Empty before the first read, "ERROR" after a failed one. */
  credits?: number | '' | 'ERROR' | null;
  isError?: boolean;
  isSelected?: boolean;
  isMaintenance?: boolean;
  isLoadingBalance?: boolean;
  isShowCreditCaption?: boolean;
  onPress?: (wallet?: PressedWallet) => unknown;
  reloadBalance?: () => unknown;
}

export function CardEwallet(props: Props) {
  // The default of 0 replaces undefined only, so null goes on to the balance as no amount.
  const { url, value = '', title = '', credits = 0, isError, isSelected, isMaintenance, isLoadingBalance } = props;
  if (!url) return <MethodPlaceholder />;

  const hasFailed = isError || credits === 'ERROR';

  function press() {
    // The error comes first because such a wallet may still have a `value`, and reporting its type
    // would let it be chosen.
    if (isError) props.onPress?.({ name: title });
    else if (value) props.onPress?.({ url, type: value, name: title });
    else props.onPress?.();
  }

  // Empty credits count as loading, whereas 0 is passed on as an amount. The reload button lies
  // outside the row's pressable, so pressing it does not choose the wallet.
  return (
    <MethodCard isSelected={isSelected}>
      <View>
        <Pressable
          name={methodTestId(value)}
          hitSlop={0}
          disabled={isMaintenance}
          onPress={press}
          style={methodStyles.row}
        >
          <MethodFace
            image={props.image}
            isContentIcon={url === 'va'}
            title={title}
            caption={props.shortDesc}
            captionColor={isError ? Color.lightRed : undefined}
          />
          <MethodBalance
            amount={hasFailed ? null : credits}
            isLoading={isLoadingBalance || credits === ''}
            hasCaption={props.isShowCreditCaption}
          />
          <View style={methodStyles.mark}>
            {!isLoadingBalance && !hasFailed && <RadioButton isSelected={isSelected} />}
          </View>
        </Pressable>
        {!isLoadingBalance && hasFailed && <ReloadButton disabled={isMaintenance} onPress={props.reloadBalance} />}
        {isMaintenance && <MaintenanceVeil />}
      </View>
      {isSelected && <MethodDescription description={props.description} />}
    </MethodCard>
  );
}
