/*
 * Counts how many rounds of server calls a customer waits for, one after the other, before a
 * screen shows its content. Each way describes how to get ready, what to tap and what must appear;
 * measureRounds walks them in turn, each on a new phone, and makes one finding of each.
 */
import type { Browser, Locator } from '@playwright/test';
import { demoProducts } from '../../e2e/support/catalogue';
import { watchRequests } from '../../e2e/support/places';
import { holdCalls } from '../../e2e/support/rounds';
import { packageCard } from '../../e2e/support/shop';
import { demoRewards } from '../../sandbox/features/loyalty/rewards';
import { onNewPhone, type Phone } from './phone';
import type { Finding } from './report';

/**
 * `approach` is not counted; counting starts with `tap` and ends when the locator from `shows`
 * appears.
 */
interface Way {
  approach(phone: Phone): Promise<unknown>;
  tap(phone: Phone): Promise<unknown>;
  shows(phone: Phone): Locator;
  /**
   * The highest number of rounds that still meets the aim.
   */
  most: number;
}

/**
 * Signing in leads to the home screen, and the route is then opened by a call instead of a button.
 */
const fromHome = (route: Parameters<Phone['app']['go']>[0], shows: string): Way => ({
  approach: ({ app }) => app.signIn(),
  tap: ({ app }) => app.call('navigation.AppRouteNavigate', route),
  shows: ({ page }) => page.getByTestId(shows),
  most: 1,
});

/**
 * The plan is opened during the approach, so its own calls are not counted.
 */
const fromPlan = (button: string, shows: Way['shows']): Way => ({
  async approach({ app }) {
    await app.signIn();
    await app.go('USAGEPLAN');
  },
  tap: ({ page }) => page.getByTestId(button).click(),
  shows,
  most: 2,
});

const ways: Record<string, Way> = {
  'the icon to the remaining quota': {
    // Only the session is stored here, because opening the app is itself the tap to be measured.
    approach: ({ app }) => app.storeSession(),
    tap: ({ app }) => app.open({ launchScreen: { splashTime: 0 } }),
    // Waits for the amount and not just its frame, which could be drawn before the answer arrives.
    shows: ({ page }) => page.getByTestId('UpdatesQuota').getByText(/GB/),
    most: 5,
  },
  'a tap to the shop’s promo packages': fromPlan('TopupDataId', ({ page }) => packageCard(page, demoProducts.promo)),
  'a tap to all toppings': fromPlan('TopupToppingId', ({ page }) => page.getByTestId('FavouriteToppings')),
  'a tap to the hub’s first screenful': {
    approach: ({ app }) => app.signIn(),
    tap: ({ page }) => page.getByTestId('KtainmentId').click(),
    shows: ({ page }) => page.getByTestId('HubStamps').getByText(/\d/),
    most: 1,
  },
  'a tap to the history': fromHome('LASTACTIVITY', 'TransactionSummary'),
  'a tap to the rewards': fromHome('LOYALTYREWARDLIST', `PromoReward${demoRewards.promo}`),
  'a tap to the help centre': fromHome('FAQ', 'HelpTransactions'),
  'a tap to the profile': fromHome('PROFILE', 'MyRewardsId'),
};

/** Counted and not timed, so that the figures are the same on every machine. */
export async function measureRounds(browser: Browser): Promise<Finding[]> {
  const findings: Finding[] = [];
  for (const [name, { approach, tap, shows, most }] of Object.entries(ways)) {
    const rounds = await onNewPhone(browser, async phone => {
      // Watching starts before the approach, so that none of its requests is missed.
      const quiet = watchRequests(phone.page);
      await approach(phone);
      await quiet();
      // Calls are held only once the approach has fallen quiet; otherwise its late requests would
      // be counted as rounds of the tap.
      const untilShown = await holdCalls(phone.page);
      // The wait starts before the tap and runs beside it, so the first calls are caught and a tap
      // that itself waits for answers cannot block the release.
      const [found] = await Promise.all([untilShown(shows(phone)), tap(phone)]);
      return found;
    });
    // The calls are spelled out only when there are too many rounds: three against a limit of 2
    // are listed with arrows between them, while two give just the number.
    findings.push({
      what: `answers waited for one after the other, from ${name}`,
      found: `${rounds.length}${rounds.length > most ? `: ${rounds.map(calls => calls.join(' ')).join(' → ')}` : ''}`,
      aim: `at most ${most}`,
      isMet: rounds.length <= most,
    });
  }
  return findings;
}
