/*
 * Declares the LBP page and popup events; LBP_notInArea is used on both, so the screen name
 * separates them.
 */
import { eventWith, openEvent } from './rows';

type ViewField = 'timestamp' | 'location' | 'user_id';
/**
 * Adds five campaign and package keys to the three view keys, eight in total.
 */
type Card = ViewField | 'campaign_id' | 'campaign_name' | 'package_id' | 'package_name' | 'period';

export const analyticLbp = {
  onLoadLbp: eventWith<ViewField>('LBP_screenView', 'LBP Page'),
  onPressLbpCard: eventWith<Card>('LBP_promoClick', 'LBP Page'),
  onLoadPopupLbp: openEvent('LBP_notInArea', 'LBP Page'),
  onPressLbpLoadPop: eventWith<Card>('LBP_notInArea', 'LBP Popup'),
  onPressLbpEventCard: eventWith<ViewField | 'event_id' | 'event_name' | 'event_date'>('LBP_eventClick', 'LBP Page'),
  onPressLbpPopupDismiss: eventWith<Card>('LBP_popup_backButton', 'LBP Page'),
  onPressLbpPopupNavigate: eventWith<Card>('LBP_pointToArea', 'LBP Popup'),
};
