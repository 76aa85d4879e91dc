import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Color, Icon, METRICS, moderateScale, Number, Pressable, sheet, Text } from '@/components';
import { transformText } from '@/languages/languageHelper';
import type { TextKey } from '@/languages/types';
import { useLanguage } from '@/store/hooks';
import type { BasketLine, LineKind } from '../basket/basketLines';
import { LineName } from './LineName';

const titles: Record<LineKind, TextKey> = {
  nontelco: 'nontelco.basket.title',
  package: 'roduz.basket.package',
  addon: 'roduz.basket.addon',
  credit: 'roduz.basket.credit',
};

interface Props<Line> {
  type: LineKind;
  lines: Line[];
  isEdit?: boolean;
  /** Outside a renewal a package is exchanged, not removed. */
  isVOdazo?: boolean;
  onPress?: (line: Line) => unknown;
}

export function CartSection({ title, children }: { title: TextKey; children: ReactNode }) {
  return (
    <View style={styles.section}>
      <Text caption md bold color={Color.grey75} text={title} />
      {children}
    </View>
  );
}

export function CardItemCart<Line extends BasketLine>({ type, lines, isEdit, isVOdazo, onPress }: Props<Line>) {
  const language = useLanguage();
  if (lines.length === 0) return null;

  const isExchanged = type === 'package' && !isVOdazo;
  const action = transformText(isExchanged ? 'button.editItem' : 'cart.remove', language);

  return (
    <CartSection title={titles[type]}>
      {lines.map((line, index) => {
        const name = type === 'credit' ? transformText('roduz.basket.creditItem', language) : line.name;
        const amount = <Number currency bold value={line.price} textProps={{ md: false }} />;
        return (
          <View key={`${line.key}-${index}`} style={styles.row}>
            <LineName name={name} size={line.size} numberOfLines={type === 'nontelco' ? 2 : 1} />
            {isEdit ? (
              <Pressable
                name={`BasketLine-${type}-${line.key}`}
                accessibilityLabel={`${action} ${name}`}
                hitSlop={0}
                onPress={() => onPress?.(line)}
                style={styles.row}
              >
                {amount}
                <Icon
                  name={isExchanged ? 'kv-edit' : 'kv-delete'}
                  size={moderateScale(16)}
                  color={isExchanged ? Color.skyBlue125 : Color.lightRed}
                />
              </Pressable>
            ) : (
              amount
            )}
          </View>
        );
      })}
    </CartSection>
  );
}

const styles = sheet({
  section: { paddingTop: moderateScale(10) },
  row: { flexDirection: 'row', alignItems: 'center', gap: METRICS.gutter.xs, minHeight: moderateScale(38) },
});
