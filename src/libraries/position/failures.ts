export const POSITION_FAILURE = { notPermitted: 1, unavailable: 2, timeout: 3, switchedOff: 5 } as const;

export class PositionError extends Error {
  readonly code: number;

  constructor(reason: keyof typeof POSITION_FAILURE) {
    super(`Position: ${reason}`);
    this.code = POSITION_FAILURE[reason];
  }
}
