import { useState } from 'react';

import type { Progress } from '@/core/progress';

interface Loading {
  progress: Progress;
  onReload: () => void;
  onMore?: () => void;
}

/** Remembers where the user has asked for what is loading, so that it shows there. */
export function usePaging({ progress, onReload, onMore }: Loading) {
  const [asked, setAsked] = useState<'top' | 'end'>();
  const [seen, setSeen] = useState(progress);
  if (seen !== progress) {
    setSeen(progress);
    // A next page that has failed stays asked for: its place offers to try again.
    // Without any progress it is another list.
    const hasEnded = progress === undefined || progress === 'done';
    if (hasEnded || (progress === 'failed' && asked === 'top')) setAsked(undefined);
  }
  const isRunning = progress === 'running';
  const isLoadingMore = isRunning && asked === 'end';
  const hasMoreFailed = progress === 'failed' && asked === 'end';

  const refresh = () => {
    if (isLoadingMore) return;
    setAsked('top');
    onReload();
  };
  const retryMore = () => {
    setAsked('end');
    onMore?.();
  };
  return {
    isRefreshing: isRunning && asked === 'top',
    isLoadingMore,
    hasMoreFailed,
    refresh,
    retryMore,
    loadMore: () => {
      if (onMore && !isRunning && !hasMoreFailed) retryMore();
    },
  };
}
