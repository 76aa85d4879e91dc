/*
 * Derives the permitted text keys from the tables themselves, so a mistyped key fails to compile.
 */
import type { texts } from './tables';

export type { Language } from './entry';

export type TextKey = keyof typeof texts;

/**
 * Null and undefined are allowed, so a caller may pass a value it does not have yet.
 */
export type TextParams = Readonly<Record<string, string | number | null | undefined>>;
