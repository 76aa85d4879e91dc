export interface Connections {
  /** The server has declared the session over. */
  endSession: () => Promise<void>;
  /** Rejects during global maintenance, and only then. */
  checkAppStatus: () => Promise<unknown>;
  /** Never rejects. */
  checkFeatureStatus: () => Promise<unknown>;
  /** Gets the address without its query and a short text; never a header or a body. */
  reportFailure: (failure: { url: string; error: string }) => void;
}

/** What the pipeline needs of the layers above it, handed in once at start. */
export const connections: Partial<Connections> = {};

export function connectPipeline(given: Partial<Connections>) {
  Object.assign(connections, given);
}
