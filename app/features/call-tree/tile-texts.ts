import type { Translate } from '@/i18n';

/** The names of the four tiles with today's counts. */
export const tileTexts = (t: Translate) => ({
  topLeftText: t('health_dashboard.team_members.top_left'),
  topRightText: t('health_dashboard.team_members.bottom_right'),
  bottomLeftText: t('health_dashboard.team_members.bottom_left'),
  bottomRightText: t('health_dashboard.team_members.top_right'),
});
