/*
 * Shows the toppings of one category in a sheet over the page. The caller owns both the visibility
 * and the list, so choosing or closing only calls back, and nothing here hides the sheet. Heading
 * and description come from the toppings themselves, and the rows are left to
 * AutorenewalToppingList.
 */
import { View } from 'react-native';
import { Color, METRICS, moderateScale, Overlay, ScrollView, sheet, Text, useWindowInsets } from '@/components';
import { SheetHeading } from '@/features/renew/toppings/SheetHeading';
import type { Language } from '@/languages/types';
import type { AutorenewalTopping } from '@/store/slices/autorenewal';
import { AutorenewalToppingList } from './AutorenewalToppingList';

type Props = {
  visible: boolean;
  /**
   * Expected to hold toppings of a single category, as only the first one is asked for the
   * heading.
   */
  addOnList: AutorenewalTopping[];
  activeLanguage: Language;
  onSelectTopping: (topping: AutorenewalTopping) => unknown;
  onRequestClose: () => unknown;
};

export function AutorenewalModalToppingList({ visible, addOnList, activeLanguage, ...props }: Props) {
  // The top inset pushes the panel down by itself plus a scaled 40, leaving a strip of backdrop
  // visible. The bottom one pads the end of the scrolled content, so the last card can be moved
  // clear of the edge.
  const { top, bottom } = useWindowInsets();
  // An empty list gives undefined, so the heading is blank and the description is left out instead
  // of failing.
  const category = addOnList.at(0)?.category;

  return (
    <Overlay
      visible={visible}
      placement="fill"
      animation="fade"
      backdropColor={Color.darkTransparent50}
      label={category?.title}
      testID="AutorenewalToppings"
      onRequestClose={props.onRequestClose}
    >
      <View style={[styles.panel, { marginTop: top + moderateScale(40) }]}>
        <View style={styles.header}>
          <SheetHeading onClose={props.onRequestClose}>
            <Text translate={false} h3 role="heading">
              {category?.title}
            </Text>
          </SheetHeading>
          {!!category?.desc && (
            <Text translate={false} color={Color.grey75}>
              {category.desc}
            </Text>
          )}
        </View>
        <ScrollView
          showsVerticalScrollIndicator={false}
          contentContainerStyle={[styles.list, { paddingBottom: bottom + s }]}
        >
          <AutorenewalToppingList
            dataList={addOnList}
            activeLanguage={activeLanguage}
            selectHandler={props.onSelectTopping}
          />
        </ScrollView>
      </View>
    </Overlay>
  );
}

/**
 * The component above also reads s. That works because it runs only after the whole module has
 * been evaluated.
 */
const { xxxs, s, m } = METRICS.gutter;
const RADIUS = moderateScale(16);

/**
 * The panel clips its content, without which the scrolled cards would show past the rounded
 * corners.
 */
const styles = sheet({
  panel: {
    flex: 1,
    overflow: 'hidden',
    borderTopLeftRadius: RADIUS,
    borderTopRightRadius: RADIUS,
    backgroundColor: Color.grey15,
    pointerEvents: 'auto',
  },
  header: { gap: xxxs, padding: m, paddingBottom: s },
  list: { paddingHorizontal: s, paddingTop: xxxs },
});
