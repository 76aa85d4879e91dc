import {
  MAINTENANCE_RODUZ_ONLY,
  MAINTENANCE_RODUZ_SIM_ACTIVATION,
  MAINTENANCE_RODUZ_VODAZO,
  MAINTENANCE_SIM_ACTIVATION_ONLY,
  MAINTENANCE_VODAZO,
} from './constants';

type Code = string | number | null;

const CONTENT_NAMES = new Map([
  [MAINTENANCE_VODAZO, 'MAINTENANCE_VODAZO'],
  [MAINTENANCE_RODUZ_ONLY, 'MAINTENANCE_RODUZ_ONLY'],
  [MAINTENANCE_SIM_ACTIVATION_ONLY, 'MAINTENANCE_SIM_ACTIVATION_ONLY'],
  [MAINTENANCE_RODUZ_SIM_ACTIVATION, 'MAINTENANCE_RODUZ_SIM_ACTIVATION'],
]);

export function getPartialMaintenanceContentName(code: Code = '200', isActivated = false) {
  const ownJourney = isActivated ? MAINTENANCE_VODAZO : MAINTENANCE_RODUZ_ONLY;
  return CONTENT_NAMES.get(String(code) === MAINTENANCE_RODUZ_VODAZO ? ownJourney : String(code)) ?? '';
}

export const getPartialMaintenanceStatus = (code?: Code) => getPartialMaintenanceContentName(code) !== '';

export const getPartialMaintenanceContent = <Content extends { name?: unknown }>(
  contents?: readonly Content[] | null,
  name?: string,
) => (name && contents?.find(content => content.name === name)) || null;
