import { useContext, useEffect, useState } from 'react';
import { useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/types';
import { KTainmentDetailContext } from '@/features/hosts/detailPage';
import type { Part } from '../loadParts';
import type { VisitLoads } from '../useVisitLoads';

const contents: [Part, (state: RootState) => unknown[]][] = [
  ['mixtape', state => state.mixtape.setting.playlist],
  ['toppodcast', state => state.podcast.topPodcast],
  ['podcast', state => state.podcast.albumList],
  ['video', state => state.video.highlight],
];

const bareParts = (state: RootState) =>
  contents.filter(([, contentOf]) => contentOf(state).length === 0).map(([part]) => part);

/** The sections for which the server has nothing. They stay away while it is asked again, and so do their chips. */
export function useEmptySections({ isAwaited, lost }: VisitLoads): readonly string[] {
  const tellHost = useContext(KTainmentDetailContext)?.setEmptySections;
  const bare = useAppSelector(bareParts, (before, now) => String(before) === String(now));
  const [known, setKnown] = useState<readonly string[]>([]);
  const empty = bare.filter(part => (isAwaited(part) ? known.includes(part) : !lost.includes(part)));
  if (String(known) !== String(empty)) setKnown(empty);

  useEffect(() => tellHost?.(known), [tellHost, known]);
  return empty;
}
