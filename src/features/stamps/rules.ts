import { Color, type ContentIconKey } from '@/components';
import type { KstampHistoryGroup, MissionPopup } from '@/store/slices/kstamp';

/** What the texts promise, whatever minimum the server has configured. */
const PROMISED_COINS = 100;
const RUPIAH_PER_COIN = 1000;

/** Until the coins are known the server alone decides. */
export const lacksCoins = (kCoin: number | null, least: number) => kCoin !== null && kCoin < least;

export function shortfallOf(kCoinBalance: number) {
  const isShort = kCoinBalance < PROMISED_COINS;
  const needed = isShort ? PROMISED_COINS - kCoinBalance : PROMISED_COINS;
  return { isShort, needed, purchase: needed * RUPIAH_PER_COIN };
}

export function stockColor(stockLeft: number, totalStock: number) {
  if (stockLeft < 3) return Color.red;
  return stockLeft * 4 < totalStock ? Color.freshOrange100 : Color.skyBlue125;
}

export function progressColors(todayStamp: number, dailyMaxKstamp: number) {
  if (todayStamp === 0) return { text: Color.grey75, bar: Color.grey50 };
  const color = todayStamp >= dailyMaxKstamp ? Color.forestGreen75 : Color.freshOrange100;
  return { text: color, bar: color };
}

const categoryIcons = new Map<string, ContentIconKey>([
  ['discover', 'kv-discover'],
  ['games', 'kv-joystick'],
  ['space', 'kv-community'],
  ['mixtape', 'kv-audio'],
]);

export const iconOfCategory = (category: string) => categoryIcons.get(category);

const badged = ['discover', 'mixtape', 'space', 'games'] as const;

/** Which card follows the animation, if any. */
export function missionCardOf({ isReachDailyMax, isMissionCompleted, selectedMission }: MissionPopup) {
  if (isReachDailyMax) return 'complete';
  if (!isMissionCompleted) return undefined;
  return badged.find(category => category === selectedMission?.category) ?? 'complete';
}

/** A month that spans two pages becomes one. */
export function mergeMonths(groups: readonly KstampHistoryGroup[]): KstampHistoryGroup[] {
  const months = new Map<string, KstampHistoryGroup['dataGroup']>();
  for (const { group, dataGroup } of groups) months.set(group, [...(months.get(group) ?? []), ...dataGroup]);
  return [...months].map(([group, dataGroup]) => ({ group, dataGroup }));
}
