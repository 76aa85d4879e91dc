/*
 * Lets every payment result page be opened full screen from a list of buttons. A builder makes a
 * record of named pages from sample orders, and the component draws one button per name and puts
 * the chosen page in an overlay. One state value, the name of the open page, drives all of it.
 * Each handler given to a page is the same close function, so any of them leads back to the list.
 */
import { useState, type ReactNode } from 'react';
import { Button } from '@/components/controls/Button';
import { Overlay } from '@/components/organisms/Overlay';
import { PaymentPendingAlfamart } from '@/features/paymentStatus/views/PaymentPendingAlfamart';
import { PaymentPendingDana } from '@/features/paymentStatus/views/PaymentPendingDana';
import { PaymentPendingIndomaret } from '@/features/paymentStatus/views/PaymentPendingIndomaret';
import { PaymentPendingJenius } from '@/features/paymentStatus/views/PaymentPendingJenius';
import { PaymentPendingOutlet } from '@/features/paymentStatus/views/PaymentPendingOutlet';
import { PaymentPendingPayAtLocation } from '@/features/paymentStatus/views/PaymentPendingPayAtLocation';
import { PaymentPendingRetailink } from '@/features/paymentStatus/views/PaymentPendingRetailink';
import { PaymentPendingVirtualAccount } from '@/features/paymentStatus/views/PaymentPendingVirtualAccount';
import { PaymentSuccessJoin } from '@/features/paymentStatus/views/PaymentSuccessJoin';
import { PaymentSuccessPayAtLocation } from '@/features/paymentStatus/views/PaymentSuccessPayAtLocation';
import { PaymentSuccessPickUpAlfamart } from '@/features/paymentStatus/views/PaymentSuccessPickUpAlfamart';
import { PaymentSuccessPickUpIndomaret } from '@/features/paymentStatus/views/PaymentSuccessPickUpIndomaret';
import { PaymentSuccessRenew } from '@/features/paymentStatus/views/PaymentSuccessRenew';
import type { PendingPageProps } from '@/features/receipts/pageProps';
import { PaymentFailed } from '@/features/receipts/PaymentFailed';
import { PaymentLoading } from '@/features/receipts/PaymentLoading';
import type { Language } from '@/languages/types';
import { useLanguage } from '@/store/hooks';
import type { OrderDetail } from '@/store/slices/order';
import { bonusDetail, collectedAt, firstOrder, newcomer, paidBy, renewal, subscriber } from '../paymentSamples';
import { Specimen } from '../Specimen';

/**
 * Creates all the elements on each call, but an element does nothing until it is rendered, so only
 * the open page is mounted. The record's keys become button names and titles, in the order written
 * here.
 */
function samplesIn(language: Language, close: () => void): Record<string, ReactNode> {
  // Derives the full set of page props from an order alone, so that the order, the profile and the
  // bonus cannot contradict each other.
  const of = (orderDetail: OrderDetail) => {
    // Only a null number counts as an existing subscriber, who gets no bonus detail. An order with
    // a number, or with the field undefined, gets the newcomer's profile and the bonus.
    const isNew = orderDetail.msisdn !== null;
    const order: PendingPageProps = {
      orderDetail,
      profile: { ...(isNew ? newcomer : subscriber), languagePreference: language },
      bonusDetail: isNew ? bonusDetail : null,
    };
    // Pages name their handlers differently, so all the names are supplied. Since the props are
    // spread, a page that lacks some of them still compiles.
    return { ...order, language, onPress: close, onPressTop: close, onPressBottom: close, onGoBack: close };
  };
  // Used three times: with an offline payment added, as it is, and with a zero amount and no order
  // id for the new SIM case. Each variant is a copy, so the shared order stays unchanged.
  const booth = collectedAt('pickup_booth', 'Kelvo Booth Kota Kasablanka');

  // The Alfamart and Indomaret pickup pages come in pairs, where the ready one differs by the code
  // passed as third argument. The two loading pages differ in whether a press handler is given.
  return {
    virtualAccount: <PaymentPendingVirtualAccount {...of(paidBy(renewal, 'vabca', '3901085155512345'))} />,
    jenius: <PaymentPendingJenius {...of(paidBy(firstOrder, 'jenius', '$rakapratama'))} />,
    outlet: <PaymentPendingOutlet {...of(paidBy(renewal, 'outlet', 'KELVO-QR-2048317'))} />,
    retailink: <PaymentPendingRetailink {...of(paidBy(firstOrder, 'retailink', 'RL5520483170'))} />,
    alfamart: <PaymentPendingAlfamart {...of(paidBy(renewal, 'alfamart', '8888204831701234'))} />,
    indomaret: <PaymentPendingIndomaret {...of(paidBy(firstOrder, 'indomaret', 'KLVQ7H2M9XPD4R6T'))} />,
    payAtBooth: <PaymentPendingPayAtLocation {...of(paidBy(booth, 'offline', 'BOOTH/2048317'))} />,
    dana: <PaymentPendingDana {...of(renewal)} />,
    renewed: <PaymentSuccessRenew {...of(renewal)} />,
    subscribed: <PaymentSuccessRenew {...of({ ...renewal, is_autorenewal: 1, user: subscriber })} />,
    joined: <PaymentSuccessJoin {...of(firstOrder)} />,
    booth: <PaymentSuccessPayAtLocation {...of(booth)} />,
    boothNewSim: (
      <PaymentSuccessPayAtLocation
        {...of({ ...booth, payment_amount: 0, bss_order_id: null })}
        isHaveNavBar
        isRequestNewSim
      />
    ),
    alfamartWaiting: <PaymentSuccessPickUpAlfamart {...of(collectedAt('alfatrex-hub', 'Alfamart Tebet Raya'))} />,
    alfamartReady: (
      <PaymentSuccessPickUpAlfamart {...of(collectedAt('alfatrex-hub', 'Alfamart Tebet Raya', '482913'))} />
    ),
    indomaretWaiting: <PaymentSuccessPickUpIndomaret {...of(collectedAt('indomaret-hub', 'Indomaret Casablanca'))} />,
    indomaretReady: (
      <PaymentSuccessPickUpIndomaret {...of(collectedAt('indomaret-point', 'Indomaret Casablanca', '730164'))} />
    ),
    failed: <PaymentFailed onPress={close} />,
    loading: <PaymentLoading />,
    stillLoading: <PaymentLoading onPress={close} />,
  };
}

export function PaymentPages() {
  // Holds a key of the samples record; undefined means that no page is open.
  const [shown, setShown] = useState<string>();
  const close = () => setShown(undefined);
  // Rebuilt on each render with the current language, so an open page follows a language switch.
  // The hook is called unconditionally, as hooks require.
  const samples = samplesIn(useLanguage(), close);

  // Closing empties the overlay in the same render that hides it. With no animation this goes
  // unseen; a fade would run on an empty frame.
  return (
    <>
      <Specimen title="Each fills the window; the back key closes it">
        {Object.keys(samples).map(name => (
          <Button
            key={name}
            small
            name={`show-${name}`}
            translate={false}
            title={name}
            onPress={() => setShown(name)}
          />
        ))}
      </Specimen>
      <Overlay visible={!!shown} placement="fill" animation="none" onRequestClose={close}>
        {shown && samples[shown]}
      </Overlay>
    </>
  );
}
