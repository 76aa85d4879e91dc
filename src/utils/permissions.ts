import { checkPermission, requestPermission, type PermissionKind } from '@/libraries/permissions';

export const PERMISSION_TYPE = { camera: 'camera', location: 'location', notification: 'notification' } as const;

export const PERMISSION_RESULT_TYPE = { GRANTED: 'granted', DENIED: 'denied', BLOCKED: 'blocked' } as const;

export const Permission = {
  checkPermission: (kind: PermissionKind) => checkPermission(kind),
  requestPermission: (kind: PermissionKind) => requestPermission(kind),
};
