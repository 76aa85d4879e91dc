import { useState, type ReactNode } from 'react';
import { View } from 'react-native';
import {
  BottomSheet,
  Button,
  Color,
  Icon,
  Lost,
  METRICS,
  moderateScale,
  Number,
  Overlay,
  Pressable,
  ScrollView,
  sheet,
  Skeleton,
  Sliders,
  Text,
  Theme,
  FONTS,
} from '@/components';
import type { CustomPackageData } from '@/store/catalogueRecords';
import type { OwnChoice } from '../ownPackage';

interface Props {
  modalVisible?: boolean;
  /** A price of 0 is none. */
  byop?: Partial<OwnChoice & { price: number }>;
  priceTableBYOP?: CustomPackageData;
  isLoading?: boolean;
  /** Set where the server has answered without a price. */
  err?: string;
  /** Given when the price was lost. */
  onRetry?: () => unknown;
  method?: 'create' | 'update';
  onChangeValue?: (value: number, key: keyof OwnChoice) => unknown;
  onSelect?: () => unknown;
  onCloseModal?: () => unknown;
}

const headings = {
  create: { title: 'popup.title.createPackage', desc: 'popup.desc.createPackage' },
  update: { title: 'popup.title.updateCreate', desc: 'popup.desc.updateCreate' },
} as const;

const PriceRow = ({ children }: { children: ReactNode }) => (
  <View testID="OwnPackagePrice" aria-live="polite" style={styles.priceRow}>
    <Text color={Color.grey75} text="title.price" />
    {children}
  </View>
);

function Price({ price, err, onRetry }: Pick<Props, 'err' | 'onRetry'> & { price?: number }) {
  if (onRetry && !err) return <Lost form="figure" onRetry={onRetry} />;
  if (!err) return <Number currency bold value={price} style={styles.amount} />;
  return (
    <Text h2 translate={false}>
      -
    </Text>
  );
}

export function CreatePackage(props: Props) {
  const { modalVisible = false, byop, priceTableBYOP, isLoading, err, onRetry, method = 'create' } = props;
  const [isLoadingSlider, setLoadingSlider] = useState(false);
  const price = byop?.price ?? 0;
  const isPriced = price !== 0 && !isLoading && !isLoadingSlider;
  const close = () => props.onCloseModal?.();
  const slider = (key: keyof OwnChoice) => ({
    currentValue: byop?.[key],
    isLoadingSlider,
    setLoadingSlider,
    onChangeValue: (value: number) => props.onChangeValue?.(value, key),
  });

  return (
    <Overlay visible={modalVisible} placement="bottom" animation="fade" testID="CreatePackage" onRequestClose={close}>
      <BottomSheet>
        <ScrollView bounces={false} scrollEnabled={!isLoadingSlider} contentContainerStyle={styles.content}>
          <View style={styles.header}>
            <View style={styles.titleRow}>
              <Text h2 role="heading" text={headings[method].title} />
              <Pressable name="CloseCreatePackage" spoken="button.close" onPress={close}>
                <Icon name="kv-close" size={24} color={Color.black} />
              </Pressable>
            </View>
            <Text color={Color.grey75} text={headings[method].desc} />
          </View>
          <Sliders
            convert
            label="label.slider.data"
            rangeValue={priceTableBYOP?.PACKAGEDATA}
            {...slider('dataQuota')}
          />
          <Sliders
            label="label.slider.validity"
            color={Theme.secondary.orange()}
            rangeValue={priceTableBYOP?.PACKAGEVALIDITY}
            {...slider('validity')}
          />
          <View style={styles.price}>
            {isPriced || err || onRetry ? (
              <PriceRow>
                <Price price={price} err={err} onRetry={onRetry} />
              </PriceRow>
            ) : (
              <Skeleton width={140} height={28} />
            )}
          </View>
        </ScrollView>
        <Button
          name="CreatePackageBtn"
          title="popup.button.continue"
          disabled={!isPriced}
          onPress={() => props.onSelect?.()}
          style={styles.button}
        />
      </BottomSheet>
    </Overlay>
  );
}

const { gutter } = METRICS;

const styles = sheet({
  content: { paddingTop: gutter.m },
  header: { gap: gutter.xs, marginHorizontal: gutter.m, marginBottom: gutter.m },
  titleRow: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between', gap: gutter.s },
  price: { height: moderateScale(64), justifyContent: 'center', marginHorizontal: gutter.m },
  priceRow: { gap: moderateScale(2) },
  amount: { fontSize: FONTS.size.XXL },
  button: { marginTop: gutter.s, marginHorizontal: gutter.m },
});
