import { memo } from 'react';
import { View } from 'react-native';
import { Color, Image, METRICS, moderateScale, Pressable, sheet, Skeleton, Text } from '@/components';
import { CARD_RADIUS } from './parts/Card';
import type { ToppingGroupSelection } from './parts/toppingSelection';

type Props = {
  name?: string;
  title?: string;
  imageUri?: string;
  /** What a tap does in edit mode. */
  type?: 'default' | 'add' | 'remove';
  isEdit?: boolean;
  disabled?: boolean;
  onPress?: (selection: ToppingGroupSelection) => unknown;
};

export const CardToppingGroup = memo(function CardToppingGroup(props: Props) {
  const { name = '', title = '', imageUri, type = 'default', isEdit, disabled, onPress } = props;
  if (!name) return <Skeleton width={TILE} height={TILE} radius={20} style={[styles.group, styles.waiting]} />;

  const isAdd = type === 'add';
  return (
    <Pressable
      name={`Topping${name}`}
      disabled={disabled}
      onPress={() => onPress?.({ name, title, image: imageUri ?? '', isRecommendation: false })}
      style={({ pressed }) => [styles.group, pressed && styles.pressed]}
    >
      <View style={styles.tile}>
        <Image source={{ uri: imageUri }} resizeMode="contain" style={styles.picture} />
      </View>
      <Text translate={false} caption md center numberOfLines={2}>
        {title}
      </Text>
      {isEdit && type !== 'default' && (
        <View style={[styles.badge, { backgroundColor: isAdd ? Color.skyBlue100 : Color.freshOrange100 }]}>
          <Text translate={false} md bold color={Color.white} style={styles.sign}>
            {isAdd ? '+' : '-'}
          </Text>
        </View>
      )}
    </Pressable>
  );
});

export const TILE = moderateScale(58);
const BADGE = moderateScale(20);
export const OVERHANG = moderateScale(7);

const styles = sheet({
  group: { width: TILE + 2 * OVERHANG, gap: METRICS.gutter.xxs, paddingTop: OVERHANG, userSelect: 'none' },
  waiting: { alignItems: 'center' },
  pressed: { transform: [{ scale: 0.95 }] },
  tile: { alignSelf: 'center', borderRadius: CARD_RADIUS, backgroundColor: Color.white, ...METRICS.shadow },
  picture: { width: TILE, height: TILE, borderRadius: CARD_RADIUS },
  badge: {
    position: 'absolute',
    top: 0,
    right: 0,
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    width: BADGE,
    height: BADGE,
    borderRadius: BADGE / 2,
    borderWidth: 1.5,
    borderColor: Color.white,
  },
  sign: { flexShrink: 0, lineHeight: moderateScale(17) },
});
