/** Links hand their parameters over as text, so "true" and "false" become booleans. */
export function validateNavParam<T = unknown>(params: object | null | undefined, key: string, fallback?: T): T {
  const value = (params as Record<string, unknown> | null | undefined)?.[key];
  if (value === undefined) return fallback as T;
  return (value === 'true' || value === 'false' ? value === 'true' : value) as T;
}
