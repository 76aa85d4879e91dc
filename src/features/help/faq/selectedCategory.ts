import { useRef } from 'react';
import { useClosing, useFocus } from '@/components';
import { useAppDispatch } from '@/store/hooks';
import { changeSelectedCategory, type FaqCategory } from '@/store/slices/faq';

/** Puts a category back before the page beneath, which shows the selected one, comes into view. */
export function useRestoredCategory(category: Partial<FaqCategory> | null | undefined) {
  const dispatch = useAppDispatch();
  const isDone = useRef(false);
  useClosing(() => {
    if (category && !isDone.current) dispatch(changeSelectedCategory(category));
    isDone.current = true;
  });
}

/** For a page that belongs to no category: an answer found there takes its related questions from its own. */
export function useNoCategory() {
  const dispatch = useAppDispatch();
  useFocus(() => void dispatch(changeSelectedCategory(null)));
}
