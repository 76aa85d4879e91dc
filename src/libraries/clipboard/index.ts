import { setStringAsync } from 'expo-clipboard';

/** Answers whether the text is on the clipboard. */
export const copyText = (text: string): Promise<boolean> => setStringAsync(text).catch(() => false);
