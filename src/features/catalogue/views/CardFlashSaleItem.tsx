/*
 * Draws one flash sale item: picture, label, plan, quota, prices and a stock panel, with a
 * reminder button before the sale opens. Two facts steer it all, whether the sale has opened and
 * whether the item is sold out. The item can be pressed only when the sale is open and there is
 * stock. Sold out overrides the item's own colours and picture. The selection and the reminder
 * state come in through props, and presses go out through the two handlers.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { Color, FONTS, Icon, Image, METRICS, moderateScale, Pressable, ProgressBar, sheet, Text } from '@/components';
import { daysText } from '@/features/orders/ownSize';
import type { Language } from '@/languages/types';
import type { FlashSaleBanner, FlashSaleItem } from '@/store/slices/flashsale';
import { quotaText } from '../displayTexts';
import { useHasSaleOpened } from '../flashSale/countdown';
import { stockOf } from '../flashSale/stock';
import { Card } from './parts/Card';
import { inkOn } from './parts/inkOn';
import { layout } from './parts/layout';
import { PillMark, SelectMark } from './parts/marks';
import { Price, StruckPrice } from './parts/Price';
import { QuotaLine } from './parts/QuotaLine';
import { Title } from './parts/words';

type Props = {
  dataPackage: FlashSaleItem;
  /**
   * The reminder state is read from the sale and not from the item, so cards given the same sale
   * show it as set together.
   */
  dataFlashSale?: FlashSaleBanner;
  /** A tap leads straight on. */
  isSingle?: boolean;
  isSelected?: boolean;
  activeLanguage?: Language;
  onPressItem?: (item: FlashSaleItem) => unknown;
  /** Without it there is no reminder to press. */
  onPressRememberMe?: (item: FlashSaleItem) => unknown;
};

function Stock({ item, hasOpened, isSelected }: { item: FlashSaleItem; hasOpened: boolean; isSelected?: boolean }) {
  // The selection counts in these figures. The card itself calls `stockOf` without it, so
  // selecting an item cannot change whether the card is sold out.
  const { isSoldOut, isHot, status, remaining, taken } = stockOf(item, isSelected);
  const ink = isSoldOut ? Color.red : Color.grey75;
  // Before the opening the panel shows the item's own `labelStock`, which is ready text and so is
  // not translated. Afterwards it shows `status`, a text key, with the remaining number beside it
  // unless the item is sold out. The bar is drawn in both cases.
  return (
    <View style={styles.panel}>
      <View style={styles.status}>
        {hasOpened ? (
          <Text caption md bold color={ink} text={status} />
        ) : (
          <Text translate={false} caption md bold color={ink}>
            {item.labelStock}
          </Text>
        )}
        {hasOpened && !isSoldOut && <Text caption md color={ink} text="flashsale.remaining" params={{ remaining }} />}
      </View>
      <ProgressBar
        total={item.totalItem}
        progress={taken}
        progressBarHeight={6}
        barColor={isSoldOut ? Color.red : Color.freshOrange100}
      />
      {isHot && (
        <Image contentIcon source="kv-fire" id="FewLeft" style={[styles.fire, !hasOpened && styles.fireInside]} />
      )}
    </View>
  );
}

function RemindButton({ isSet, onPress }: { isSet: boolean; onPress: () => unknown }) {
  // Once the reminder is set, the button is disabled and turns green with a tick, so it cannot be
  // used to cancel the reminder.
  return (
    <Pressable
      name="KuotaFlash_id"
      disabled={isSet}
      onPress={onPress}
      style={({ pressed }) => [styles.remind, isSet && styles.reminded, pressed && styles.pressed]}
    >
      <View>
        <Icon name="kv-notification-off" size={moderateScale(20)} color={Color.white} />
        {isSet && (
          <View style={styles.tick}>
            <Icon name="kv-check" size={moderateScale(9)} color={Color.white} />
          </View>
        )}
      </View>
      <Text bold color={Color.white} text={isSet ? 'flashsale.willReminded' : 'flashsale.rememberMe'} />
    </Pressable>
  );
}

export const CardFlashSaleItem = memo(function CardFlashSaleItem(props: Props) {
  const {
    dataPackage: item,
    dataFlashSale: sale,
    isSingle,
    isSelected,
    activeLanguage = 'id',
    onPressRememberMe,
  } = props;
  // The component renders again with the new value when the sale opens, which swaps the reminder
  // for the choosing mark.
  const hasOpened = useHasSaleOpened(sale);
  const { isSoldOut } = stockOf(item);
  // Guards the press, the selected frame and the mark alike, so an item that cannot be bought
  // never looks selected.
  const isOnSale = hasOpened && !isSoldOut;
  // Includes the check for a handler, which lets TypeScript treat `onPressRememberMe` as defined
  // where the button is rendered.
  const hasReminder = !hasOpened && onPressRememberMe !== undefined;
  // Sold out comes first, so the item's own colour cannot hide that state; an item without a
  // colour gets white.
  const color = isSoldOut ? Color.disabledColor : item.cardColor || Color.white;
  const labelColor = isSoldOut ? Color.grey100 : item.labelInfoBg || Color.red;
  // Must come after the colour is settled. The label has a ground of its own and so works out its
  // ink separately.
  const ink = inkOn(color);

  // The reminder lies over the card, not in it: a disabled touch area would hide it from screen readers.
  return (
    <View>
      <Card
        name="KuotaFlash_id"
        onPress={() => props.onPressItem?.(item)}
        disabled={!isOnSale}
        isSelected={isOnSale && !isSingle && isSelected}
        color={color}
      >
        <View style={layout.row}>
          <Image
            source={{ uri: isSoldOut ? item.imgDisabled : item.imgActive }}
            resizeMode="contain"
            style={styles.picture}
          />
          <View style={[layout.besidePicture, styles.offer]}>
            {!!item.labelInfo && (
              <View style={[styles.label, { backgroundColor: labelColor }]}>
                <Text translate={false} caption sm bold color={inkOn(labelColor)}>
                  {item.labelInfo}
                </Text>
              </View>
            )}
            <Title color={ink}>{item.planName}</Title>
            <QuotaLine
              quota={quotaText(item)}
              validity={daysText(item.validity, activeLanguage)}
              size={FONTS.size.XXL}
              color={ink}
            />
            <View style={layout.footer}>
              <View>
                <Price value={item.price} color={ink} />
                <StruckPrice value={item.fakePrice} color={ink === Color.white ? Color.grey15 : Color.grey75} />
              </View>
              {isOnSale && (isSingle ? <PillMark title="button.choose" /> : <SelectMark isSelected={isSelected} />)}
            </View>
          </View>
        </View>
        <View style={[styles.lower, !hasOpened && styles.lowerBefore, hasReminder && styles.lowerUnderReminder]}>
          <Stock item={item} hasOpened={hasOpened} isSelected={isSelected} />
        </View>
      </Card>
      {hasReminder && <RemindButton isSet={!!sale?.reminderStatus} onPress={() => onPressRememberMe(item)} />}
    </View>
  );
});

/**
 * The reminder's place and the room kept for it both come from these two sizes. Before scaling,
 * the button covers 12 to 52 from the bottom of the card, and `lowerUnderReminder` pads by 40 + 12
 * = 52, so the stock panel ends just where the button begins. Change the sizes here and not in a
 * single style, or the two will overlap or drift apart.
 */
const EDGE = moderateScale(12);
const BUTTON = moderateScale(40);
const { xs, xxs } = METRICS.gutter;

/**
 * Some styles rely on their place in the arrays above: `fireInside` replaces the negative `left`
 * of `fire`, and `reminded` replaces the blue ground of `remind`.
 */
const styles = sheet({
  picture: { alignSelf: 'center', marginLeft: xxs, width: moderateScale(100), height: moderateScale(140) },
  offer: { paddingLeft: xxs },
  label: {
    alignSelf: 'flex-start',
    marginBottom: METRICS.gutter.xxxs,
    paddingHorizontal: xs,
    paddingVertical: moderateScale(3),
    borderRadius: EDGE,
  },
  lower: { padding: EDGE, paddingTop: 0 },
  lowerBefore: { paddingTop: METRICS.gutter.xxxs, backgroundColor: Color.white },
  lowerUnderReminder: { paddingBottom: BUTTON + EDGE },
  panel: {
    paddingHorizontal: EDGE,
    paddingTop: xs,
    paddingBottom: moderateScale(2),
    borderRadius: xs,
    backgroundColor: Color.white,
  },
  status: { flexDirection: 'row', justifyContent: 'space-between', gap: xs },
  fire: {
    position: 'absolute',
    top: -moderateScale(15),
    left: -xs,
    width: moderateScale(22),
    height: moderateScale(22),
  },
  fireInside: { left: xxs },
  remind: {
    position: 'absolute',
    left: EDGE,
    right: EDGE,
    bottom: EDGE,
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: xs,
    height: BUTTON,
    borderRadius: BUTTON / 2,
    backgroundColor: Color.skyBlue100,
  },
  reminded: { backgroundColor: Color.limeGreen100 },
  pressed: { opacity: 0.8 },
  tick: { position: 'absolute', top: -2, right: -3, padding: 1, borderRadius: xs, backgroundColor: Color.limeGreen125 },
});
