import { Analytic } from '@/analytics/Analytic';
import { moderateScale, showPopup } from '@/components';
import { openOutside } from '@/features/web/outsideLinks';
import type { LbpCampaign, LbpEvent } from '@/store/slices/lbo';
import { store } from '@/store/store';
import { isWebAddress } from '@/utils/addresses';
import { dayjs } from '@/utils/time';
import { safeOpenBrowser } from '@/utils/webPages';

export function visitReport() {
  const { profile, lbo } = store.getState();
  return {
    timestamp: dayjs().format('HH:mm:ss DD/MM/YYYY'),
    location: lbo.currentLocation.city,
    user_id: profile.id,
  };
}

const campaignReport = (campaign: LbpCampaign) => ({
  ...visitReport(),
  campaign_id: campaign.campaignId,
  campaign_name: campaign.campaignName,
  package_id: campaign.packageId,
  package_name: campaign.packageName,
  period: campaign.date,
});

/** A promotion is sold at its place only, so all that the app can do is show the way. */
export function showWayTo(campaign: LbpCampaign) {
  const report = campaignReport(campaign);
  const { locationLink } = campaign;
  Analytic.onPressLbpCard(report);
  if (locationLink) Analytic.onPressLbpLoadPop(report);

  store.dispatch(
    showPopup({
      type: 'map-confirmation',
      variant: 2,
      title: 'lbp.popup.title',
      desc: 'lbp.popup.desc',
      imageStyle: { width: moderateScale(174), height: moderateScale(133) },
      rightButtonTitle: 'lbp.popup.backButton',
      ...(locationLink && {
        leftButtonTitle: 'lbp.popup.confirmButton',
        onPressLeft() {
          Analytic.onPressLbpPopupNavigate(campaignReport(campaign));
          return openOutside(locationLink);
        },
        onPressRight: () => Analytic.onPressLbpPopupDismiss(report),
      }),
    }),
  );
}

export async function openEvent({ eventId, eventName, eventDate, detailLink }: LbpEvent) {
  Analytic.onPressLbpEventCard({ ...visitReport(), event_id: eventId, event_name: eventName, event_date: eventDate });
  if (isWebAddress(detailLink)) await safeOpenBrowser(detailLink);
}
