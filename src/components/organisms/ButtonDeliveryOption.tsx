import { View } from 'react-native';
import type { TextKey } from '@/languages/types';
import { Icon } from '../controls/Icon';
import { Image } from '../controls/Image';
import { Pressable } from '../controls/Pressable';
import { Text } from '../controls/Text';
import { Color, FONTS, METRICS, moderateScale, sheet } from '../theme';
import type { ContentIconKey } from '../theme/contentIcons';
import { Panel } from './Panel';

interface Props {
  imageSrc: ContentIconKey;
  title: TextKey;
  /** Already in the user's language. */
  desc?: string;
  name?: string;
  onPress?: () => unknown;
}

export function ButtonDeliveryOption({ imageSrc, title, desc, name, onPress }: Props) {
  return (
    <Panel>
      <Pressable name={name} onPress={() => onPress?.()} style={styles.row}>
        <Image contentIcon source={imageSrc} resizeMode="contain" style={styles.picture} />
        <View style={styles.words}>
          <Text md bold text={title} />
          <Text translate={false} caption lg color={Color.grey75}>
            {desc}
          </Text>
        </View>
        <Icon name="kv-arrow-right" size={FONTS.size.XXL} />
      </Pressable>
    </Panel>
  );
}

const styles = sheet({
  row: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(12), padding: METRICS.gutter.s },
  picture: { width: moderateScale(40), height: moderateScale(40) },
  words: { flex: 1, gap: moderateScale(2) },
});
