import type { ConnectDynatrace } from './types';

export const connectDynatrace: ConnectDynatrace = ({ beaconUrl, applicationId }) => {
  if (!beaconUrl || !applicationId) return undefined;
  const sdk: typeof import('@dynatrace/react-native-plugin') = require('@dynatrace/react-native-plugin');

  return {
    start: () =>
      sdk.Dynatrace.start(
        new sdk.ConfigurationBuilder(beaconUrl, applicationId)
          .withCrashReporting(true)
          .withLogLevel(sdk.LogLevel.Info)
          .withLifecycleUpdate(false)
          .withUserOptIn(false)
          .withActionNamePrivacy(false)
          .buildConfiguration(),
      ),
    identifyUser: user => sdk.Dynatrace.identifyUser(user),
    // An automatic action would be closed by the agent long before its page is left.
    enterAction: name => sdk.Dynatrace.enterManualAction(name),
    endSession: () => sdk.Dynatrace.endSession(),
  };
};
