/*
 * Offers twenty years at a time, with arrows to the twenty before and after. The first year of the
 * page is state of its own, so turning leaves `shown` as it is until a year is picked.
 */
import type { Dayjs } from 'dayjs';
import { useState } from 'react';

import { isClosed, type Limits } from './date-limits';
import { OptionGrid } from './OptionGrid';
import { HeadWord, TurningHead } from './TurningHead';

interface Props {
  shown: Dayjs;
  limits: Limits;
  /** Receives the same month of the picked year. */
  onPick: (month: Dayjs) => void;
}

/**
 * With 20, the years 2021 and 2040 both give 101 * 20 + 1 = 2021, while 2041 starts the next page.
 */
const LENGTH = 20;
/** Every page ends with a year that can be divided by its length: 2021 to 2040. */
const startOfPage = (year: number) => Math.floor((year - 1) / LENGTH) * LENGTH + 1;

export function YearGrid({ shown, limits, onPick }: Props) {
  // Read once, when the grid mounts: a later change of `shown` does not turn the page.
  const [start, setStart] = useState(() => startOfPage(shown.year()));
  const end = start + LENGTH - 1;
  const cannotPick = (year: number) => isClosed(shown.year(year), 'year', limits);
  return (
    <>
      <TurningHead
        onTurn={(pages) => setStart(start + pages * LENGTH)}
        isFirst={start === 1 || cannotPick(start - 1)}
        isLast={cannotPick(end + 1)}
      >
        <HeadWord>{`${start} - ${end}`}</HeadWord>
      </TurningHead>
      <OptionGrid
        columns={4}
        options={Array.from({ length: LENGTH }, (_, at) => start + at)}
        labelOf={String}
        isChosen={(year) => year === shown.year()}
        isClosed={cannotPick}
        onPick={(year) => onPick(shown.year(year))}
      />
    </>
  );
}
