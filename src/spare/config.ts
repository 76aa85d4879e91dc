/**
 * Holds setBudget at false, and as const narrows its type to that literal.
 */
export const features = { setBudget: false } as const;
