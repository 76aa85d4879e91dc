import { build } from '@/config/build';
import { connectRemoteConfig, isIos, type RemoteValues } from '@/libraries';

let service: RemoteValues | undefined;

export const remoteValues = () =>
  (service ??= connectRemoteConfig(isIos ? build.FIREBASE_IOS_FILE : build.FIREBASE_ANDROID_FILE));
