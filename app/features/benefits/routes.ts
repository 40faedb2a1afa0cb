import { navigateTo } from '@/core/navigation';

export interface BenefitsRoutes {
  BenovaDashboardContainer:
    { fromEmail?: true; fromNotification?: true; type?: 'CLAIM' | 'INSURANCE' } | undefined;
}

declare module '@/core/navigation' {
  interface Routes extends BenefitsRoutes {}
}

export const navigateToBenovaDashboard = navigateTo('BenovaDashboardContainer');
