import { useState } from 'react';

/** The page that a `PagedList` shows: another query begins with its first one. */
export function usePage(query: object) {
  const asked = JSON.stringify(query);
  const [chosen, setChosen] = useState({ asked, page: 1 });
  return {
    asked,
    page: chosen.asked === asked ? chosen.page : 1,
    onPage: (page: number) => setChosen({ asked, page }),
  };
}
