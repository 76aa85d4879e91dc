import { useEffect, useEffectEvent, useState } from 'react';
import { Analytic } from '@/analytics/Analytic';
import { useFocus, useHasFocus, useLoad, useScreenCalls } from '@/components';
import { dropEndedSale } from '@/features/catalogue/flashSale/endedSale';
import { storeOwnPackage, useOwnPackage } from '@/features/catalogue/ownPackage';
import { showPackageNotice } from '@/features/catalogue/packageNotice';
import { CreatePackage } from '@/features/catalogue/views/CreatePackage';
import { isClosedFor, renewClosing, tellIfClosed } from '@/features/settings/partialMaintenance';
import { selectAcceptedReferral } from '@/features/stamps/referral/invitation';
import { takeUpInvitation } from '@/features/stamps/referral/steps';
import type { ScreenProps } from '@/navigation/routes';
import type { BundleItem } from '@/store/catalogueRecords';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { store } from '@/store/store';
import { unasked } from '@/store/visits';
import { PACKAGE } from '@/utils/constants/orders';
import { saleCardFields } from '../flashSale/steps';
import { useJoinSale } from '../flashSale/useJoinSale';
import { useLocationOffers } from '../locationOffers';
import { changeOrder, editParamsOf, navigateABTesting, type EditParams } from '../onward';
import { ReferralNotes } from '../packages/ReferralNotes';
import { heldOwnPackage, linkedPackage, selectPackage } from '../packages/steps';
import { useCatalogue } from '../packages/useCatalogue';
import { ViewChoosePackages } from '../packages/ViewChoosePackages';

declare module '@/navigation/routes' {
  interface RouteParams {
    CHOOSEPACKAGE: EditParams & {
      planId?: string;
      autoSelectType?: string;
      /** Keeps what has been chosen so far. */
      isSelectBundle?: boolean;
      isNotShowingPopupReferral?: boolean;
    };
  }
}

export function ChoosePackages({ navigation, route: { params } }: ScreenProps<'CHOOSEPACKAGE'>) {
  const dispatch = useAppDispatch();
  const { ask, send } = useScreenCalls();
  const { isEdit, submitOrder } = editParamsOf(params);
  const { planId, autoSelectType } = params ?? {};
  const invitation = useAppSelector(selectAcceptedReferral)?.cmsContent;
  const { isRunning: isChecking } = useLoad(unasked(takeUpInvitation()), { renews: false });
  const [isGreeting, setGreeting] = useState(!isEdit && !params?.isNotShowingPopupReferral);

  const own = useOwnPackage(useAppSelector(state => heldOwnPackage(state, isEdit)));
  const isSelectBundle: boolean = params?.isSelectBundle ?? false;
  const { isSaleLoading, ...catalogue } = useCatalogue({ isEdit, isSelectBundle });
  // In silence: whoever is here to replace a sale's package has read of the end.
  const sale = useJoinSale(isSaleLoading, dropEndedSale);
  const isBusy = own.isOpen || (isGreeting && (isChecking || !!invitation));
  const offers = useLocationOffers('package', { enabled: !isEdit, isBusy });

  const goBack = () => navigation.goBack();
  // Links, invitations and whatever needs an account lead here too.
  useFocus(
    () =>
      isEdit ||
      ask(async dispatch => {
        await dispatch(renewClosing('joining'));
        dispatch(tellIfClosed(['joining'], goBack));
      }),
  );
  const forgetLink = () => navigation.setParams({ autoSelectType: undefined, planId: undefined });

  function select(item: BundleItem) {
    if (isEdit) {
      return send(changeOrder(selectPackage(item), submitOrder), { onDone: outcome => outcome === 'paid' || goBack() });
    }
    void dispatch(selectPackage(item));
    forgetLink();
    navigateABTesting(planId);
  }

  function validationPackageType(item: BundleItem) {
    if (item.isPopup) dispatch(showPackageNotice(item, () => select(item)));
    else select(item);
  }

  function onSelect(item: BundleItem) {
    if (navigation.isFocused()) validationPackageType(item);
  }

  function onSelectLbo(offer: BundleItem) {
    onSelect(offer);
    const map = offers.card.cityName;
    Analytic.onLboChoosePackage({ map, package_id: offer.id, package_name: offer.planName });
  }

  async function onSelectBYOP() {
    if (!own.isOpen || !own.priced) return;
    own.close();
    select(await dispatch(storeOwnPackage(own.priced)));
  }

  function navigateToFlashSalePage() {
    if (!navigation.isFocused()) return;
    Analytic.onClickCardFSRoduz(saleCardFields(sale, PACKAGE));
    forgetLink();
    navigation.push('CHOOSEFLASHSALE', { isEdit, submitOrder });
  }

  const linkedId = useAppSelector(state => linkedPackage(state, autoSelectType, planId)?.id);
  const isInFront = useHasFocus();
  const isClosed = useAppSelector(state => isClosedFor('joining', state));
  const autoSelectPackage = useEffectEvent(() => {
    const item = linkedPackage(store.getState(), autoSelectType, planId);
    if (!item) return;
    forgetLink();
    validationPackageType(item);
  });
  useEffect(() => {
    if (isInFront && !isClosed) autoSelectPackage();
  }, [isInFront, isClosed, linkedId]);

  return (
    <ViewChoosePackages
      sale={sale}
      offers={offers}
      {...catalogue}
      hasReferral={!!invitation}
      goBack={goBack}
      onSelect={onSelect}
      onSelectLbo={onSelectLbo}
      modalUpdatePackage={own.open}
      navigateToFlashSalePage={navigateToFlashSalePage}
    >
      {invitation && (
        <ReferralNotes
          content={invitation}
          // It may come late, and would lie over the sheet.
          isGreeting={isGreeting && !own.isOpen}
          onClose={() => setGreeting(false)}
        />
      )}
      <CreatePackage {...own.sheet} onSelect={onSelectBYOP} onCloseModal={own.close} />
    </ViewChoosePackages>
  );
}
