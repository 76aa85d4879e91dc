/*
 * Stacks an untranslated name over an optional size, which `sizeText` words in the current
 * language. `numberOfLines` limits the name but not the size, and without a `size` the second text
 * is left out.
 */
import { View } from 'react-native';
import { Color, sheet, Text } from '@/components';
import { useLanguage } from '@/store/hooks';
import { sizeText, type OwnSize } from '../ownSize';

type Props = { name?: string; size?: OwnSize; numberOfLines?: number };

export function LineName({ name, size, numberOfLines }: Props) {
  const language = useLanguage();
  return (
    <View style={styles.words}>
      <Text translate={false} numberOfLines={numberOfLines}>
        {name}
      </Text>
      {size && (
        <Text caption lg translate={false} color={Color.grey75}>
          {sizeText(size, language)}
        </Text>
      )}
    </View>
  );
}

const styles = sheet({ words: { flex: 1 } });
