export const LOGOUT = 'LOGOUT';
export const CLEAR_PERSONAL_DATA = 'CLEAR_PERSONAL_DATA';
export const SWITCH_USER = 'SWITCH_USER';

/** With `errand` it changes the record of that errand, which may not be the one in view. */
export type PlainAction = { type: string; value?: unknown; payload?: unknown; errand?: number };
export type ValueAction<Value> = { type: string; value: Value };

type Reduce<State, Value> = (state: State, value: Value) => State;
type ListField<State> = { [Field in keyof State]: State[Field] extends unknown[] ? Field : never }[keyof State];

type SessionRules<State> = {
  onLogout: 'reset' | 'keep' | Reduce<State, void>;
  /** What a slice that survives `LOGOUT` must forget before the next user comes. */
  personal?: 'all' | (keyof State)[] | Reduce<State, void>;
};

const pick = <Source>(source: Source, keys: (keyof Source)[]) =>
  Object.fromEntries(keys.map(key => [key, source[key]]));

/** Each method adds one case to the slice's reducer and returns the action creator for it. */
export function createSlice<State extends object>(initial: State, { onLogout, personal }: SessionRules<State>) {
  const cases = new Map<string, Reduce<State, never>>();

  function on<Value>(type: string, reduce: Reduce<State, Value>) {
    cases.set(type, reduce);
    return (value: Value): ValueAction<Value> => ({ type, value });
  }

  function onSignal(type: string, reduce: Reduce<State, void>) {
    cases.set(type, reduce);
    return () => ({ type });
  }

  const restore = (fields: (keyof State)[]) => (state: State) => {
    const next = { ...state };
    for (const field of fields) next[field] = initial[field];
    return next;
  };

  if (onLogout !== 'keep') onSignal(LOGOUT, onLogout === 'reset' ? () => initial : onLogout);
  if (personal === 'all') onSignal(CLEAR_PERSONAL_DATA, () => initial);
  else if (personal) onSignal(CLEAR_PERSONAL_DATA, Array.isArray(personal) ? restore(personal) : personal);

  return {
    reducer(state: State = initial, action: PlainAction): State {
      const reduce = cases.get(action.type);
      return reduce ? reduce(state, ('payload' in action ? action.payload : action.value) as never) : state;
    },

    on,
    onSignal,

    set: <Field extends keyof State>(type: string, field: Field) =>
      on<State[Field]>(type, (state, value) => ({ ...state, [field]: value })),

    /** Takes exactly these fields from the value and drops whatever else it carries. */
    copy: <Field extends keyof State>(type: string, ...fields: Field[]) =>
      on<Pick<State, Field>>(type, (state, value) => ({ ...state, ...pick(value, fields) })),

    merge: <Field extends keyof State>(type: string, field: Field) =>
      on<Partial<NonNullable<State[Field]>>>(type, (state, value) => ({
        ...state,
        [field]: { ...state[field], ...value },
      })),

    /** Makes the field a record of exactly these entries of the value. */
    setPicked: <Field extends keyof State>(type: string, field: Field, ...entries: (keyof State[Field])[]) =>
      on<State[Field]>(type, (state, value) => ({ ...state, [field]: pick(value, entries) })),

    mergeAll: (type: string) => on<Partial<State>>(type, (state, value) => ({ ...state, ...value })),

    setEntry: <Field extends keyof State, Entry extends keyof NonNullable<State[Field]>>(
      type: string,
      field: Field,
      entry: Entry,
    ) =>
      on<NonNullable<State[Field]>[Entry]>(type, (state, value) => ({
        ...state,
        [field]: { ...state[field], [entry]: value },
      })),

    /** As `setEntry`, with the entry named by the action. */
    setKeyed: <Field extends keyof State>(type: string, field: Field) =>
      on<{ key: keyof State[Field]; value: State[Field][keyof State[Field]] }>(type, (state, { key, value }) => ({
        ...state,
        [field]: { ...state[field], [key]: value },
      })),

    append: <Field extends ListField<State>>(type: string, field: Field) =>
      on<State[Field]>(type, (state, value) => ({ ...state, [field]: [state[field] ?? [], value ?? []].flat() })),

    clear: (type: string, ...fields: (keyof State)[]) => onSignal(type, restore(fields)),

    reset: (type: string) => onSignal(type, () => initial),
  };
}

/** For the few actions that carry `payload` in place of `value`. */
export function inPayload<Value>(create: (value: Value) => ValueAction<Value>) {
  return (payload: Value) => ({ type: create(payload).type, payload });
}
