import { View } from 'react-native';
import { Icon } from '@/components/controls/Icon';
import { Pressable, type PressableProps } from '@/components/controls/Pressable';
import { Text } from '@/components/controls/Text';
import { Color, METRICS, moderateScale, sheet, Theme } from '@/components/theme';

type Props = Pick<PressableProps, 'onPress'> & { color?: string };

export function ButtonShare({ onPress, color = 'orange' }: Props) {
  const ink = color === 'orange' ? Color.freshOrange100 : Theme.primary();
  return (
    <Pressable onPress={onPress} style={styles.row}>
      <View style={styles.badge}>
        <Icon name="kv-share-socmed" size={moderateScale(16)} color={ink} />
      </View>
      <Text caption lg bold underline color={ink} text="gift.text.share" />
    </Pressable>
  );
}

const BADGE = moderateScale(28);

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
});
