import { useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import type { Progress } from '@/core/loading/progress';

import { reloadPictures } from '../pictures/picture-source';

interface Loading {
  rows?: unknown;
  progress: Progress;
  onReload: () => void;
  onMore?: () => void;
  /** The next page is asked for when the end is this near, in heights of the list. */
  ahead?: number;
}

/**
 * Asks for the next page once for each time that the user scrolls to the end, and remembers where the user has
 * asked for what is loading, so that it shows there.
 */
export function usePaging({ rows, progress, onReload, onMore, ahead = 0.2 }: Loading) {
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

  const refresh = () => {
    if (isLoadingMore) return;
    setAsked('top');
    onReload();
    reloadPictures();
  };
  const loadMore = () => {
    if (!onMore || isRunning) return;
    setAsked('end');
    onMore();
  };
  /** The rows at whose end the next page was asked for. */
  const ended = useRef<unknown>(undefined);
  const offset = useRef(0);
  const reachEnd = () => {
    if (isRunning) return;
    if (ended.current !== rows) loadMore();
    ended.current = rows;
  };
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    const { height } = layoutMeasurement;
    const isAtEnd = contentSize.height - contentOffset.y - height <= ahead * height;
    const isGoingUp = contentOffset.y < offset.current;
    offset.current = contentOffset.y;
    if (isAtEnd && !isGoingUp) reachEnd();
    else ended.current = undefined;
  };
  return {
    isRefreshing: isRunning && asked === 'top',
    isLoadingMore,
    hasMoreFailed: progress === 'failed' && asked === 'end',
    refresh,
    loadMore,
    reachEnd,
    onScroll,
    isScrolled: () => offset.current > 0,
  };
}
