import { isSwitchOn } from '@/features/settings/switches';
import { AppRouteNavigate } from '@/navigation/reference';
import { store } from '@/store/store';
import type { LinkRun } from './types';

const hasDiscover = () => isSwitchOn(store.getState().setting.featureStatus, 'DISCOVER');

/** These pages open the item that the link names once their lists have loaded. */
export function openDiscover({ params: { articleId } }: LinkRun) {
  if (hasDiscover()) AppRouteNavigate('KTAINMENTDETAIL', { screen: 'DISCOVER', params: { articleId } });
}

export function openCampaigns({ profile, params: { campaignType } }: LinkRun) {
  if (profile.isActivated) AppRouteNavigate('CAMPAIGNLIST', { campaignType });
}

export function openLinkedArticle({ params: { id } }: LinkRun) {
  if (hasDiscover()) AppRouteNavigate('DISCOVERDETAIL', { article_id: id });
}
