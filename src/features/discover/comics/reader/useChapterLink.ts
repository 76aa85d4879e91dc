import { useEffect, useEffectEvent, useState } from 'react';
import type { ScreenProps } from '@/navigation/routes';
import type { ChapterLink } from './steps';

/**
 * The linked chapter, numbered, so that the same link can be followed again. Its parameters are dropped once they have
 * been read: they would stay with the route, and the next chapter that the preview opens must not fall back to them.
 */
export function useChapterLink({ navigation, route: { params } }: ScreenProps<'COMICDETAIL'>) {
  const chapterId = params?.chapter_id;
  // A chapter without its comic cannot be found, and is told as a link that leads nowhere.
  const comicId = params?.comic_id ?? (chapterId && '');
  const [held, setHeld] = useState<{ link?: ChapterLink & { turn: number }; isDropped: boolean }>({ isDropped: true });
  const { link, isDropped } = held;

  const isNew = isDropped || comicId !== link?.comicId || chapterId !== link?.chapterId;
  if (comicId !== undefined && isNew)
    setHeld({ link: { comicId, chapterId, turn: (link?.turn ?? 0) + 1 }, isDropped: false });
  if (comicId === undefined && !isDropped) setHeld({ link, isDropped: true });

  const drop = useEffectEvent(
    () => comicId !== undefined && navigation.setParams({ comic_id: undefined, chapter_id: undefined }),
  );
  useEffect(() => void drop(), [comicId, chapterId]);
  return link;
}
