/*
 * Describes the roduz order, delivery and SIM activation to the monitoring agent. Screens call a
 * page reporter when they open and must keep the handle it returns, because the action ends only
 * through leaveAction. Presses and results are instant actions that end by themselves. Whole
 * records are written as JSON, which leaves out keys that look like secrets, and errors pass
 * through failure or reportableFailure first.
 */
import { reportableFailure } from '../failure';
import { asText, type Fields, type Value } from '../params';
import { failure, instant, instantWithJson, json, page } from './rows';

/**
 * These keys must be present, though their values may be null.
 */
type DeliveryForm = Fields<'name' | 'address' | 'district' | 'zipcode' | 'deliveryMethod' | 'deliveryCost'>;

/**
 * Shared by the two steps that report a chosen number, so both use the key MSISDN.
 */
const numberStep = (name: string) => instant(name, (msisdn: Value) => [['MSISDN', msisdn]]);

/**
 * The delivery option is part of the action name as well as a value: 'pickup' gives 'User select
 * pickup' with type = pickup. The delivery form turns absent fields into empty texts, so its six
 * rows are always reported, whereas without a form the action is sent with no values. Registration
 * data that is null or undefined is simply not reported, since json then returns undefined.
 */
export const dynatraceRoduz = {
  userOpenSelectBundlePage: page('Browse Package'),
  userSelectDataQuota: instantWithJson('Create order quota Roduz', 'package'),
  userOpenAddToppingPage: page('Browse Topping & Pulsa Roduz'),
  userSelectTopping: instantWithJson('Choose topping Roduz', 'topping'),
  userSelectCredit: instantWithJson('Choose pulsa Roduz', 'credits'),
  userSubmitTopping: instantWithJson('Create order topping & pulsa Roduz', 'payload'),
  userOpenChooseNumberPage: page('Choose Number'),
  userSelectNumber: numberStep('Select number'),
  userPressCustomNumber: instant('Create number'),
  userSelectCustomNumber: numberStep('User select custom number'),
  userSubmitCustomNumber: instantWithJson('User submit custom number', 'data'),
  userSubmitNumber: instantWithJson('Create order choose number', 'data'),
  userOpenDeliveryOptionPage: page('User open "Get Sim Page"'),
  userSelectDeliveryOption: instant(
    (option: string) => `User select ${option}`,
    option => [['type', asText(option)]],
  ),
  userOpenSimDelivery: page('User open "SIM Delivery Page"'),
  userOpenContact: instant('User open contact'),
  userFailToOpenContact: failure('User fail to open contact'),
  userSubmitSimDelivery: instant('User submit SIM Delivery Form', (form?: DeliveryForm) =>
    form
      ? [
          ['Name', asText(form.name)],
          ['Address', asText(form.address)],
          ['District', asText(form.district)],
          ['Zip Code', asText(form.zipcode)],
          ['Method', asText(form.deliveryMethod)],
          ['Cost', asText(form.deliveryCost)],
        ]
      : [],
  ),
  userFailToSubmitSimDelivery: failure('User fail to submit SIM Delivery'),
  userLoadScreenActivationSim: page('Activation - Verify Network'),
  userActivationValid: instant('SIM & Network Valid'),
  userActivationInvalidNetwork: instant('Network invalid'),
  userActivationWifiOn: instant('Wifi is active'),
  userActivationQr: instant('QR Code Activation'),
  userLoadScreenIndentityRegistration: page('Activation - Verify Personal Info'),
  userRegistrationSendData: instant('Send resgistration data', (data?: object) => [['data', json(data)]]),
  userRegistrationFailed: instant('Registration failed', (error: unknown) => [
    ['error', json(reportableFailure(error))],
  ]),
  userRegistrationSuccess: instant('Registration success'),
};
