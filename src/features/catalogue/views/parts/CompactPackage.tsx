import { View } from 'react-native';
import { METRICS, sheet, useSpokenName } from '@/components';
import { Card } from './Card';
import { layout } from './layout';
import { SelectMark } from './marks';
import { Price } from './Price';
import { QuotaLine } from './QuotaLine';
import { Blurb, Title } from './words';

type Props = { name: string; title?: string; quota: string; validity?: string; blurb?: string; price?: number };

/** A package that is already chosen. */
export function CompactPackage({ name, title, quota, validity, blurb, price }: Props) {
  return (
    <Card isPatterned contentStyle={styles.content}>
      <Title lines={2}>{title}</Title>
      <QuotaLine quota={quota} validity={validity} />
      <Blurb lines={0}>{blurb}</Blurb>
      <View style={layout.footer}>
        <Price value={price} />
        <View testID={name} accessibilityLabel={useSpokenName(name)}>
          <SelectMark isSelected size={32} />
        </View>
      </View>
    </Card>
  );
}

const styles = sheet({
  content: { padding: METRICS.gutter.s },
});
