import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { View } from 'react-native';
import {
  Button,
  Color,
  Image,
  METRICS,
  moderateScale,
  NavBar,
  ScrollView,
  sheet,
  Skeleton,
  useInsets,
  useScreenCalls,
  width,
} from '@/components';
import type { ScreenProps } from '@/navigation/routes';
import type { ProductId } from '@/store/catalogueRecords';
import { useLanguage } from '@/store/hooks';
import { store } from '@/store/store';
import { addToppingToCart, findTopping } from '../detail/topping';
import { ToppingDescription, ToppingHeader, ToppingTerms } from '../detail/ToppingSections';

declare module '@/navigation/routes' {
  interface RouteParams {
    SUBSCRIPTIONSADDONDETAIL: { addonId: ProductId; setModalVisible?: (isVisible: boolean) => unknown };
  }
}

export function SubscriptionsAddonDetail({ navigation, route: { params } }: ScreenProps<'SUBSCRIPTIONSADDONDETAIL'>) {
  const lang = useLanguage();
  const { ask } = useScreenCalls();
  const { bottom: clearance } = useInsets();
  const [topping] = useState(() => findTopping(store.getState(), String(params?.addonId ?? '')));
  const banner = topping?.toppingDetail?.bannerImage;

  function add() {
    if (!topping || !navigation.isFocused()) return;
    ask(addToppingToCart(topping), {
      onDone() {
        navigation.goBack();
        params?.setModalVisible?.(true);
      },
    });
  }

  return (
    <View testID="screen-SubscriptionsAddonDetail" style={styles.page}>
      {topping ? (
        <Image source={{ uri: banner }} style={styles.banner} />
      ) : (
        <Skeleton width={width} height={300} radius={30} style={styles.behind} />
      )}
      <LinearGradient colors={[Color.darkTransparent50, Color.darkTransparent]} style={styles.shade} />
      <NavBar white title="navbar.packageDetail" onPressLeft={navigation.goBack} />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <View style={[styles.card, { paddingBottom: clearance + BUTTON_ROOM }]}>
          <ToppingHeader topping={topping} lang={lang} />
          <ToppingDescription topping={topping} lang={lang} />
          <ToppingTerms topping={topping} lang={lang} />
        </View>
      </ScrollView>
      <LinearGradient
        colors={[Color.transparent50, Color.white]}
        locations={[0, 0.3]}
        style={[styles.band, { paddingBottom: clearance + gutter.s }]}
      >
        <Button name="SubscribeToppingBtn" title="button.packageSubscription" onPress={add} />
      </LinearGradient>
    </View>
  );
}

const { gutter } = METRICS;
const BUTTON_ROOM = gutter.l + moderateScale(70);
const behind = { position: 'absolute', top: 0, left: 0, right: 0 } as const;

const styles = sheet({
  page: { flex: 1, backgroundColor: Color.white },
  behind,
  banner: { ...behind, height: 250 + METRICS.paddingStatusBar() / 2 },
  shade: { ...behind, height: moderateScale(110) },
  content: { flexGrow: 1, paddingTop: moderateScale(150) },
  card: { flexGrow: 1, borderTopLeftRadius: gutter.m, borderTopRightRadius: gutter.m, backgroundColor: Color.white },
  band: { position: 'absolute', left: 0, right: 0, bottom: 0, paddingTop: gutter.s, paddingHorizontal: gutter.m },
});
