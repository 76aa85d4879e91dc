import { useEffect } from 'react';
import { View } from 'react-native';
import { Analytic } from '@/analytics/Analytic';
import { dynatrace } from '@/analytics/dynatrace';
import {
  ButtonDeliveryOption,
  Color,
  Image,
  METRICS,
  moderateScale,
  NavBar,
  ScrollView,
  sheet,
  Text,
  useInsets,
} from '@/components';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch, useAppSelector, useLanguage } from '@/store/hooks';
import { clearLocation } from '@/store/slices/location';
import { clearPickupList } from '@/store/slices/pickup';
import { INDOMARET } from '@/utils/constants/orders';
import { phoneText } from '@/utils/phoneNumbers';
import { chosenPackage, orderedPackage, packageLine } from '../joining/summary';

declare module '@/navigation/routes' {
  interface RouteParams {
    DELIVERYOPTION: { requestNewSIM?: boolean };
  }
}

export function DeliveryOption({ navigation, route }: ScreenProps<'DELIVERYOPTION'>) {
  const dispatch = useAppDispatch();
  const language = useLanguage();
  const paddingBottom = useInsets().bottom + METRICS.gutter.m;
  const isIndomaretOnly = useAppSelector(state => state.profile.userGroup === INDOMARET);
  const requestNewSIM = route.params?.requestNewSIM ?? false;

  useEffect(() => {
    if (!requestNewSIM) return;
    dispatch(clearLocation());
    dispatch(clearPickupList());
  }, [dispatch, requestNewSIM]);
  useEffect(() => {
    void Analytic.onDidMountDeliveryOption();
    const visit = dynatrace.userOpenDeliveryOptionPage();
    return () => void visit?.leaveAction();
  }, []);

  function choose(option: 'pickup' | 'delivery') {
    if (!navigation.isFocused()) return;
    const isPickup = option === 'pickup';
    void (isPickup ? Analytic.onSelectPickup() : Analytic.onSelectDelivery());
    dynatrace.userSelectDeliveryOption(isPickup ? 'self pickup' : 'delivery sim');
    const params = { option, requestNewSIM };
    if (!requestNewSIM) navigation.navigate('CHOOSEDELIVERY', params);
    else if (isPickup) navigation.push('PICKUP', params);
    else navigation.push('DELIVERYSIM', params);
  }

  return (
    <View style={styles.page}>
      <NavBar title="navbar.checkoutOption" onPressLeft={() => navigation.goBack()} />
      <ScrollView bounces={false} contentContainerStyle={[styles.content, { paddingBottom }]}>
        <View style={styles.heading}>
          <Text h3 center role="heading" text="title.checkOut.chooseDeliveryMethod" />
          <Text center color={Color.grey75} text="title.checkOut.subtitleDeliveryMethod" />
        </View>
        <View style={styles.stage}>
          <Image source="img-delivery-courier" resizeMode="contain" style={styles.picture} />
        </View>
        <Summary />
        <ButtonDeliveryOption
          name="PickupId"
          imageSrc="kv-ambil-sim"
          title="button.checkOut.takeSim"
          desc={isIndomaretOnly ? 'Indomaret' : 'Indomaret, Servalo, Konter Pulsa'}
          onPress={() => choose('pickup')}
        />
        {!isIndomaretOnly && (
          <ButtonDeliveryOption
            name="DeliveryId"
            imageSrc="kv-courier"
            title="button.checkOut.deliverSim"
            desc={language === 'id' ? 'Instan, Same Day, atau Reguler' : 'Instant, Same Day, or Regular'}
            onPress={() => choose('delivery')}
          />
        )}
      </ScrollView>
    </View>
  );
}

function Summary() {
  const language = useLanguage();
  const offer = useAppSelector(chosenPackage);
  const ordered = useAppSelector(orderedPackage);
  const msisdn = useAppSelector(state => state.order.detail?.msisdn ?? null);
  const name = offer?.title ?? ordered;

  return (
    <View testID="JoinSummary" style={styles.summary}>
      {!!name && (
        <View style={styles.half}>
          <Text translate={false} center numberOfLines={2} color={Color.grey75}>
            {name}
          </Text>
          {offer && (
            <Text translate={false} center bold>
              {packageLine(offer, language)}
            </Text>
          )}
        </View>
      )}
      <View style={[styles.half, !!name && styles.second]}>
        <Text center color={Color.grey75} text="title.checkOut.yourNumber" />
        <Text translate={false} center bold>
          {phoneText(msisdn)}
        </Text>
      </View>
    </View>
  );
}

const styles = sheet({
  page: { flex: 1, backgroundColor: Color.grey15 },
  content: { flexGrow: 1, justifyContent: 'center', gap: moderateScale(12), paddingHorizontal: METRICS.gutter.s },
  heading: { gap: METRICS.gutter.xs },
  stage: { flex: 1, minHeight: moderateScale(90), maxHeight: moderateScale(240) },
  picture: { position: 'absolute', width: '100%', height: '100%' },
  summary: {
    flexDirection: 'row',
    marginBottom: METRICS.gutter.xxxs,
    paddingBottom: METRICS.gutter.s,
    borderBottomWidth: 1,
    borderBottomColor: Color.grey25,
  },
  half: { flex: 1, justifyContent: 'center', gap: METRICS.gutter.xxxs, paddingHorizontal: METRICS.gutter.xs },
  second: { borderLeftWidth: 1, borderLeftColor: Color.grey25 },
});
