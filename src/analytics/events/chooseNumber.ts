/*
 * Defines the events for picking a phone number, from the offered list or as a custom one.
 * Submitting has two entries: one reports the ConfirmMSISDN conversion to the attribution
 * services, the other sends an analytics event describing the choice.
 */
import { reportConversion } from '../attribution/conversions';
import { inEveryBuild } from '../guards';
import { event, eventWith, openEvent } from './rows';

/**
 * The conversion runs in every build and takes no data. The clicks expect the time and date from
 * the caller, since these entries do not add them.
 */
export const analyticChooseNumber = {
  onSubmitPressed: inEveryBuild(() => reportConversion('ConfirmMSISDN')),
  onSubmitMsisdn: eventWith<'count' | 'number_status' | 'time' | 'date'>(
    'choose_number_new_number_click',
    'Choose Number',
  ),
  onLoadNewMsisdn: openEvent('choose_number_new_number_load', 'Choose Number'),
  onDidMountChooseNumberPage: event('choose_number_screenView', 'Choose Number'),
  onPressChooseNumberRefresh: eventWith<'time' | 'date' | 'count'>('choose_number_refresh', 'Choose Number'),
  onPressCreateNewNumberClick: eventWith<'time' | 'date'>('choose_number_custom', 'Choose Number'),
  onLoadCustomNumberScreenView: openEvent('choose_number_custom_view', 'Choose Number Custom'),
  onPressChooseNumberPredefined: eventWith<'time' | 'date', 'count'>('choose_number_predefined', 'Choose Number'),
  onPressCustomNumberCustomClick: eventWith<'time' | 'date'>('choose_number_custom_click', 'Choose Number Custom'),
  onPressCustomNumberConfirmClick: eventWith<'time' | 'date' | 'number_status'>(
    'choose_number_custom_confirm',
    'Choose Number Custom',
  ),
};
