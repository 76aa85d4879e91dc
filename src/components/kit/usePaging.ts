import type { Thunk } from '@/store/types';
import { useAnswers, type PagedOptions } from './useAnswers';

interface Options<Answer, Row> extends PagedOptions {
  /** This page's own rows, where the answer is not itself their list. Leave it out when the store gathers them. */
  rowsOf?: (answer: Answer) => readonly Row[];
  /** Needed when the store gathers the rows; otherwise a page without rows ends the list as well. */
  isLast?: (answer: Answer, page: number) => boolean;
}

type RowOf<Answer> = Answer extends readonly (infer Row)[] ? Row : never;

/** As `useLoad`, for pages that count from 1. `loadMore` does nothing before the first page, after the last, or while busy. */
export function usePaging<Answer, Row = RowOf<Answer>>(
  request: (page: number) => Thunk<Answer>,
  options: Options<Answer, Row> = {},
) {
  const { rowsOf, isLast } = options;

  function rowsIn(answer: Answer): readonly Row[] | undefined {
    if (rowsOf) return rowsOf(answer);
    return Array.isArray(answer) ? answer : undefined;
  }

  function endsList(answer: Answer, page: number) {
    const rows = rowsIn(answer);
    return rows?.length === 0 || (isLast ? isLast(answer, page) : !rows);
  }

  const { answers, status, isLoadingMore, loadMore, pressMore } = useAnswers(
    request,
    options,
    endsList,
    first => rowsIn(first)?.length === 0,
  );
  return {
    ...status,
    rows: answers.flatMap(answer => rowsIn(answer) ?? []),
    lastAnswer: answers.at(-1),
    /** Rows that the store has kept from an earlier visit have no next page before it. */
    hasFirstPage: answers.length > 0,
    hasEnded: answers.length > 0 && endsList(answers[answers.length - 1], answers.length),
    isLoadingMore,
    loadMore,
    /** For a button: each press that brings nothing says so. */
    pressMore,
  };
}

/** For a view that draws the list of a page. */
export type PagingState = Omit<ReturnType<typeof usePaging>, 'rows' | 'lastAnswer'>;
