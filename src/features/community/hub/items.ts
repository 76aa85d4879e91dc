export type ItemKind =
  'thread' | 'highlight' | 'seeAll' | 'banner' | 'idea-banner' | 'profileBadges' | 'badges' | 'kstamp' | 'deeplink';

/** What the hub needs of anything that leads into the forum. */
export type HubItem = { url?: string; discussionID?: number | ''; missionStatus?: number | string };

export type OnPressItem = (item: HubItem, kind: ItemKind) => unknown;
export type OnPressInfo = (kind: 'kstamp' | 'badges') => unknown;

export const hasEarned = (thread?: HubItem) => Number(thread?.missionStatus) === 1;
