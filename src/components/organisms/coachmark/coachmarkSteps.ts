/*
 * Keeps each tour as a short table of rows and turns it into translated steps keyed by name. The
 * exported getters pick a tour and a language; `stepsOf` then numbers the rows, looks up their
 * texts and drops those past a given count. Texts are fixed at the time of the call, so another
 * language needs another call. The button labels are looked up apart from the steps.
 */
import { Color } from '@/components/theme';
import type { PictureKey } from '@/components/theme/pictures';
import { transformText } from '@/languages/languageHelper';
import type { Language, TextKey } from '@/languages/types';
import { store } from '@/store/store';
import type { CoachmarkSteps, StepConfig } from './types';

/**
 * Cuts the step out of a title key: 'coachmark.kstamp.step_1.title' gives 'kstamp.step_1'. A row
 * can thus name only a step whose title key exists.
 */
type StepOf<Key> = Key extends `coachmark.${infer Step}.title` ? Step : never;
type Row = [name: string, texts: StepOf<TextKey>, image: PictureKey, configStep?: StepConfig];

const menuCard = { bgColor: Color.grey15, paddingVertical: 8 };
const tight = { borderRadius: 10, paddingVertical: 0, paddingHorizontal: 0 };
const onBlue = { borderRadius: 8, bgColor: Color.skyBlue100 };

/**
 * The order of the rows is the order of the steps. `satisfies` checks the rows yet keeps the exact
 * tour names, which `stepsOf` accepts as its keys.
 */
const tours = {
  coachmark_ktainment_kstamp: [
    ['kstamp_amount', 'kstamp.step_1', 'img-coachmark-kstamp'],
    ['kstamp_progress', 'kstamp.step_2', 'img-coachmark-kstamp-mission', { paramsKey: 'maxKStamp' }],
    ['card_menu', 'kstamp.step_3', 'img-coachmark-menu-ktainment', menuCard],
  ],
  coachmark_guest_zavez: [
    ['guest_quick_button', 'guest_zavez.step_1', 'img-coachmark-guest-zavez1', tight],
    ['guest_usage_details', 'guest_zavez.step_2', 'img-coachmark-guest-zavez2', tight],
  ],
  coachmark_guest_updates: [
    [
      'guest_updates_welcome',
      'guest_updates.step_1',
      'img-coachmark-guest-updates1',
      { ...onBlue, arrowDirection: 'left', paddingVertical: 4, paddingHorizontal: 4 },
    ],
    [
      'guest_updates_menu',
      'guest_updates.step_2',
      'img-coachmark-guest-updates2',
      { ...onBlue, paddingVertical: 12, paddingHorizontal: 0 },
    ],
    [
      'guest_updates_promo',
      'guest_updates.step_3',
      'img-coachmark-guest-updates3',
      { bgColor: Color.grey15, borderRadius: 8, paddingVertical: 8, paddingHorizontal: 4 },
    ],
  ],
  coachmark_guest_ktainment: [['guest_card_menu', 'guest_ktainment.step_1', 'img-coachmark-menu-ktainment', menuCard]],
} satisfies Record<string, Row[]>;

/**
 * Without a `count`, `slice` runs to the end and takes every row.
 */
function stepsOf(tourKey: keyof typeof tours, language: Language, count?: number): CoachmarkSteps {
  const rows: Row[] = tours[tourKey];
  const steps = rows.slice(0, count).map(([name, texts, image, configStep], index) => ({
    order: index + 1,
    name,
    tourKey,
    title: transformText(`coachmark.${texts}.title`, language),
    description: transformText(`coachmark.${texts}.desc`, language),
    image,
    configStep,
  }));
  // A name must be unique within its tour, or the later step would replace the earlier one. It is
  // also what a `Coachmark` is matched by, so both places have to use the same name.
  return Object.fromEntries(steps.map(step => [step.name, step]));
}

export const getStepsKStamp = (language: Language = 'id') => stepsOf('coachmark_ktainment_kstamp', language);

export const getStepsGuestZAvez = (language: Language = 'id') => stepsOf('coachmark_guest_zavez', language);

export const getStepsGuestKtainment = (language: Language = 'id') => stepsOf('coachmark_guest_ktainment', language);

/**
 * The promo step is the last row, so a count of 2 leaves it out. False and 0 do that, while true
 * and 5 alike give all three steps.
 */
export const getStepsGuestUpdates = (language: Language = 'id', promos: boolean | number = false) =>
  stepsOf('coachmark_guest_updates', language, promos ? 3 : 2);

/** Null asks for the user's language. */
export function getLabelsCoachmark(language: Language | null = 'id') {
  // Only null falls through to the store, since undefined has already become 'id'. The preference
  // is read once, without a subscription.
  const code = language ?? store.getState().profile.languagePreference;
  return {
    skip: transformText('coachmark.labels.skip', code),
    next: transformText('coachmark.labels.next', code),
    finish: transformText('coachmark.labels.finish', code),
    previous: transformText('coachmark.labels.previous', code),
  };
}
