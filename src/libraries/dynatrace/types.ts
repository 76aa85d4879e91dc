export interface DynatraceAction {
  reportStringValue(key: string, value: string): void;
  reportError(message: string, code: number): void;
  leaveAction(): void;
}

export interface DynatraceAgent {
  start(): Promise<void>;
  identifyUser(user: string): void;
  enterAction(name: string): DynatraceAction;
  endSession(): void;
}

export type ConnectDynatrace = (settings: { beaconUrl: string; applicationId: string }) => DynatraceAgent | undefined;
