import { memo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  BottomSheet,
  Button,
  Color,
  FONTS,
  Icon,
  Image,
  METRICS,
  moderateScale,
  Overlay,
  PopupImagePreview,
  Pressable,
  ScrollView,
  sheet,
  Text,
} from '@/components';
import { chooseAttribute } from '@/features/catalogue/detail/steps';
import { quotaText, validityText } from '@/features/catalogue/displayTexts';
import { AttributeList } from '@/features/catalogue/goods/AttributeList';
import { cartLineOf, putGoodsInCart, replacingOtherGoods } from '@/features/catalogue/goods/goodsCart';
import { getSelectedVariant, withLiveStock } from '@/features/catalogue/goods/variants';
import { Price } from '@/features/catalogue/views/parts/Price';
import { QuotaLine } from '@/features/catalogue/views/parts/QuotaLine';
import { transformText } from '@/languages/languageHelper';
import type { Language } from '@/languages/types';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { NonTelcoAttribute, NonTelcoItem, NonTelcoItemChoice } from '@/store/nonTelcoRecords';
import { setSelectedVariant } from '@/store/slices/nontelco';
import { store } from '@/store/store';
import { isEmpty } from '@/utils/values';

type Props = { visible: boolean; lang: Language; onClose: () => unknown };

type SummaryProps = { item: Partial<NonTelcoItem>; stock: number; lang: Language; onZoom: () => unknown };

const NO_CHOICE: NonTelcoItemChoice = {};

function Summary({ item, stock, lang, onZoom }: SummaryProps) {
  const { fakePrice = 0 } = item;
  return (
    <View style={styles.summary}>
      <Pressable name="VariantZoom" accessibilityLabel={item.title} hitSlop={0} onPress={onZoom} style={styles.picture}>
        <Image source={{ uri: item.merchandiseData?.imageUrl }} style={StyleSheet.absoluteFill} />
        <View style={styles.zoom}>
          <Image contentIcon source="kv-scan" style={styles.zoomIcon} />
        </View>
      </Pressable>
      <View style={styles.words}>
        <Text translate={false} bold numberOfLines={2}>
          {item.title}
        </Text>
        <QuotaLine quota={quotaText(item)} validity={validityText(item, lang)} size={FONTS.size.M} />
        <Price value={item.price} former={fakePrice > 1 ? fakePrice : 0} />
        <Text translate={false} caption lg testID="VariantStock" color={Color.grey75}>
          {`${transformText('label.stock', lang)}: ${stock}`}
        </Text>
      </View>
    </View>
  );
}

function VariantPicker({ visible, lang, onClose }: Props) {
  const dispatch = useAppDispatch();
  const request = useAppSelector(state => state.nontelco.popupVariant);
  const { data: item = {}, type, isEdit, onPressButton } = request;
  const { id = '', merchandiseData: goods } = item;
  const choice = useAppSelector(state => state.nontelco.selectedVariant[id]) ?? NO_CHOICE;
  const inCart = useAppSelector(state => state.order.cart.nontelco?.[id]?.selected);

  const [isZoomed, setZoomed] = useState(false);
  const [restore, setRestore] = useState({ request, choice });
  if (restore.request !== request || (isEmpty(restore.choice) && !isEmpty(choice))) setRestore({ request, choice });
  const answered = useRef<typeof request>(undefined);

  const variants = goods?.variantStock ?? [];
  const groups = withLiveStock(Object.values(goods?.attributes ?? {}), variants, choice);
  const variant = getSelectedVariant({ variants, attributes: groups, selectedVariants: Object.values(choice) });
  const isUnchanged = isEdit && inCart !== undefined && String(inCart.variant_id) === String(variant.variant_id);
  const title = inCart ? 'button.apply' : type === 'buy' ? 'button.buy' : 'button.cart';

  // The button acts a moment after its tap, while the sheet may be fading out.
  function isFirstAnswer() {
    const isFirst = answered.current !== request;
    answered.current = request;
    return isFirst;
  }

  function write() {
    // A link may have closed the picker under the question, and another one may be open.
    if (store.getState().nontelco.popupVariant !== request || !isFirstAnswer()) return;
    const line = cartLineOf(item, variant, goods?.weight || 0);
    const isWritten = dispatch(putGoodsInCart(line));
    onClose();
    if (isWritten) onPressButton?.(line);
  }

  const confirm = () => answered.current !== request && dispatch(replacingOtherGoods(id, write));

  function cancel() {
    if (!isFirstAnswer()) return;
    onClose();
    dispatch(setSelectedVariant({ [id]: restore.choice }));
  }

  const choose = (group: string, picked: NonTelcoAttribute | { id?: undefined }) =>
    dispatch(chooseAttribute(id, group, picked.id === undefined ? null : picked));

  return (
    <>
      <Overlay
        visible={visible}
        placement="bottom"
        label={transformText('nontelco.chooseVariantProduct', lang)}
        onRequestClose={cancel}
      >
        <BottomSheet testID="VariantPicker">
          <View style={styles.heading}>
            <Text md bold text="nontelco.chooseVariantProduct" style={styles.title} />
            <Pressable name="VariantClose" accessibilityLabel={transformText('button.close', lang)} onPress={cancel}>
              <Icon name="kv-close" size={moderateScale(22)} color={Color.grey75} />
            </Pressable>
          </View>
          <ScrollView contentContainerStyle={styles.body}>
            <Summary
              item={item}
              lang={lang}
              stock={variant.isCombination ? variant.stock : (goods?.totalAvailable ?? 0)}
              onZoom={() => setZoomed(true)}
            />
            {groups.map(group => (
              <View key={group.type} style={styles.group}>
                <Text translate={false} bold>
                  {group.name[lang] || group.type}
                </Text>
                <AttributeList
                  data={group.items}
                  selectedVariant={choice[group.type]?.id}
                  setSelectedVariant={picked => choose(group.type, picked)}
                />
              </View>
            ))}
          </ScrollView>
          <Button
            small
            bold
            isContentIcon
            name="VariantConfirm"
            title={title}
            icon={title === 'button.cart' ? 'kv-plus' : undefined}
            iconSize={14}
            disabled={!variant.isEnabled || isUnchanged}
            onPress={confirm}
            style={styles.button}
          />
        </BottomSheet>
      </Overlay>
      <PopupImagePreview visible={visible && isZoomed} data={goods?.imagesGallery} onPress={() => setZoomed(false)} />
    </>
  );
}

export const PopupNonTelcoVariant = memo(VariantPicker);

const { xxs, xs, s, m } = METRICS.gutter;
const PICTURE = moderateScale(120);

const styles = sheet({
  heading: { flexDirection: 'row', alignItems: 'center', gap: xs, paddingHorizontal: m, paddingTop: m },
  title: { flex: 1 },
  body: { gap: s, paddingHorizontal: m, paddingTop: s, paddingBottom: m },
  summary: { flexDirection: 'row', gap: s },
  picture: {
    width: PICTURE,
    height: PICTURE,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: Color.grey25,
    borderRadius: moderateScale(12),
  },
  zoom: { position: 'absolute', right: xxs, bottom: xxs, padding: xxs, borderRadius: s, backgroundColor: Color.white },
  zoomIcon: { width: moderateScale(16), height: moderateScale(16) },
  words: { flex: 1, justifyContent: 'center', gap: METRICS.gutter.xxxs },
  group: { gap: xs, paddingTop: s, borderTopWidth: 1, borderTopColor: Color.grey25 },
  button: { marginHorizontal: m, marginBottom: s, width: 'auto' },
});
