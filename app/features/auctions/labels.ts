import { Colors } from '@/core/theme';

interface Label {
  labelText: string;
  labelTextColor: string;
  labelBackgroundColor: string;
}

/** The labels on the pictures of auctions. */
export const LABEL_TYPES: Record<string, Label | undefined> = {
  GOLD: {
    labelText: 'Gold',
    labelTextColor: Colors.TEXT_EBONY_CLAY_COLOR,
    labelBackgroundColor: Colors.KIVO_ORANGE_COLOR,
  },
  SILVER: {
    labelText: 'Silver',
    labelTextColor: Colors.TEXT_WHITE_COLOR,
    labelBackgroundColor: Colors.TEXT_ASH,
  },
  PLATINUM: {
    labelText: 'Platinum',
    // A darker KIVO_PLATINUM_COLOR, for readable text.
    labelTextColor: '#B83A0E',
    labelBackgroundColor: Colors.BACKGROUND_WHITE_COLOR,
  },
};
