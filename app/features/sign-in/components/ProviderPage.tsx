import { WebFrame } from '@/components/layout/WebFrame';
import type { WebViewProps } from '@/platform/web-view/types';

/** A page of the identity provider. Some of them are no taller than their text: their ground must fill the view. */
export const ProviderPage = (props: Pick<WebViewProps, 'address' | 'onPage'>) => (
  <WebFrame {...props} script="document.body.style.minHeight = window.innerHeight + 'px'" />
);
