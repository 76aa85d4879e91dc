import { createContext, type Dispatch, type SetStateAction } from 'react';
import type { LoadState } from '@/components';
import type { MiniGameRequest } from '@/features/web/gamesPortal';
import type { Chip, FeedSection, PageSection, TabSetting } from './sections';

export type PageId = 'mixtape' | 'discover' | 'space';

/** For each tab the section that its chosen chip stands for, or one of the two values below. */
export type SectionPositions = Record<PageId, number>;

export const NO_SECTION = -1;
export const BACK_TO_TOP = -2;

export const noPositions: SectionPositions = { mixtape: NO_SECTION, discover: NO_SECTION, space: NO_SECTION };

export type DetailPage = {
  id: PageId;
  icon: 'kv-audio' | 'kv-discover' | 'kv-community';
  name: `ktainmentDetail.tab.${PageId}`;
  section: Chip[];
};

export interface KTainmentDetail {
  settingMixtape: TabSetting<PageSection>;
  settingDiscover: TabSetting<FeedSection>;
  settingSpace: TabSetting<PageSection>;
  /** Given while nobody knows the sections of the play tab and of "Space". */
  lostSections?: LoadState;
  featureMixtape: boolean;
  featureMiniGames: boolean;
  featureKelvoSpace: boolean;
  sectionIndexPosition: SectionPositions;
  setSectionIndexPosition: Dispatch<SetStateAction<SectionPositions>>;
  /** Names the play tab's sections that have nothing to show, and so no chip. */
  setEmptySections: (prefixes: readonly string[]) => void;
  navigateBack: () => void;
  /** Never rejects. */
  getDataKstamp: () => Promise<void>;
  getUriMiniGame: (request: MiniGameRequest) => string;
}

/** Null where a tab's screen is opened as a route of the stack. */
export const KTainmentDetailContext = createContext<KTainmentDetail | null>(null);
