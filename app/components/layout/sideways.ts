/** What all rows that scroll sideways have in common. */
export const sideways = {
  horizontal: true,
  // The first tap counts, although the user still types.
  keyboardShouldPersistTaps: 'handled',
  showsHorizontalScrollIndicator: false,
  // By a tap on its clock, an iPhone scrolls to the top only where a single scroller takes part.
  scrollsToTop: false,
} as const;
