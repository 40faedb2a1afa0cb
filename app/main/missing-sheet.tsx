/*
 * Makes a sheet that offers a reload in place of the real one, and leaves it to the store whether
 * it is open: closing only dispatches the action from `close`, after which `isOpen` has to turn
 * false.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import { useDispatch } from 'react-redux';

import { Failed } from '@/components/loading/Failed';
import { Sheet } from '@/components/overlays/Sheet';
import { useSelector, type RootState } from '@/core/store/state';

interface Props {
  onReload: () => void;
}

/** Stands in place of a sheet whose code could not be loaded. */
export const missingSheet = (isOpen: (state: RootState) => boolean, close: () => UnknownAction) =>
  function MissingSheet({ onReload }: Props) {
    const dispatch = useDispatch();
    // Stays below both hooks, which must run on every draw.
    if (!useSelector(isOpen)) return null;
    return (
      <Sheet onClose={() => dispatch(close())}>
        <Failed onReload={onReload} />
      </Sheet>
    );
  };
