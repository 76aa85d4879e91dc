import * as Updates from 'expo-updates';

/**
 * Whether a newer script now waits on the phone. The native side refuses one that is not signed for the certificate
 * in the build, and a build without a certificate never asks.
 */
export async function downloadNewScript() {
  if (!Updates.isEnabled || __DEV__) return false;
  const offer = await Updates.checkForUpdateAsync();
  if (!offer.isAvailable && !offer.isRollBackToEmbedded) return false;
  const download = await Updates.fetchUpdateAsync();
  return download.isNew || download.isRollBackToEmbedded;
}

export const restartWithNewScript = (): Promise<void> => Updates.reloadAsync();
