import { ActivityAction, startActivityAsync } from 'expo-intent-launcher';
import { Linking } from 'react-native';
import { isAndroid } from '../platform';

export const openAppSettings = (): Promise<void> => Linking.openSettings();

/** iOS lets an app open no page of the settings but its own. */
export async function openNetworkSettings() {
  await (isAndroid ? startActivityAsync(ActivityAction.WIRELESS_SETTINGS) : openAppSettings());
}
