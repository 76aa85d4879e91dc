/*
 * Turns whatever a caller gives as a picture into either a packaged file or a remote address.
 * `resolvePicture` tries the address first and then the name, and ends at `fallbackPicture`, so
 * there is a picture to draw even for an empty or unknown source.
 */
import type { ImageRequireSource } from 'react-native';
import { kvon, type ContentIconKey } from '@/components/theme/contentIcons';
import { ImageRegistry, type PictureKey } from '@/components/theme/pictures';
import { lookUp, type RuntimeKey } from './registry';

type Unchecked = { uri?: string | null } | RuntimeKey | '' | false | null;

export type PictureSource = PictureKey | Unchecked;
export type ContentIconSource = ContentIconKey | Unchecked;

/** A packaged file, or the address of a remote picture. */
export type Picture = { file: ImageRequireSource; uri?: undefined } | { uri: string; file?: undefined };

export const fallbackPicture = (contentIcon?: boolean): Picture => ({
  file: contentIcon ? kvon['kv-general'] : ImageRegistry['img-banner-base'],
});

export function resolvePicture(source: string | Unchecked, contentIcon?: boolean): Picture {
  if (!source) return fallbackPicture(contentIcon);
  // An object with an empty `uri` passes on from here and, unless it also has a `key`, ends at the
  // fallback.
  if (typeof source === 'object' && 'uri' in source && source.uri) return { uri: source.uri };

  const isNamed = typeof source === 'string' || 'key' in source;
  // `contentIcon` chooses the registry, so a name is looked up in one of the two and a miss is not
  // tried in the other.
  const file = isNamed ? lookUp(contentIcon ? kvon : ImageRegistry, source) : undefined;
  return file === undefined ? fallbackPicture(contentIcon) : { file };
}
