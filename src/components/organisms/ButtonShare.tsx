import { View } from 'react-native';
import { Icon } from '@/components/controls/Icon';
import { Image } from '@/components/controls/Image';
import { Pressable, type PressableProps } from '@/components/controls/Pressable';
import { Text } from '@/components/controls/Text';
import { Color, METRICS, moderateScale, sheet, Theme } from '@/components/theme';
import type { PictureKey } from '@/components/theme/pictures';

type Props = Pick<PressableProps, 'onPress'> & {
  color?: string;
  /** In place of the icon. */
  picture?: PictureKey;
};

export function ButtonShare({ onPress, color = 'orange', picture }: Props) {
  const ink = color === 'orange' ? Color.freshOrange100 : Theme.primary();
  return (
    <Pressable onPress={onPress} style={styles.row}>
      <View style={styles.badge}>
        {picture ? (
          <Image source={picture} style={styles.picture} />
        ) : (
          <Icon name="kv-share-socmed" size={PICTURE} color={ink} />
        )}
      </View>
      <Text caption lg bold underline color={ink} text="gift.text.share" />
    </Pressable>
  );
}

const BADGE = moderateScale(28);
const PICTURE = moderateScale(16);

const styles = sheet({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: METRICS.gutter.xs,
    marginHorizontal: METRICS.gutter.m,
  },
  badge: {
    width: BADGE,
    height: BADGE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BADGE / 2,
    backgroundColor: Color.white,
    ...METRICS.dynamicShadow(2),
  },
  picture: { width: PICTURE, height: PICTURE },
});
