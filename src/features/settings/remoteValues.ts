import { build } from '@/config/build';
import { isIos } from '@/libraries/platform';
import { connectRemoteConfig } from '@/libraries/remoteConfig';
import type { RemoteValues } from '@/libraries/remoteConfig/types';

let service: RemoteValues | undefined;

export const remoteValues = () =>
  (service ??= connectRemoteConfig(isIos ? build.FIREBASE_IOS_FILE : build.FIREBASE_ANDROID_FILE));
