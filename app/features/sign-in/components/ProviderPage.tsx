import { useState } from 'react';

import { WebFrame } from '@/components/layout/WebFrame';
import type { Page, WebViewProps } from '@/platform/web-view/types';

/** A page of the identity provider. Some are only as high as their text, so the background must fill the view. */
export function ProviderPage({ address, onPage }: Pick<WebViewProps, 'address' | 'onPage'>) {
  const [hasLoaded, setHasLoaded] = useState(false);
  const handlePage = (page: Page) => {
    if (!page.loading) setHasLoaded(true);
    onPage?.(page);
  };
  return (
    <WebFrame
      address={address}
      isLoading={!hasLoaded}
      script="document.body.style.minHeight = window.innerHeight + 'px'"
      onPage={handlePage}
    />
  );
}
