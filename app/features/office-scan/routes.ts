/**
 * Declares the scan screen without parameters and adds it to the app's routes.
 */
export interface OfficeScanRoutes {
  ScanQRContainer: undefined;
}

declare module '@/core/navigation/navigation' {
  interface Routes extends OfficeScanRoutes {}
}
