import { Colors } from '@/core/theme';

const palette = [
  Colors.PRIMARY_COLOR,
  Colors.ACCENT_COLOR,
  Colors.KIVO_GREEN_COLOR,
  Colors.QR_AMBER,
  Colors.LIGHT_GREEN,
  Colors.GRADIENT_ORANGE_PURPLE_END,
  Colors.SKY_BLUE,
  Colors.TEXT_ASH,
];

/** What stands at this place of a chart has this colour, in the drawing and in its legend. */
export const colorAt = (at: number) => palette[at % palette.length];
