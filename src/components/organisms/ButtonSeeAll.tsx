import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { Icon } from '@/components/controls/Icon';
import { Pressable, type PressableProps } from '@/components/controls/Pressable';
import { Text } from '@/components/controls/Text';
import { Color, METRICS, sheet } from '@/components/theme';

type Props = Pick<PressableProps, 'onPress'> & {
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  iconStyle?: StyleProp<TextStyle>;
};

export function ButtonSeeAll({ onPress, containerStyle, textStyle, iconStyle }: Props) {
  return (
    <Pressable onPress={onPress} style={[styles.link, containerStyle]}>
      <Text text="button.seeAll" style={[styles.label, textStyle]} />
      <Icon name="kv-forward" color={Color.skyBlue50} style={iconStyle} />
    </Pressable>
  );
}

const styles = sheet({
  link: { flexDirection: 'row', alignItems: 'center' },
  label: { marginRight: METRICS.gutter.xs },
});
