export interface CentralizedApprovalRoutes {
  CentralizedApprovalContainer: undefined;
}

declare module '@/core/navigation' {
  interface Routes extends CentralizedApprovalRoutes {}
}
