import { useEffect, useState } from 'react';
import { Analytic } from '@/analytics/Analytic';
import { dynatrace } from '@/analytics/dynatrace';
import { useHasFocus, useScreenCalls } from '@/components';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { reportSearchOpened } from '../number/reports';
import { orderWithNumber, toggleNumber } from '../number/steps';
import { useNumberOffers } from '../number/useNumberOffers';
import { ViewChooseNumber } from '../number/ViewChooseNumber';
import { returnToPackages } from '../onward';
import { ModalPickYourOwnNumber } from '../views/ModalPickYourOwnNumber';

export function ChooseNumber({ navigation }: ScreenProps<'CHOOSENUMBER'>) {
  const dispatch = useAppDispatch();
  const { send } = useScreenCalls();
  const { numberList, numberListCustom } = useAppSelector(state => state.phone);
  const chosen = useAppSelector(state => state.order.draft.phone?.msisdn);
  const [isPicking, setPicking] = useState(false);
  const offers = useNumberOffers(() => setPicking(true));
  const isCustom = offers.digits !== '';

  const isInFront = useHasFocus();
  useEffect(() => {
    if (!isInFront) return;
    Analytic.onDidMountChooseNumberPage();
    const action = dynatrace.userOpenChooseNumberPage();
    return () => void action?.leaveAction();
  }, [isInFront]);

  function rows() {
    if (isCustom) return numberListCustom;
    return offers.isLocked && chosen ? [{ id: chosen, msisdn: chosen, display_msisdn: '' }] : numberList;
  }

  function openSearch() {
    setPicking(true);
    reportSearchOpened();
  }

  function search(digits: string) {
    setPicking(false);
    offers.search(digits);
  }

  function onPressButton() {
    if (!navigation.isFocused()) return;
    send(offers.ordering(orderWithNumber(isCustom, offers.renew)), {
      onDone(outcome) {
        if (outcome === 'created') navigation.push('DELIVERYOPTION');
        if (outcome === 'noPackage') returnToPackages();
      },
    });
  }

  return (
    <>
      <ViewChooseNumber
        numbers={rows()}
        chosen={chosen}
        customNumber={offers.digits}
        deadline={offers.deadline}
        isActive={offers.isActive}
        isReload={offers.isReload}
        isStuck={offers.isStuck}
        isLocked={offers.isLocked}
        orderDeadline={offers.orderDeadline}
        canSearch={numberList.length > 0 && !offers.isLocked}
        attemptCustomNumber={offers.searchesLeft}
        onReload={offers.reload}
        onPressSelectNumber={(msisdn, custom) => dispatch(toggleNumber(msisdn, custom))}
        onPressOpenPickCustomNumber={openSearch}
        onPressButton={onPressButton}
        navigateGoBack={() => navigation.goBack()}
      />
      <ModalPickYourOwnNumber
        visible={isPicking && isInFront}
        attempCustomNumber={offers.searchesLeft}
        onPress={search}
        onModalClose={() => setPicking(false)}
      />
    </>
  );
}
