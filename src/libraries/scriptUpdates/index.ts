import * as Updates from 'expo-updates';

/**
 * Fetches a newer script, which the phone runs from the app's next start. The native side refuses one that is not signed
 * for the certificate in the build, and a build without a certificate never asks.
 */
export async function downloadNewScript() {
  if (!Updates.isEnabled || __DEV__) return;
  const offer = await Updates.checkForUpdateAsync();
  if (offer.isAvailable || offer.isRollBackToEmbedded) await Updates.fetchUpdateAsync();
}
