/** The height of a drawing with axes, without its legend. */
export const HEIGHT = 200;
