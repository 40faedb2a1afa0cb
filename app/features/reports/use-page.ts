import { useState } from 'react';

/**
 * The page that a `PagedList` shows. Whatever else is asked for begins with its first one, and so does a
 * filter that is applied or taken back once more: pass that record itself.
 */
export function usePage(asked: unknown) {
  const [chosen, setChosen] = useState({ asked, page: 1 });
  const isKnown = chosen.asked === asked;
  if (!isKnown) setChosen({ asked, page: 1 });
  return {
    asked,
    page: isKnown ? chosen.page : 1,
    onPage: (page: number) => setChosen({ asked, page }),
  };
}
