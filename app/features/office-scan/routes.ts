export interface OfficeScanRoutes {
  ScanQRContainer: undefined;
}

declare module '@/core/navigation' {
  interface Routes extends OfficeScanRoutes {}
}
