import { navigateToWebView } from '@/core/navigation/portal-handoff';
import { EnvConfig } from '@/core/settings';

/** How to behave at the office and on the way, from the company's document site. */
export const openProtocols = () =>
  navigateToWebView({
    uri: encodeURI(`${EnvConfig.DOCUMENTS_SITE_URL}/sites/WorkFromOfficeProtocols`),
    title: 'WFO Protocols',
  });
