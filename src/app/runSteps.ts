import { quietly } from '@/analytics/guards';

/** A step that adds a listener answers the function that removes it. */
export type Step<Given> = (given: Given) => unknown;

/** Starts the steps in their order. None is waited for, and none can stop another. Answers the way to undo them. */
export function runSteps<Given>(steps: Record<string, Step<Given>>, given: Given) {
  const outcomes: unknown[] = [];
  for (const [name, step] of Object.entries(steps)) {
    void quietly(() => {
      const outcome = step(given);
      outcomes.push(outcome);
      return outcome;
    }, `${name} failed`);
  }
  return () => outcomes.forEach(outcome => typeof outcome === 'function' && void quietly(() => outcome()));
}
