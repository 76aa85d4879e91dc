import { memo } from 'react';
import { View } from 'react-native';
import { List, METRICS, sheet } from '@/components';
import { getDisabled } from '@/features/catalogue/addOnRules';
import { hasNothingLeft } from '@/features/catalogue/flashSale/stock';
import { CardAddonRoduz } from '@/features/catalogue/views/CardAddonRoduz';
import { CardCampaignFlashSale } from '@/features/catalogue/views/CardCampaignFlashSale';
import type { Language } from '@/languages/types';
import type { ProductId, ToppingCategory, ToppingItem, ToppingMap } from '@/store/catalogueRecords';
import type { FlashSaleBanner, FlashSaleItem } from '@/store/slices/flashsale';
import type { OrderCart } from '@/store/slices/order';
import { isEmpty } from '@/utils/values';
import { OptionalHeading } from './OptionalHeading';

type Props = {
  /** Placeholders show while it is empty. */
  data?: ToppingMap;
  cart?: Pick<OrderCart, 'addon'>;
  dataCategory?: Record<string, ToppingCategory> | null;
  lang?: Language;
  sale?: FlashSaleBanner;
  toppingDataFS?: Record<string, FlashSaleItem>;
  onPress?: (id: ProductId) => unknown;
  navigateToFlashSalePage?: () => unknown;
};

const PLACEHOLDERS = Array<ToppingItem | undefined>(6).fill(undefined);

export const AddonListRoduz = memo(function AddonListRoduz(props: Props) {
  const { data = {}, cart, dataCategory, lang, sale, toppingDataFS = {}, onPress } = props;
  const addOns = Object.values(data);
  return (
    <View>
      <OptionalHeading title="roduz.addon.titleAddon" desc="roduz.addon.descAddon" />
      {sale && !isEmpty(toppingDataFS) && (
        <View style={styles.sale}>
          <CardCampaignFlashSale
            isTopping
            dataFlashSale={sale}
            isSoldOut={hasNothingLeft(toppingDataFS)}
            onPress={props.navigateToFlashSalePage}
          />
        </View>
      )}
      <List<ToppingItem | undefined>
        horizontal
        testID="JoinToppings"
        showsHorizontalScrollIndicator={false}
        data={addOns.length > 0 ? addOns : PLACEHOLDERS}
        keyExtractor={(_, position) => String(position)}
        contentContainerStyle={styles.row}
        renderItem={({ item }) => (
          <CardAddonRoduz
            item={item}
            lang={lang}
            isSelected={item && Boolean(cart?.addon?.[item.id])}
            isDisable={item && getDisabled(item, addOns, cart?.addon, dataCategory).isDisabled}
            onPress={onPress}
          />
        )}
      />
    </View>
  );
});

const { xs, s, m } = METRICS.gutter;

const styles = sheet({
  sale: { marginHorizontal: m, marginBottom: s },
  row: { paddingLeft: m, paddingRight: s, paddingBottom: xs },
});
