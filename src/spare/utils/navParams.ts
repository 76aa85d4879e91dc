/** Links hand their parameters over as text, so "true" and "false" become booleans. */
export function validateNavParam<Params extends object, T = unknown>(
  params: Params | null | undefined,
  key: keyof Params & string,
  fallback?: T,
): T {
  const value = (params as Record<string, unknown> | null | undefined)?.[key];
  if (value === undefined) return fallback as T;
  return (value === 'true' || value === 'false' ? value === 'true' : value) as T;
}
