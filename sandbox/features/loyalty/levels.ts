/*
 * Describes loyalty levels to the app: the subscriber's own standing, and the full ladder with the
 * benefits of each step. Both answers read the account's state from loyaltyOf and the thresholds
 * from levelStarts. Levels count from 1 while the arrays count from 0, which explains the shifts
 * by one. Review and expiry dates follow from the current half of the year.
 */
import { pathOf, serverTime, type Account, type Call } from '../../kit';
import { levelStarts, loyaltyOf } from './members';

/**
 * Only these two parts of a call are needed, so code without a full Call can ask for a membership
 * too.
 */
type Caller = Pick<Call, 'origin' | 'inLanguage'>;

export const levelNames = [
  'Temen Aja',
  'Temen tapi Demen',
  'Temen tapi Mesra',
  'Temen tapi Sayang',
  'Bukan Sekedar Teman',
];

export const sitePictures = `${pathOf('URL_WEBSITE')}/images/perkora`;

const badge = ({ origin }: Caller, level: number, look = '') => `${origin}${sitePictures}/level-${level}${look}.png`;

const thisYear = () => Number(serverTime().slice(0, 4));
/**
 * July to December. The month is cut from the server's time, not the machine's local one.
 */
const isSecondHalf = () => Number(serverTime().slice(5, 7)) > 6;

function benefitsOf({ inLanguage }: Caller, level: number) {
  const review = `${isSecondHalf() ? inLanguage('31 Desember', '31 December') : inLanguage('30 Juni', '30 June')} ${thisYear()}`;
  const benefit = (picture: string, [title, description]: string[], type = '') => ({
    title,
    description: `<p>${description}</p>`,
    image: `img-${picture}-lv${level}`,
    type,
  });
  const extraData = inLanguage(
    [`Ekstra Data ${level}%`, 'Tiap kali kamu beli kuota utama'],
    [`Extra Data ${level}%`, 'Each time you buy a main package'],
  );
  // Level 1 gets no extra data, since the others offer their level number as a percentage: level 4
  // gives 4%.
  return [
    ...(level > 1 ? [benefit('extra-kuota', extraData, 'extra_kuota')] : []),
    benefit(
      'birthday',
      inLanguage(
        ['Kado Ulang Tahun', 'Kuota gratis di hari spesialmu'],
        ['Birthday Gift', 'Free data on your big day'],
      ),
    ),
    benefit(
      'anniversary',
      inLanguage(
        ['Hadiah Monthiversary', 'Kuota gratis di bulan ke-3, 6, 9, dan 12'],
        ['Monthiversary Gift', 'Free data in months 3, 6, 9 and 12'],
      ),
    ),
    benefit(
      'loyalty-reset',
      inLanguage(
        ['Review Level', `Level kamu ditinjau pada ${review}`],
        ['Level Review', `Your level is reviewed on ${review}`],
      ),
    ),
  ];
}

/** The loyalty profile, which a subscriber's user record carries too. */
export function membershipAnswer(call: Caller, account: Account) {
  const member = loyaltyOf(account);
  const level = Number(member.level);
  // Index level is the start of the next level. At level 4 with 780 experience the goal is 1411,
  // so 631 are still needed. Level 5 has no next, so the goal stays at 1411 and the remainder
  // stops at 0.
  const goal = levelStarts[level] ?? levelStarts[levelStarts.length - 1];
  // Points are shown as expiring at the end of the next half-year: in March on 31/12 of this year,
  // in October on 30/06 of the next.
  return {
    ...member,
    title: { id: levelNames[level - 1], en: levelNames[level - 1] },
    max_level: levelStarts.length,
    max_poin: goal,
    level_up_coin: Math.max(0, goal - member.exp_lv),
    expired_poin: isSecondHalf() ? `30/06/${thisYear() + 1}` : `31/12/${thisYear()}`,
    image_level: badge(call, level),
    benefit: benefitsOf(call, level).map(({ title, image, type }) => ({ title, image, type })),
  };
}

/**
 * The top level has no next start, so a fixed figure fills the field. The account's level is
 * stored as a string, hence the comparison with String.
 */
export const tiersAnswer = (call: Caller, account: Account) =>
  levelNames.map((title, at) => ({
    title,
    level: at + 1,
    kcoin_next_level: levelStarts[at + 1] ?? 10_000_001,
    current_tier: loyaltyOf(account).level === String(at + 1),
    image_fullcolor: badge(call, at + 1),
    image_greyscale: badge(call, at + 1, '-grey'),
    benefit: benefitsOf(call, at + 1),
  }));
