import { createUpdatesPopupScheduler, type PopupFlags, type UpdatesPopup } from './scheduler';

const checked = { isLoadingWhatsNew: false, isLoadingPerkora: false, isLoadingLBO: false };
const allDue = { isWhatsNew: true, isPerkora: true, isLBO: true, isMocked: true };

type Case = [name: string, changes: (Partial<PopupFlags> | 'blur')[], shown: (UpdatesPopup | null)[]];

const cases: Case[] = [
  [
    'each waits for the one before it',
    [allDue, checked, { isWhatsNew: false }, { isPerkora: false }, { isLBO: false }, { isMocked: false }],
    ['whatsNew', 'perkora', 'locationOffer', 'mockedLocation', null],
  ],
  ['none comes while a check still runs', [allDue, { isLoadingWhatsNew: false, isLoadingLBO: false }], []],
  ['a popup on show is not raised again', [{ ...checked, isLBO: true }, { isMocked: true }], ['locationOffer']],
  [
    'a suspension takes the stage for good',
    [allDue, checked, { isSuspend: true }, { isWhatsNew: false }],
    ['whatsNew', null],
  ],
  [
    'the maintenance notice and what lies over the home page only hold them back',
    [{ isMaintenance: true }, allDue, checked, { isMaintenance: false }, { isCovered: true }, { isCovered: false }],
    ['whatsNew', null, 'whatsNew'],
  ],
  ['none comes over another screen', ['blur', allDue, checked], []],
  [
    'one that is answered on leaving goes, and the next waits',
    [{ ...checked, isPerkora: true, isMocked: true }, 'blur', { isPerkora: false }],
    ['perkora', null],
  ],
];

test.each(cases)('%s', (_, changes, expected) => {
  let isActive = true;
  const shown: (UpdatesPopup | null)[] = [];
  const { change } = createUpdatesPopupScheduler({ isActive: () => isActive, show: popup => shown.push(popup) });
  for (const step of changes) {
    if (step === 'blur') isActive = false;
    else change(step);
  }
  expect(shown).toEqual(expected);
});
