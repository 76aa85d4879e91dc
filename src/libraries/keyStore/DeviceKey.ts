type Bytes = Uint8Array<ArrayBuffer>;

/** AES-256-GCM under a key that was made on this device and never leaves it. */
export interface DeviceKey {
  encrypt(nonce: Bytes, plain: Bytes): Promise<Uint8Array>;
  decrypt(nonce: Bytes, sealed: Bytes): Promise<Uint8Array>;
}

/** Callers at the same moment share one load, so only one key is ever made; a failed load is tried again. */
export function loadedOnce(load: () => Promise<DeviceKey>) {
  let loading: Promise<DeviceKey> | undefined;
  return () =>
    (loading ??= load().catch(error => {
      loading = undefined;
      throw error;
    }));
}
