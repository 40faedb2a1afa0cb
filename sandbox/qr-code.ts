/*
 * Turns a text into an SVG image in which each dark dot is one square of a single path.
 */
import { toQR } from 'toqr';

/** Draws a code that scanners read. */
export function qrCode(text: string) {
  const dots = toQR(text);
  const size = Math.sqrt(dots.length);
  // Dots run row by row: with a size of 21, index 45 lands on x 3, y 2.
  const path = [...dots]
    .map((isDark, at) => (isDark ? `M${at % size} ${Math.floor(at / size)}h1v1h-1z` : ''))
    .join('');
  // Leaves a light margin of two dots on each side.
  const box = `-2 -2 ${size + 4} ${size + 4}`;
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${box}" width="600" height="600" shape-rendering="crispEdges"><path fill="#fff" d="M-2-2h${size + 4}v${size + 4}h-${size + 4}z"/><path d="${path}"/></svg>`;
}
