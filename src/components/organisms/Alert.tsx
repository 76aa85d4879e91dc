import { View } from 'react-native';
import { Image } from '@/components/controls/Image';
import { Pressable, type PressableProps } from '@/components/controls/Pressable';
import { Text } from '@/components/controls/Text';
import { Color, METRICS, moderateScale, sheet } from '@/components/theme';
import type { ContentIconKey } from '@/components/theme/contentIcons';
import type { PictureKey } from '@/components/theme/pictures';
import type { TextKey } from '@/languages/types';

type Props = {
  title?: TextKey | '';
  button?: TextKey | '';
  iconLeft?: ContentIconKey | PictureKey | '';
  contentIcon?: boolean;
  bgColor?: string;
  border?: string;
  borderPosition?: 'all' | 'bottom';
  borderRadius?: number;
  onPressButton?: PressableProps['onPress'];
};

export function Alert(props: Props) {
  const { title, button, iconLeft, contentIcon = true, borderPosition = 'all', borderRadius = 8 } = props;
  const { bgColor = 'rgba(255, 231, 225, 1)', border = Color.red } = props;
  const look = { backgroundColor: bgColor, borderColor: border, borderRadius: moderateScale(borderRadius) };

  return (
    <View role="alert" style={[styles.bar, borders[borderPosition], look]}>
      {iconLeft ? <Image source={iconLeft} contentIcon={contentIcon} style={styles.icon} /> : null}
      <View style={styles.notice}>
        <Text caption lg color={Color.grey100} text={title} style={styles.title} />
      </View>
      {button ? (
        <Pressable onPress={props.onPressButton}>
          <Text sm bold color={Color.skyBlue100} text={button} style={styles.button} />
        </Pressable>
      ) : null}
    </View>
  );
}

const borders = sheet({ all: { borderWidth: moderateScale(1) }, bottom: { borderBottomWidth: moderateScale(1) } });

const styles = sheet({
  bar: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: METRICS.gutter.xs,
    paddingVertical: METRICS.gutter.xs,
    paddingHorizontal: METRICS.gutter.s,
  },
  icon: { width: moderateScale(24), height: moderateScale(24) },
  notice: { flex: 1 },
  title: { lineHeight: moderateScale(16) },
  button: { lineHeight: moderateScale(19) },
});
