/*
 * Draws one topping as a row of picture, words and a button to choose it. Without data it draws a
 * skeleton in the same card and layout, so lists can use it as a placeholder by leaving data out.
 * Texts that exist in several languages are picked by the active one, and only the button selects.
 */
import { View } from 'react-native';
import { Button, Color, Image, METRICS, moderateScale, sheet, Skeleton, Text } from '@/components';
import { toppingValidityText } from '@/features/catalogue/displayTexts';
import { Card, CARD_RADIUS } from '@/features/catalogue/views/parts/Card';
import { CornerTags } from '@/features/catalogue/views/parts/ribbons';
import { Blurb } from '@/features/catalogue/views/parts/words';
import type { Language } from '@/languages/types';
import type { AutorenewalTopping } from '@/store/slices/autorenewal';
import { formatToRupiah } from '@/utils/numbers';

type Props = {
  data?: Partial<AutorenewalTopping>;
  activeLanguage?: Language;
  onPress?: (topping: AutorenewalTopping) => unknown;
};

/**
 * The id alone decides, so an id of 0 or an empty one counts as not arrived. The compiler then
 * treats the data as complete, and the code below reads ribbons, unit and description unchecked.
 * Whoever passes an id must therefore pass those too.
 */
const hasArrived = (data?: Partial<AutorenewalTopping>): data is AutorenewalTopping => !!data?.id;

export function CardToppingAutorenewal({ data, activeLanguage = 'id', onPress }: Props) {
  if (!hasArrived(data)) {
    return (
      <Card contentStyle={styles.content}>
        <Skeleton width={PICTURE} height={PICTURE} />
        <View style={styles.words}>
          <Skeleton width={120} height={16} />
        </View>
        <Skeleton circle width={PICTURE} />
      </Card>
    );
  }

  // A missing quota is written as 0. Validity and description are joined by a dot only when both
  // have text, because empty parts are filtered out first: with no description the validity stands
  // alone.
  const { quota, unit, price, validity, description } = data;
  // Ribbons take up room only if at least one has a title. The top padding then grows from a
  // scaled 12 to 28, which works because belowTags comes later in the array and overrides the
  // padding of content.
  return (
    <Card contentStyle={[styles.content, data.ribbons.some(({ title }) => title) && styles.belowTags]}>
      <CornerTags tags={data.ribbons} />
      <Image source={{ uri: data.image }} resizeMode="contain" style={styles.picture} />
      <View style={styles.words}>
        <View style={styles.heading}>
          <Text translate={false} bold>
            {`${quota ?? 0} ${unit[activeLanguage]}`}
          </Text>
          <View style={styles.rule} />
          <Text translate={false} bold>
            {formatToRupiah(price)}
          </Text>
        </View>
        <Blurb>
          {[toppingValidityText({ validity }, activeLanguage), description[activeLanguage]].filter(Boolean).join(' · ')}
        </Blurb>
      </View>
      <Button
        small
        name={`RoduzToppingBtn${data.id}`}
        title="button.choose"
        onPress={() => onPress?.(data)}
        style={styles.button}
      />
    </Card>
  );
}

/**
 * Sizes the picture and its skeleton alike, so the words do not shift when the data arrives.
 */
const PICTURE = moderateScale(56);
const { xs, s } = METRICS.gutter;

/**
 * The words take the width left over by picture and button, and the heading wraps, so a long quota
 * moves the price to a second line.
 */
const styles = sheet({
  content: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(12), padding: moderateScale(12) },
  belowTags: { paddingTop: moderateScale(28) },
  picture: { width: PICTURE, height: PICTURE, borderRadius: CARD_RADIUS },
  words: { flex: 1, gap: moderateScale(2) },
  heading: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: xs },
  button: { minWidth: moderateScale(76), paddingHorizontal: moderateScale(12) },
  rule: { width: 1, height: s, backgroundColor: Color.grey25 },
});
