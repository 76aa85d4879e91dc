import { useState } from 'react';
import { View } from 'react-native';
import {
  Color,
  Loaded,
  logFailure,
  METRICS,
  NavBar,
  sheet,
  Text,
  Theme,
  useForeground,
  useHasFocus,
  useLoad,
} from '@/components';
import { openChat } from '@/features/chat/liveChatActions';
import type { TextKey } from '@/languages/types';
import { canOpenLink, copyText, openLink, showSystemMessage } from '@/libraries';
import { AppGoBack } from '@/navigation/reference';
import { useAppDispatch } from '@/store/hooks';
import { inSilence } from '@/store/visits';
import { isWebAddress } from '@/utils/addresses';
import { phoneText } from '@/utils/phoneNumbers';
import { TrackGoSend } from '../views/TrackGoSend';
import { TrackingPacket } from '../views/TrackingPacket';
import { getTrackingGuide } from './actions';
import type { TrackingLoad } from './loading';
import { ModalTrackingGuide } from './ModalTrackingGuide';
import { dialLink, guideText, initTrackingList, INSTANT_COURIER, NOTHING_TRACKED, type TrackingChange } from './rules';

type Props = {
  page: 'TRACKORDER' | 'TRACKSIMCARD';
  testID: string;
  title: TextKey;
  orderLabel: TextKey;
  /** Stands in the header until the order has come. */
  orderId?: string;
  load?: TrackingLoad;
};

async function copyWaybill(waybill: string | null) {
  if (waybill !== null && (await copyText(String(waybill)))) showSystemMessage('Copied to Clipboard');
}

async function openLivePage(address: string) {
  if (isWebAddress(address) && (await canOpenLink(address))) await openLink(address);
}

function call(phone?: string) {
  const link = dialLink(phone);
  if (link) openLink(link).catch(logFailure);
}

/** Follows one shipment: another needs a new `key`. */
export function TrackingPage({ page, testID, title, orderLabel, orderId = '', load }: Props) {
  const dispatch = useAppDispatch();
  const [known, setKnown] = useState<TrackingChange>();
  const state = { ...NOTHING_TRACKED, orderId, ...known };
  const [isGuideOpen, setGuideOpen] = useState(false);
  const tracking = useLoad(
    async dispatch => load && dispatch(load(change => setKnown(before => ({ ...before, ...change })))),
    {
      hasContent: known !== undefined,
      reloadOnFocus: true,
    },
  );
  const hasFocus = useHasFocus();
  useForeground(() => hasFocus && tracking.reload());

  const guide = useLoad(inSilence(getTrackingGuide({ params: { value: state.service } })), {
    key: state.service,
    enabled: known !== undefined,
  });

  /** Each notice asks for all that was lost. */
  function retry() {
    if (tracking.hasFailed) tracking.reload();
    if (guide.isLost) guide.reload();
  }

  const shared = {
    displayTrackingList: initTrackingList(state.trackingList),
    // What came before a failure is still true.
    stepsLoad: {
      isLoading: !state.isTracked && tracking.isRunning,
      isLost: !state.isTracked && !tracking.isRunning,
      reload: retry,
    },
    refreshing: tracking.isRefreshing,
    onPullRefresh() {
      tracking.refresh();
      if (guide.isLost) guide.reload();
    },
    handleModalTrackingGuide: () => setGuideOpen(true),
    onPressLiveChat: () => void dispatch(openChat({ code: '3', payload: { page } })),
  };

  return (
    <View testID={testID} style={styles.screen}>
      <NavBar onPressRight={AppGoBack} />
      <Text h2 role="heading" text={title} style={styles.title} />
      <Loaded load={tracking} form="page">
        <View style={styles.facts}>
          <Fact label={orderLabel} value={state.orderId} />
          <Fact label="label.phoneNumber" value={phoneText(state.phone)} />
        </View>
        {state.shippingType === INSTANT_COURIER ? (
          <TrackGoSend
            {...shared}
            warehouse={state.warehouse}
            driverName={state.driverName}
            driverPhone={state.driverPhone}
            driverImg={state.driverImg}
            latestStatus={state.latestStatus}
            isTrackingLinkAvailable={isWebAddress(state.trackingLink)}
            openGosendTrackUrl={() => void openLivePage(state.trackingLink).catch(logFailure)}
            onPressCallCourier={() => call(state.driverPhone)}
            onPressCallWarehouse={() => call(state.warehouse?.phone)}
          />
        ) : (
          <TrackingPacket
            {...shared}
            trackingId={state.trackingId}
            shippingType={state.shippingType}
            copyShipmentAWB={() => void copyWaybill(state.trackingId)}
          />
        )}
      </Loaded>
      <ModalTrackingGuide
        data={guideText(guide.data)}
        load={{ ...guide, isEmpty: !guideText(guide.data), reload: retry }}
        visible={isGuideOpen}
        navigateBackHandler={() => setGuideOpen(false)}
      />
    </View>
  );
}

/** A blank keeps the value's line while the order loads. */
function Fact({ label, value }: { label: TextKey; value: string }) {
  return (
    <View style={styles.fact}>
      <Text caption lg color={Color.grey75} text={label} />
      <Text bold translate={false}>
        {value || '\u00a0'}
      </Text>
    </View>
  );
}

const { gutter } = METRICS;

const styles = sheet({
  screen: { flex: 1, backgroundColor: Theme.light },
  title: { flexShrink: 0, marginHorizontal: gutter.m },
  facts: {
    flexDirection: 'row',
    gap: gutter.xs,
    marginTop: gutter.s,
    marginHorizontal: gutter.m,
    padding: gutter.s,
    borderRadius: gutter.s,
    backgroundColor: Color.grey15,
  },
  fact: { flex: 1, gap: gutter.xxxs },
});
