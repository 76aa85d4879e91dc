import { View } from 'react-native';
import { Button, Color, Image, METRICS, moderateScale, sheet, Skeleton, Text, useNotice } from '@/components';
import { FooterPanel } from '@/features/orders/views/FooterCheckout';
import { layout, OrderHeader } from './parts';

const bar = (width: number, height = 16, radius = 5) => (
  <Skeleton width={moderateScale(width)} height={moderateScale(height)} radius={moderateScale(radius)} />
);

export function CheckoutSkeleton() {
  return (
    <>
      <View testID="CheckoutSkeleton" style={styles.body}>
        <OrderHeader>
          {bar(90)}
          {bar(100, 24)}
        </OrderHeader>
        <View style={layout.section}>
          <View style={layout.row}>
            {bar(26, 26, 13)}
            {bar(90)}
          </View>
          <View style={layout.spread}>
            <View style={styles.stack}>
              {bar(70)}
              <View style={layout.row}>
                {bar(40)}
                {bar(40)}
              </View>
            </View>
            {bar(40)}
          </View>
        </View>
        <View style={layout.section}>
          {bar(70)}
          <View style={layout.spread}>
            {bar(40)}
            {bar(40)}
          </View>
          <View style={layout.spread}>
            {bar(70)}
            {bar(40)}
          </View>
        </View>
      </View>
      <FooterPanel>
        <View style={[layout.section, layout.spread]}>
          <View style={styles.stack}>
            {bar(50)}
            {bar(40, 24)}
          </View>
          {bar(100, 35, 16)}
        </View>
      </FooterPanel>
    </>
  );
}

export const MethodSkeleton = () => (
  <View testID="CheckoutMethodSkeleton" style={[layout.row, layout.method]}>
    {bar(24, 24, 12)}
    <View style={layout.words}>{bar(90)}</View>
    {bar(68, 30, 15)}
  </View>
);

export function CheckoutFailure({ isExpired, onPress }: { isExpired?: boolean; onPress: () => unknown }) {
  useNotice();
  return (
    <View testID="CheckoutFailure" style={[styles.body, styles.notice]}>
      <Image
        source={isExpired ? 'img-popup-timeout' : 'img-popup-failed'}
        resizeMode="contain"
        style={styles.picture}
      />
      <Text h3 center role="heading" text={isExpired ? 'popup.title.expiredOrder' : 'popup.title.default'} />
      <Text
        center
        color={Color.grey75}
        text={isExpired ? 'popup.desc.expiredOrder' : 'popup.desc.default'}
        style={styles.words}
      />
      <Button
        name="BtnCheckoutFailure"
        title={isExpired ? 'button.ok' : 'popup.button.tryAgain'}
        onPress={() => onPress()}
        style={styles.button}
      />
    </View>
  );
}

const { gutter } = METRICS;

const styles = sheet({
  body: { flex: 1 },
  stack: { gap: gutter.xxs },
  notice: { alignItems: 'center', justifyContent: 'center', gap: gutter.xs, padding: gutter.m },
  picture: { width: moderateScale(200), height: moderateScale(170) },
  words: { lineHeight: moderateScale(21) },
  button: { alignSelf: 'stretch', marginTop: gutter.s },
});
