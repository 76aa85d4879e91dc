/** What a facility of our own announces its events with. */
export function createListeners<Event>() {
  const entries = new Set<{ handler: (event: Event) => void }>();
  return {
    add(handler: (event: Event) => void) {
      const entry = { handler };
      entries.add(entry);
      return { remove: () => void entries.delete(entry) };
    },
    emit(event: Event) {
      [...entries].forEach(({ handler }) => handler(event));
    },
  };
}
