export type Chunk = { start: number; end: number; highlight: boolean };

const literally = (word: string) => word.replace(/[\\^$.*+?()[\]{}|]/g, '\\$&');

/**
 * Cuts a text where the words begin and end, whatever their letter case. People type the words, so none is read
 * as a pattern. `sanitize` must keep a text's length.
 */
export function highlightChunks(text: string, words: readonly string[], sanitize = (plain: string) => plain) {
  const searched = sanitize(text);
  const marks = Array<boolean>(text.length).fill(false);
  for (const word of words.map(word => sanitize(word)).filter(Boolean)) {
    for (const match of searched.matchAll(new RegExp(literally(word), 'gi'))) {
      marks.fill(true, match.index, match.index + word.length);
    }
  }

  const chunks: Chunk[] = [];
  marks.forEach((highlight, index) => {
    const last = chunks.at(-1);
    if (last?.highlight === highlight) last.end = index + 1;
    else chunks.push({ start: index, end: index + 1, highlight });
  });
  return chunks;
}
