export type Direction = 'DOWNLOAD' | 'UPLOAD';

export interface MeasuredStep {
  success: boolean;
  thpDirection: Direction;
  /** Milliseconds. */
  mShooterMinLatency?: number;
  /** Kilobits per second. */
  mShooterMaxThp?: number;
  /** "4G", or the radio technology's own name. */
  mTechnoStart?: string | null;
  /** In dBm. The phones tell it to no package. */
  mSignalStrengthEnd?: number | null;
  mShooterAddress?: string | null;
  mOperatorNameEnd?: string | null;
}

export interface MeterEvents {
  /** "completed" ends a transfer. */
  onShooterTransferProgress: { status: string; percent: number };
  onStepFinished: MeasuredStep;
  onOcmFinished: { success: boolean };
}

export type MeterListener = { [Name in keyof MeterEvents]?: (payload: MeterEvents[Name]) => void };

/** Measures the line for as long as somebody listens. A new measurement takes the place of the running one. */
export interface NetworkMeter {
  isSdkConnected(): Promise<{ connected: boolean }>;
  startSDK(): Promise<{ isConnected: boolean }>;
  isSdkEnabled(): Promise<{ enabled: boolean; connected: boolean }>;
  /** Switching on asks for the permissions that a measurement needs, and succeeds only with them. */
  enableSdk(isOn: boolean): Promise<{ success: boolean }>;
  setReportDataEnabled(isOn: boolean): Promise<void>;
  setLocationEnabledByServiceMode(service: 'OCM', mode: 'SHOOTER', isOn: boolean): Promise<void>;
  setLocationEnabled(isOn: boolean): Promise<void>;
  /** The address that is measured against: a GET with `bytes` answers that many, a POST takes any. */
  updateConfiguration(server: string): Promise<void>;
  getAgentVersion(): Promise<string>;
  /** Resolves once the measurement has begun; the rest comes by events, and always ends with "onOcmFinished". */
  getOnClickOcm(delay: number): Promise<void>;
  listen(listener: MeterListener): { remove(): void };
}
