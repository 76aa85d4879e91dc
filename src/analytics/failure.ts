export interface FailureSummary {
  status?: string | number;
  code?: string | number;
  message?: string;
}

const fieldsOf = (value: unknown) => (typeof value === 'object' && value ? value : {}) as Record<string, unknown>;

const firstPlain = (...values: unknown[]) =>
  values.find(value => typeof value === 'string' || typeof value === 'number');

/** Whole answers and `message` records can hold tokens and personal data, so only these three fields are reported. */
export function summariseFailure(error: unknown): FailureSummary {
  const { status, code, error_code, result_code, message, response } = fieldsOf(error);
  return {
    status: firstPlain(status, fieldsOf(response).status),
    code: firstPlain(code, error_code, result_code),
    message: typeof message === 'string' ? message : undefined,
  };
}

/** The record that a JSON text holds. One that was cut short cannot be sifted, so it counts as empty. */
export function recordIn(text: string): object | undefined {
  if (!/^\s*(\{|\[\s*[{["\]])/.test(text)) return undefined;
  try {
    return JSON.parse(text);
  } catch {
    return {};
  }
}

/** A plain value stays as it is; a record, also one that was already written as JSON, shrinks to its summary. */
export function reportableFailure(error: unknown): unknown {
  const record = typeof error === 'string' ? recordIn(error) : error;
  return typeof record === 'object' && record ? summariseFailure(record) : error;
}

export function failureText(error: unknown): string {
  const reportable = reportableFailure(error);
  return typeof reportable === 'string' ? reportable : (JSON.stringify(reportable) ?? '');
}
