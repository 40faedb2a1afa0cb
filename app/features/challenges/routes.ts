import { navigateTo } from '@/core/navigation';

export interface ChallengesRoutes {
  ChallengeListContainer: { challengeId: string } | undefined;
}

declare module '@/core/navigation' {
  interface Routes extends ChallengesRoutes {}
}

export const navigateToChallenge = navigateTo('ChallengeListContainer');
