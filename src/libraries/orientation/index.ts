import { lockAsync, OrientationLock } from 'expo-screen-orientation';

export const allowRotation = () => lockAsync(OrientationLock.DEFAULT);

export const lockToPortrait = () => lockAsync(OrientationLock.PORTRAIT_UP);
