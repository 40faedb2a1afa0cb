/**
 * Adds the feature's screen, which takes no parameters, to the app's routes.
 */
export interface CentralizedApprovalRoutes {
  CentralizedApprovalContainer: undefined;
}

declare module '@/core/navigation/navigation' {
  interface Routes extends CentralizedApprovalRoutes {}
}
