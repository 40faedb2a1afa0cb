import { navigateTo } from '@/core/navigation';

export interface MeetTheTeamRoutes {
  MeetTheTeamContainer: undefined;
}

declare module '@/core/navigation' {
  interface Routes extends MeetTheTeamRoutes {}
}

export const navigateToMeetTheTeam = navigateTo('MeetTheTeamContainer');
