import { View, type StyleProp, type ViewStyle } from 'react-native';
import {
  Color,
  Icon,
  Image,
  METRICS,
  moderateScale,
  Pressable,
  sheet,
  Text,
  Theme,
  type Glyph,
  type PictureSource,
} from '@/components';

type Props = {
  image?: PictureSource | 'kv-notif-update';
  title?: string;
  expiredDate?: string;
  isUsed?: boolean;
  icon?: Glyph | '';
  onPress?: () => unknown;
  style?: StyleProp<ViewStyle>;
};

export function CardVoucher({ image, title = '', expiredDate = '', isUsed = false, icon, onPress, style }: Props) {
  return (
    <Pressable name="CardVoucher" disabled={!onPress} onPress={onPress} style={[styles.card, style]}>
      <Image contentIcon source={image || 'kv-ampliro-gimbal'} resizeMode="contain" style={styles.picture} />
      <View style={styles.words}>
        <Text translate={false} bold>
          {title}
        </Text>
        {expiredDate !== '-' && (
          <Text
            caption
            lg
            color={Color.grey75}
            text={isUsed ? 'reward.voucher.redeemed' : 'reward.voucher.expired'}
            params={{ expiredDate }}
          />
        )}
      </View>
      {onPress && <Icon name={icon || 'kv-arrow-right'} size={moderateScale(24)} color={Color.grey50} />}
    </Pressable>
  );
}

const { xxs, s } = METRICS.gutter;

const styles = sheet({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: s,
    width: '100%',
    marginBottom: s,
    padding: s,
    borderRadius: 10,
    backgroundColor: Theme.light,
    ...METRICS.dynamicShadow(2),
  },
  picture: { width: moderateScale(64), height: moderateScale(64) },
  words: { flex: 1, gap: xxs },
});
