/*
 * Shows a linked wallet as a method card, with its link state, its balance and a mark or a reload
 * button at the end. `CardLinkPayment` derives a few flags from its props, and these decide which
 * of the parts from `methodParts` appear. While it loads, a skeleton takes the place of the
 * balance, and both the mark and the reload button are held back.
 */
import { View } from 'react-native';
import { Color, FONTS, Icon, moderateScale, Pressable, sheet, Skeleton } from '@/components';
import { transformText } from '@/languages/languageHelper';
import { useLanguage } from '@/store/hooks';
import { MethodBalance, MethodCard, MethodFace, methodStyles, ReloadButton, type MethodPicture } from './methodParts';

interface Props {
  title?: string;
  /** A web address, a picture's key or a picture. */
  image?: MethodPicture;
  verified?: boolean;
  preferred?: boolean;
  isNeedRelink?: boolean;
  isLoading?: boolean;
  withBalance?: boolean;
  /** "ERROR" after a failed read. */
  balance?: number | string | null;
  withRightIcon?: boolean;
  onPress?: () => unknown;
  reloadBalance?: () => unknown;
}

/**
 * A needed relink is named first, even for a wallet that is verified.
 */
function linkState({ isNeedRelink, verified }: Props) {
  if (isNeedRelink) return 'linkPayment.shortDesc.refresh';
  return verified ? 'linkPayment.item.connected' : 'linkPayment.item.needVerification';
}

export function CardLinkPayment(props: Props) {
  const { image, isNeedRelink, isLoading, balance, withRightIcon = true, onPress } = props;
  const language = useLanguage();
  // "12500.75" gives 12500, while "ERROR", null and undefined give NaN. A balance of 0 is a
  // number, so it is shown.
  const amount = parseInt(String(balance), 10);
  const hasIcon = withRightIcon && !isLoading;
  const hasBalance = props.withBalance && !Number.isNaN(amount);
  // A wallet asked to show a balance that can't be read offers a reload. With a relink due, the
  // same button calls `onPress` instead of `reloadBalance`. The mark's column stays in the row,
  // empty, to keep room beneath the button.
  const needsReload = isNeedRelink || (props.withBalance && !hasBalance);

  return (
    <MethodCard>
      <Pressable hitSlop={0} onPress={() => onPress?.()} style={methodStyles.row}>
        <MethodFace
          image={typeof image === 'string' && image.includes('http') ? { uri: image } : image}
          title={props.title}
          caption={isLoading ? '' : transformText(linkState(props), language)}
          captionColor={isNeedRelink ? Color.lightRed : undefined}
        />
        {isLoading ? (
          <Skeleton width={moderateScale(80)} height={moderateScale(24)} radius={5} style={styles.faint} />
        ) : (
          hasBalance && !isNeedRelink && <MethodBalance amount={amount} />
        )}
        {hasIcon && <View style={methodStyles.mark}>{!needsReload && <LinkMark {...props} />}</View>}
      </Pressable>
      {hasIcon && needsReload && <ReloadButton onPress={isNeedRelink ? onPress : props.reloadBalance} />}
    </MethodCard>
  );
}

/**
 * Unverified wallets get an arrow. Verified ones get a check, on blue if preferred and on grey
 * otherwise.
 */
export function LinkMark({ verified, preferred }: Props) {
  if (!verified) return <Icon name="kv-arrow-right" size={moderateScale(22)} />;
  return (
    <View style={[styles.badge, preferred && styles.preferred]}>
      <Icon name="kv-check" size={FONTS.size.XXS} color={Color.white} />
    </View>
  );
}

const styles = sheet({
  faint: { opacity: 0.5 },
  badge: {
    width: moderateScale(22),
    height: moderateScale(22),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: moderateScale(11),
    backgroundColor: Color.grey25,
  },
  preferred: { backgroundColor: Color.skyBlue100 },
});
