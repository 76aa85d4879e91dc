import type { Page } from '@playwright/test';
import { release } from '../../src/config/release';

const seenBefore = {
  version: release.version,
  modalPerkora: 'welcome',
  vodazoLboPopup: String(Number.MAX_SAFE_INTEGER),
  NextLBOPopupShowTime: String(Number.MAX_SAFE_INTEGER),
  coachmark_guest_updates: 'true',
  coachmark_guest_zavez: 'true',
  coachmark_guest_ktainment: 'true',
  coachmark_ktainment_kstamp: 'true',
};

/** The home pages' greetings and tours count as seen. Nothing is stored, so this outlasts a logout. */
export const skipGreetings = (page: Page) =>
  page.addInitScript((assumed: Record<string, string>) => {
    const { getItem } = Storage.prototype;
    Storage.prototype.getItem = function (key) {
      return getItem.call(this, key) ?? assumed[key] ?? null;
    };
  }, seenBefore);
