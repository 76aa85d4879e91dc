/*
 * Gives a button that shows only a glyph something to say. The table leads from the glyph to a
 * text key, not to finished words, so the result still has to be translated.
 */
import type { GlyphName } from '@/components/theme/glyphs';
import type { TextKey } from '@/languages/types';
import { lookUp, type RuntimeKey } from './registry';

/**
 * The table is partial: a glyph that is not listed has no word here, and its button needs a name
 * from elsewhere.
 */
const words: Partial<Record<GlyphName, TextKey>> = {
  'kv-3-dots': 'button.share',
  'kv-arrow-left': 'spoken.previous',
  'kv-arrow-right': 'spoken.next',
  'kv-back': 'button.back',
  'kv-close': 'button.close',
  'kv-copy': 'text.copy',
  'kv-notification-off': 'navbar.notification',
  'kv-phonebook': 'spoken.contacts',
  'kv-reload': 'button.reload',
  'kv-scan': 'spoken.scan',
  'kv-search': 'button.search',
  'kv-share-bold': 'button.share',
  'kv-sort-list': 'spoken.list',
};

/** What a button says that shows this glyph alone. */
export const wordOfGlyph = (glyph: string | RuntimeKey) => lookUp(words, glyph);
