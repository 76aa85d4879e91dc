/*
 * Puts the activation and order insight cards on display, each in its own phone-sized box. Both
 * pages build a sample profile in the current language, list their cards as a record of title to
 * element, and let one helper turn that record into specimens. The activation page also holds the
 * one piece of state, which opens and closes the identity prompt.
 */
import { useState, type ReactNode } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/controls/Button';
import { sheet } from '@/components/theme';
import * as Cards from '@/features/activation/insight/cards';
import { FailedActivation } from '@/features/activation/insight/FailedActivation';
import { ModalUpdateNikNokk } from '@/features/activation/views/ModalUpdateNikNokk';
import { useLanguage } from '@/store/hooks';
import { doNothing } from '@/store/shapes';
import { Specimen } from '../Specimen';

const names = { name: 'Intan', applicationName: 'Kelvo' };
const referralContent = {
  insight_headline_id: 'Ajak teman, kalian berdua dapat 5 GB.',
  insight_headline_en: 'Invite a friend and you both get 5 GB.',
};

/**
 * Calls a hook, so it has to run unconditionally at the top of a component, as it does in both
 * pages. The language is read on each render, so the cards follow a language switch.
 */
const useProfile = () => ({ name: names.name, phone: '6285100000005', languagePreference: useLanguage() });

/**
 * Makes one specimen per entry, in the order the entries are written. The property name is both
 * the heading and the React key, so two cards cannot share a title within one record.
 */
const screensOf = (cards: Record<string, ReactNode>) =>
  Object.entries(cards).map(([title, card]) => (
    <Specimen key={title} title={title} bare>
      <View style={styles.screen}>{card}</View>
    </Specimen>
  ));

export function OrderInsights() {
  const profile = useProfile();
  return screensOf({
    'Order a SIM': <Cards.PendingRegistration {...names} />,
    'Payment pending': <Cards.PendingPayment profile={profile} />,
    'Sent by courier': <Cards.ActivateSIMCard {...names} profile={profile} />,
    'To be picked up': <Cards.PaidPickup {...names} profile={profile} />,
    'From a marketplace': <Cards.PaidEcommerce {...names} profile={profile} />,
    'Pickup reminder': <Cards.PendingSelfPickup {...names} />,
    'Lapsed at Alfamart': <Cards.ExpiredPickupAlfamart {...names} />,
    'Lapsed at Indomaret': <Cards.ExpiredPickupIndomaret {...names} />,
    'No further SIM': <Cards.MaxRequestNewSIM {...names} />,
  });
}

export function ActivationInsights() {
  const profile = useProfile();
  // The prompt button sets this and the modal's own press clears it; the modal stays in the tree
  // throughout and is shown through its visible prop.
  const [isPrompting, setIsPrompting] = useState(false);
  return (
    <>
      <Specimen title="Forced identity update">
        <Button small translate={false} title="prompt" onPress={() => setIsPrompting(true)} />
      </Specimen>
      {screensOf({
        'Register the identity': <Cards.IdentityRegistrationInsight />,
        Waiting: <Cards.PendingActivation {...names} timer="04:37" />,
        'Waiting, legacy': <Cards.PendingActivationLegacy timer="" />,
        Activated: <Cards.SuccessActivation />,
        Late: <FailedActivation isLate {...names} />,
        Failed: <FailedActivation {...names} />,
        Expired: <Cards.ExpiredAccount {...names} accountStatus="expired_no_network" />,
        Feedback: <Cards.FeedbackForm onPressNavigateToFeedback={doNothing} />,
        Referral: <Cards.ShareReferral profile={profile} referralContent={referralContent} />,
        Greeting: <Cards.DefaultInsight {...names} />,
      })}
      <ModalUpdateNikNokk visible={isPrompting} name={names.name} onPress={() => setIsPrompting(false)} />
    </>
  );
}

/**
 * A fixed height gives a card that stretches to its parent something definite to fill; without it
 * the box would shrink to its content.
 */
const styles = sheet({ screen: { height: 640 } });
