import { navigateTo } from '@/core/navigation';

export interface CentralizedApprovalRoutes {
  CentralizedApprovalContainer: undefined;
}

declare module '@/core/navigation' {
  interface Routes extends CentralizedApprovalRoutes {}
}

export const navigateToCentralizedApproval = navigateTo('CentralizedApprovalContainer');
