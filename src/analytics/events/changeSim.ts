/*
 * Defines the events for replacing a SIM card: stating whether it is broken or lost, validating
 * the owner's data, choosing pickup or delivery, tracking the new card and activating it. Nearly
 * all are fixed names with a screen label and need no data from the caller.
 */
import { event, eventWith } from './rows';

/**
 * Success and failure of the validation have separate screen labels, so the two outcomes can be
 * told apart by label as well as by name. The confirmation of the activation is the one entry that
 * expects a field, the card's serial_number. Names here are matched by text in reports, so their
 * uneven capitals are part of them.
 */
export const analyticChangeSim = {
  onLoadChangeSimCard: event('changeSimCard_screenView', 'Change Sim Card'),
  onClickBrokenSimCard: event('brokenSimCard_CSC_Click', 'Change Sim Card'),
  onClickLostSimCard: event('lostSimCard_CSC_Click', 'Change Sim Card'),
  onLoadInformationDetailChangeSimCard: event('infoDetail_CSC_load', 'Information Detail CSC'),
  onLoadValidationDataChangeSimCard: event('validationData_CSC_load', 'Validation Data CSC'),
  onClickTanyaMioraValidationDataCSC: event('tanyaMiora_validData_CSC', 'Validation Data CSC'),
  onLoadValidationDataSuccess: event('validationData_success_CSC', 'Validation Success CSC'),
  onClickEnterAddressValidationSuccess: event('enterAddress_validSuccess_CSC', 'Validation Success CSC'),
  onLoadValidationDataFailed: event('validationData_failed_CSC', 'Validation Failed CSC'),
  onClickValidationDataFailed: event('validData_failed_click_CSC', 'Validation Failed CSC'),
  onLoadWaitingSimCardCSC: event('waitingSimCard_load_CSC', 'Waiting Sim Card CSC'),
  onClickWaitingSimCardTrackCSC: event('waitingSimCard_track_CSC', 'Waiting Sim Card CSC'),
  onClickWaitingSimCardConfirmCSC: event('waitingSimCard_confirm_CSC', 'Waiting Sim Card CSC'),
  onLoadConfirmAndActivation: event('confirmAndActivation_load_CSC', 'Confirm And Activation CSC'),
  onClickConfirmAndActivationConfirm: eventWith<'serial_number'>(
    'confirmAndActivation_CTA_CSC',
    'Confirm And Activation CSC',
  ),
  onLoadPopUpErrorCSC: event('popUpError_CSC', 'Pop Up Error CSC'),
  onClickPopUpErrorCSC: event('popUpError_click_CSC', 'Pop Up Error CSC'),
  onLoadActivationProcessCSC: event('activation_process_load_CSC', 'Activation Process CSC'),
  onClickActivationProcessCSC: event('activation_process_click_CSC', 'Activation Process CSC'),
  onClickPickupSimCard: event('changeSimCard_pickup', 'Change Sim Card'),
  onClickDeliverySimCard: event('changeSimCard_delivery', 'Change Sim Card'),
};
