import { useEffect } from 'react';
import { View } from 'react-native';
import { Analytic } from '@/analytics/Analytic';
import { Color, NavBar, sheet, showFailure, useAtOpening, useBackKey, useErrand, useScreenCalls } from '@/components';
import { isHandled } from '@/features/payment/failures';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { PickupPoint } from '@/store/slices/pickup';
import type { Thunk } from '@/store/types';
import {
  askForSimPickup,
  confirmOutlet,
  explainPickupFailure,
  orderJoinPickup,
  orderSimPickup,
} from '../outlets/ordering';
import {
  askForIndomaret,
  canChangePayment,
  changeToIndomaret,
  openOtherMethods,
  refreshShownOrder,
} from '../outlets/paymentChange';
import type { OutletMode } from '../outlets/rules';
import { useOutlets } from '../outlets/useOutlets';
import { ListPickupBooth } from '../views/ListPickupBooth';
import { MapPickupBooth } from '../views/MapPickupBooth';
import { ModalFilterPickupBooth } from '../views/ModalFilterPickupBooth';

type Params = {
  option?: string;
  requestNewSIM?: boolean;
  isPaymentConfirmation?: boolean;
  isNearestOutlet?: boolean;
  selectedPickupBooth?: Partial<Record<'title' | 'phoneNumber' | 'description' | 'openAt', string>> & {
    distance: string | null;
    locationData: PickupPoint;
  };
};

declare module '@/navigation/routes' {
  interface RouteParams {
    PICKUP: Params;
  }
}

function modeOf(params?: Params): OutletMode {
  if (params?.isNearestOutlet) return 'payAt';
  if (params?.isPaymentConfirmation) return 'nearby';
  return params?.requestNewSIM ? 'simRequest' : 'join';
}

export function Pickup({ navigation, route: { params } }: ScreenProps<'PICKUP'>) {
  const dispatch = useAppDispatch();
  const calls = useScreenCalls();
  useErrand(params);
  const mode = modeOf(params);
  const given = params?.selectedPickupBooth?.locationData;
  useEffect(() => void Analytic.onDidMountPickupSim(), []);
  const { list, filterSheet, selected, hideMap } = useOutlets(mode, given);
  const offersChange = useAppSelector(state => mode === 'payAt' && canChangePayment(state));
  useAtOpening(refreshShownOrder(), { enabled: offersChange });

  const goBack = () => navigation.isFocused() && navigation.goBack();
  const closeMap = () => void (given ? goBack() : hideMap());
  useBackKey(closeMap, { enabled: !!selected });

  const explainChange = (failure: unknown) =>
    isHandled(failure) || dispatch(showFailure('change to another outlet', failure));

  const order = (step: Thunk) =>
    calls.send(confirmOutlet(step), { onFail: failure => void dispatch(explainPickupFailure(failure, hideMap)) });

  function submit() {
    if (mode === 'simRequest') dispatch(askForSimPickup(selected?.name, () => order(orderSimPickup())));
    else order(orderJoinPickup());
  }

  return (
    <View style={styles.page}>
      <View aria-hidden={!!selected} style={styles.page}>
        <NavBar title={mode === 'payAt' ? 'navbar.boothLocation' : 'navbar.takeSim'} onPressLeft={goBack} />
        {!given && (
          <ListPickupBooth
            {...list}
            isNearestOutlet={mode === 'payAt'}
            visibleChangePaymentMethod={offersChange}
            onPressChangeIndomaret={() =>
              dispatch(askForIndomaret(() => calls.send(changeToIndomaret(), { onFail: explainChange })))
            }
            navigateToPayment={() => navigation.isFocused() && calls.ask(openOtherMethods())}
          />
        )}
      </View>
      <MapPickupBooth
        selectedItem={selected}
        isPaymentConfirmation={mode === 'nearby' || mode === 'payAt'}
        onSubmit={submit}
        onClose={closeMap}
      />
      <ModalFilterPickupBooth {...filterSheet} />
    </View>
  );
}

const styles = sheet({
  page: { flex: 1, backgroundColor: Color.grey15 },
});
