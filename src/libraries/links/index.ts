import { Linking } from 'react-native';

export const getLaunchLink = async (): Promise<string | null> => (await Linking.getInitialURL()) ?? null;

export const onIncomingLink = (handler: (event: { url: string }) => void): { remove(): void } =>
  Linking.addEventListener('url', handler);

/** The phones answer only for the schemes that `app.config.ts` declares. */
export const canOpenLink = (link: string): Promise<boolean> => Linking.canOpenURL(link);

/** Hands the link to the system; rejects when no app takes it. */
export async function openLink(link: string) {
  await Linking.openURL(link);
}
