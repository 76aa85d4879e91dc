import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useHasFocus, useLoad } from '@/components';
import { useAppSelector } from '@/store/hooks';
import type { ContentId, DiscoverArticle } from '@/store/slices/news';
import type { Thunk } from '@/store/types';
import { inSilence } from '@/store/visits';
import { APP_CODE_ARTICLE_READ } from '@/utils/constants';
import { ARTICLE_NOT_FOUND, findArticle, findRelated, type FoundArticle } from './actions';

/** The article selected last or named last by a link. A selection that is cleared changes nothing. */
function useWantedId(linked?: ContentId) {
  const selection = useAppSelector(state => state.news.selectedNews);
  const [known, setKnown] = useState({ selection, linked, wanted: linked ?? selection.id });
  if (known.selection === selection && known.linked === linked) return known.wanted;
  const isNewLink = linked !== undefined && linked !== known.linked;
  const selected = selection === known.selection ? undefined : selection.id;
  const wanted = isNewLink ? linked : (selected ?? known.wanted);
  setKnown({ selection, linked, wanted });
  return wanted;
}

/** Rejects when the server has no answer for it. */
const loadArticle =
  (id: ContentId, isGuest: boolean): Thunk<FoundArticle> =>
  async dispatch => {
    const result = await dispatch(findArticle(id, isGuest));
    if (!result.article) throw ARTICLE_NOT_FOUND;
    return result;
  };

type Options = {
  linkedId?: ContentId;
  isGuest: boolean;
  /** For what the page does not say itself. Another article may be open. */
  onFail: (isOpen: boolean) => void;
};

/** An article stays on show until the next one has come. */
export function useArticle({ linkedId, isGuest, onFail }: Options) {
  const id = useWantedId(linkedId);
  const hasFocus = useHasFocus();
  const [shown, setShown] = useState<FoundArticle>();
  const [earned, setEarned] = useState<ContentId[]>([]);
  const load = useLoad(loadArticle(id ?? '', isGuest), {
    key: [id, isGuest],
    enabled: Boolean(id),
    // Somebody is reading it.
    renews: false,
  });
  if (load.data && load.data !== shown) setShown(load.data);
  const section = shown?.discover ?? null;
  const related = useLoad(inSilence(findRelated(section, isGuest)), {
    key: [section?.id, isGuest],
    enabled: section !== null,
    renews: false,
  });

  const isOpen = shown !== undefined;
  const hasProblem = !id || load.failure === ARTICLE_NOT_FOUND || (load.hasFailed && isOpen);
  const isTold = useRef(false);
  const tell = useEffectEvent(() => {
    if (!hasProblem) isTold.current = false;
    else if (hasFocus && !isTold.current) {
      isTold.current = true;
      onFail(isOpen);
    }
  });
  useEffect(() => tell(), [hasProblem, hasFocus]);

  const withEarned = (article: DiscoverArticle): DiscoverArticle =>
    earned.includes(article.id) && !article.isHasSubmitMission[APP_CODE_ARTICLE_READ]
      ? { ...article, views: Number(article.views) + 1, isHasSubmitMission: { [APP_CODE_ARTICLE_READ]: true } }
      : article;

  return {
    article: shown?.article ? withEarned(shown.article) : undefined,
    section,
    related: related.data ?? [],
    isLoading: load.isLoading,
    lostId: load.hasFailed ? id : undefined,
    reload: load.reload,
    /** The mission may be granted when another article shows already. */
    markEarned: (articleId: ContentId) => setEarned(ids => [...ids, articleId]),
  };
}
