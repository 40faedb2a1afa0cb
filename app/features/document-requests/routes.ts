import { navigateTo } from '@/core/navigation';

export interface DocumentRequestsRoutes {
  DocumentRequest: { fromNotification: true; type: number } | undefined;
}

declare module '@/core/navigation' {
  interface Routes extends DocumentRequestsRoutes {}
}

export const navigateToDocumentRequestDashboard = navigateTo('DocumentRequest');
