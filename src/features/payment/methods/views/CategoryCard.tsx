import { View } from 'react-native';
import { Color, FONTS, Icon, Image, METRICS, moderateScale, Pressable, sheet, Skeleton, Text } from '@/components';
import { useLanguage } from '@/store/hooks';
import type { PaymentCategory, PaymentMethod } from '@/store/slices/payment';
import { MethodCard } from '../../views/methodParts';
import { isUnderMaintenance } from '../records';
import { PromoSash, PromoTag } from './marks';
import { MethodRow, type RowLook } from './MethodRow';

export interface CategoryLook extends RowLook {
  chosenType?: string;
  /** Without a method it clears the choice. */
  onSelectPayment?: (method?: PaymentMethod) => unknown;
  onPressExpend?: (category: string) => unknown;
}

interface Props extends CategoryLook {
  group: PaymentCategory;
  place: number;
  isOpen: boolean;
}

export function CategoryCard({ group, place, isOpen, chosenType, onSelectPayment, onPressExpend, ...look }: Props) {
  const language = useLanguage();
  const { isJoin } = look;
  const methods = group.payment;
  if (methods.length === 0) return null;

  const chosen = methods.find(({ type }) => !!chosenType && type === chosenType);
  const idOf = ({ name }: PaymentMethod, index: number) => (isJoin ? `item ${index}` : `payment_name ${name}`);

  const several = (
    <>
      <Pressable hitSlop={0} aria-expanded={isOpen} onPress={() => onPressExpend?.(group.category)} style={styles.head}>
        <Text translate={false} bold style={styles.title}>
          {group.title[language]}
        </Text>
        {isJoin && methods.some(method => method.is_promo) && <PromoTag />}
        <View style={styles.arrow}>
          <Icon name={isOpen ? 'kv-arrow-up' : 'kv-arrow-down'} size={moderateScale(22)} />
        </View>
      </Pressable>
      {isOpen && chosen && (
        <MethodRow
          {...look}
          isPanel
          isChosen
          method={chosen}
          testID={isJoin ? `selected_item ${place}` : `selected_payment_name ${chosen.name}`}
          onPress={() => onSelectPayment?.()}
        />
      )}
      {isOpen && !chosen && (
        <View style={styles.grid}>
          {methods.map((method, index) => (
            <Tile
              key={index}
              method={method}
              testID={idOf(method, index)}
              hasSash={isJoin}
              onPress={() => onSelectPayment?.(method)}
            />
          ))}
        </View>
      )}
    </>
  );

  return (
    <View testID={isJoin ? `section ${place}` : `category_payment ${group.category}`}>
      <MethodCard isSelected={!!chosen}>
        {methods.length > 1 ? (
          several
        ) : (
          <MethodRow
            {...look}
            method={methods[0]}
            testID={idOf(methods[0], 0)}
            isChosen={!!chosen}
            onPress={() => onSelectPayment?.(chosen ? undefined : methods[0])}
          />
        )}
      </MethodCard>
    </View>
  );
}

type TileProps = { method: PaymentMethod; testID: string; hasSash?: boolean; onPress: () => unknown };

function Tile({ method, testID, hasSash, onPress }: TileProps) {
  const isOff = isUnderMaintenance(method);
  return (
    <Pressable testID={testID} hitSlop={0} disabled={isOff} onPress={() => onPress()} style={styles.tile}>
      <View style={[styles.frame, isOff ? styles.greyed : styles.raised]}>
        <View style={[styles.frame, styles.clip]}>
          <Image
            source={method.image ? { uri: method.image } : null}
            grayscale={isOff}
            resizeMode="contain"
            style={styles.logo}
          />
          {hasSash && <PromoSash method={method} />}
        </View>
      </View>
      <Text translate={false} caption md center numberOfLines={2} color={isOff ? Color.grey75 : Color.grey100}>
        {method.name}
      </Text>
      {isOff && <Text center bold color={Color.freshOrange100} text="roduz.payment.maintenance" style={styles.note} />}
    </Pressable>
  );
}

export function CategoryPlaceholder() {
  return (
    <View testID="MethodPlaceholder">
      <MethodCard>
        <View style={styles.head}>
          <Skeleton width={moderateScale(140)} height={moderateScale(16)} />
          <Skeleton circle width={moderateScale(22)} style={styles.arrow} />
        </View>
        <View style={styles.grid}>
          {[0, 1, 2].map(place => (
            <View key={place} style={styles.tile}>
              <Skeleton width={FRAME} height={FRAME} />
              <Skeleton width={moderateScale(44)} height={moderateScale(12)} />
            </View>
          ))}
        </View>
      </MethodCard>
    </View>
  );
}

const FRAME = moderateScale(56);

const styles = sheet({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: METRICS.gutter.xs,
    minHeight: moderateScale(48),
    paddingHorizontal: moderateScale(14),
  },
  title: { flexShrink: 1 },
  arrow: { marginLeft: 'auto' },
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: moderateScale(14),
    paddingHorizontal: moderateScale(4),
    paddingTop: 2,
    paddingBottom: moderateScale(14),
  },
  tile: { width: '25%', alignItems: 'center', gap: moderateScale(6), paddingHorizontal: 2 },
  frame: { width: FRAME, height: FRAME, borderRadius: moderateScale(12) },
  clip: { overflow: 'hidden', alignItems: 'center', justifyContent: 'center' },
  raised: { backgroundColor: Color.white, ...METRICS.dynamicShadow(3) },
  greyed: { backgroundColor: Color.grey15 },
  logo: { width: moderateScale(42), height: moderateScale(42) },
  note: { marginTop: -moderateScale(4), fontSize: FONTS.size.XXXS },
});
