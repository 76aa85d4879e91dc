/**
 * State that belongs to an account or to a whole backend, made when it is first asked for:
 * `const quotaOf = keptFor((account: Account) => ({ … }))`. Variables of a module would be shared between backends.
 */
export function keptFor<Owner extends object, State>(initial: (owner: Owner) => State) {
  const states = new WeakMap<Owner, State>();
  return (owner: Owner) => {
    if (!states.has(owner)) states.set(owner, initial(owner));
    return states.get(owner) as State;
  };
}
