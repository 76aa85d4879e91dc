import { getConnection, type Connection } from '@/libraries/connection';
import { openNetworkSettings } from '@/libraries/systemSettings';

const IPV4 = /^\d{1,3}(\.\d{1,3}){3}$/;

const connection = () => getConnection().catch(() => undefined);

const detail = async <Name extends keyof Connection['details']>(name: Name) =>
  (await connection())?.details[name] ?? '';

export const isWifi = async () => (await connection())?.type === 'wifi';

export const isCelluler = async () => (await connection())?.type === 'cellular';

export const getCellularGeneration = async () => ((await isCelluler()) ? detail('cellularGeneration') : '');

export const getSSID = () => detail('ssid');

export const getBSSID = () => detail('bssid');

export const getSubnet = () => detail('subnet');

export const getFrequency = () => detail('frequency');

export const getLocalIP = () => detail('ipAddress');

export const getGatewayIPAddress = () => detail('gateway');

export async function getIPAddress() {
  const address = await getLocalIP();
  return IPV4.test(address) && address !== '0.0.0.0' ? address : '';
}

export function openNetworkSetting() {
  openNetworkSettings().catch(error => console.log('[openNetworkSetting] error', error));
}
