import type { ImageStyle, StyleProp } from 'react-native';
import { METRICS, moderateScale, sheet } from '@/components/theme';
import type { ContentIconKey } from '@/components/theme/contentIcons';
import { isIos } from '@/libraries/platform';
import { Image } from './Image';
import { Pressable } from './Pressable';

interface Props {
  onPress?: () => void;
  icon?: ContentIconKey | '';
  name?: string;
  imageStyle?: StyleProp<ImageStyle>;
  /** What covers the lower edge of its parent. */
  bottom?: number;
}

export function FloatingChat({ onPress, icon, name, imageStyle, bottom = 0 }: Props) {
  return (
    <Pressable name={name} spoken="popup.button.chatMiora" onPress={onPress} style={[styles.button, { bottom }]}>
      <Image contentIcon source={icon || 'kv-miora-chat'} resizeMode="contain" style={[styles.picture, imageStyle]} />
    </Pressable>
  );
}

const styles = sheet({
  button: {
    position: 'absolute',
    right: 0,
    marginRight: METRICS.gutter.s,
    marginBottom: METRICS.gutter.xs,
    // An iPhone's shadow follows the picture, a browser's the view's outline. Android casts none from a clear view.
    borderRadius: METRICS.gutter.xl,
    ...(isIos ? METRICS.shadow : { elevation: METRICS.shadow.elevation }),
  },
  picture: { width: moderateScale(90), height: moderateScale(64), flexShrink: 1 },
});
