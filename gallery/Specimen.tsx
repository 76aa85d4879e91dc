import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Text } from '@/components/controls/Text';
import { Color, sheet } from '@/components/theme';

type Props = {
  title: string;
  /** Side by side instead of one under the other. */
  row?: boolean;
  /** On the brand's blue, for what is drawn in white. */
  onBlue?: boolean;
  /** From edge to edge, for what takes the window's width. */
  bare?: boolean;
  children: ReactNode;
};

export function Specimen({ title, row, onBlue, bare, children }: Props) {
  return (
    <View>
      <Text translate={false} caption md bold color={Color.grey75} style={styles.title}>
        {title}
      </Text>
      <View style={[styles.ground, !bare && styles.card, row && styles.row, onBlue && styles.blue]}>{children}</View>
    </View>
  );
}

const styles = sheet({
  title: { marginHorizontal: 16, marginBottom: 6 },
  ground: { gap: 12, backgroundColor: Color.white },
  card: { marginHorizontal: 8, padding: 16, borderRadius: 16 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  blue: { backgroundColor: Color.skyBlue100 },
});
