import { useEffect, useEffectEvent, useState } from 'react';
import { useHasFocus } from '@/components';
import type { ScreenProps } from '@/navigation/routes';
import { useAppSelector } from '@/store/hooks';
import { isSameId, type ComicId } from '../records';

/**
 * The comic that the preview shows: the linked one, else the selected one. Another page may select its own while this
 * one is covered. A link's parameter stays with the route, so it is dropped once its comic is the selected one.
 */
export function useComicId({ navigation, route: { params } }: ScreenProps<'COMICPREVIEW'>) {
  const selectedId = useAppSelector(state => state.comic.selected.id);
  const hasFocus = useHasFocus();
  const linkedId = params?.comic_id;
  const wantedId = linkedId ?? selectedId;
  const [id, setId] = useState<ComicId>(wantedId ?? '');
  if (hasFocus && wantedId !== undefined && !isSameId(wantedId, id)) setId(wantedId);

  const isLinkFollowed = linkedId !== undefined && isSameId(linkedId, selectedId);
  const dropLink = useEffectEvent(() => isLinkFollowed && navigation.setParams({ comic_id: undefined }));
  useEffect(() => void dropLink(), [isLinkFollowed]);
  return id;
}
