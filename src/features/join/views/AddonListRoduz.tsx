import { memo } from 'react';
import { View } from 'react-native';
import { List, Loaded, METRICS, sheet, type LoadState } from '@/components';
import { getDisabled } from '@/features/catalogue/addOnRules';
import { hasNothingLeft } from '@/features/catalogue/flashSale/stock';
import { CardCampaignFlashSale } from '@/features/catalogue/views/CardCampaignFlashSale';
import type { Language } from '@/languages/types';
import type { ProductId, ToppingCategory, ToppingItem, ToppingMap } from '@/store/catalogueRecords';
import type { FlashSaleBanner, FlashSaleItem } from '@/store/slices/flashsale';
import type { OrderCart } from '@/store/slices/order';
import { isEmpty } from '@/utils/values';
import { CardAddonRoduz } from './CardAddonRoduz';
import { OptionalHeading } from './OptionalHeading';

type Props = {
  load: LoadState;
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
  const { load, data = {}, cart, dataCategory, lang, sale, toppingDataFS = {}, onPress } = props;
  const addOns = Object.values(data);
  const hasSale = sale !== undefined && !isEmpty(toppingDataFS);
  const row = (items: (ToppingItem | undefined)[]) => (
    <List<ToppingItem | undefined>
      horizontal
      testID="JoinToppings"
      showsHorizontalScrollIndicator={false}
      data={items}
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
  );

  if (load.isEmpty && !hasSale) return null;
  return (
    <View>
      <OptionalHeading title="roduz.addon.titleAddon" desc="roduz.addon.descAddon" />
      {hasSale && (
        <View style={styles.sale}>
          <CardCampaignFlashSale
            isTopping
            dataFlashSale={sale}
            isSoldOut={hasNothingLeft(toppingDataFS)}
            onPress={props.navigateToFlashSalePage}
          />
        </View>
      )}
      {!load.isEmpty && (
        <Loaded load={load} placeholder={row(PLACEHOLDERS)}>
          {row(addOns)}
        </Loaded>
      )}
    </View>
  );
});

const { xs, s, m } = METRICS.gutter;

const styles = sheet({
  sale: { marginHorizontal: m, marginBottom: s },
  row: { paddingLeft: m, paddingRight: s, paddingBottom: xs },
});
