import type { ApprovalCategory, ApprovalItem } from './types';

/** The requests of all external systems as one list, in the backend's order. */
export const itemsOf = (categories: ApprovalCategory[] = []): ApprovalItem[] =>
  categories.flatMap(({ categoryLabel, todos }) =>
    (todos?.results ?? [])
      .flatMap(({ entries }) => entries?.results ?? [])
      .map(({ subjectId, subjectFullName }) => ({
        subjectId,
        categoryLabel,
        ...readFullName(subjectFullName),
      })),
  );

/**
 * The external systems send everything in one line: "Annual Leave (05/03/2026 - 06/03/2026): Ayu Lestari",
 * or "Expense report for Ayu Lestari".
 */
export function readFullName(
  fullName = '',
): Pick<ApprovalItem, 'subjectType' | 'subjectName' | 'subjectRequestDate'> {
  if (!fullName.includes('('))
    return {
      subjectType: fullName.split(' ')[0] || '-',
      subjectName: fullName.split(' for ')[1]?.trim() ?? '-',
    };
  const date = / \((.*?)(?:\):|\)? \(|\)?$)/.exec(fullName)?.[1];
  return {
    subjectType: fullName.split('(')[0].trim() || '-',
    subjectName: fullName.split(':')[1]?.trim(),
    subjectRequestDate: date === undefined ? undefined : `(${date})`,
  };
}
