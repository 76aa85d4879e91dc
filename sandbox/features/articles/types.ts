import type { Words } from '../catalogue/types';

export interface Article {
  id: string;
  /** A name in `sandbox/media`. */
  picture: string;
  author: string;
  minutes: number;
  daysAgo: number;
  reads: number;
  isHighlight?: boolean;
  isForGuests?: boolean;
  title: Words;
  /** Markup. "@name" as a source is a picture in `sandbox/media`. */
  content: Words;
}
