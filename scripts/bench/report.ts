/** One line of the report. */
export interface Finding {
  what: string;
  found: string;
  aim: string;
  isMet: boolean;
}

/**
 * Sorts a copy, leaving the caller's list alone. An even count gives the upper middle value, an
 * empty list undefined.
 */
export const median = (values: number[]) => [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)];
export const milliseconds = (value: number) => `${Math.round(value)} ms`;
export const megabytes = (value: number) => `${(value / 1e6).toFixed(2)} MB`;
