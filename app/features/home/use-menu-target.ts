/*
 * Gives components a function that opens a menu target, with the store's actions and the user's
 * tokens already connected. One target shows a bottom sheet and is handled here; the others go on
 * to the general navigation.
 */
import { useDispatch } from 'react-redux';

import { showBottomSheet } from '@/core/overlay-actions';
import { tokenObject } from '@/core/session/app-selectors';
import { useSelector } from '@/core/store/state';
import { getArticleByIdAndShow, setCategory } from '@/features/news/public';

import { navigateToMenuTarget } from './menu-target';

/** `const openMenuTarget = useMenuTarget()`, then `openMenuTarget(item.target, name)` at a tap. */
export function useMenuTarget() {
  const dispatch = useDispatch();
  const tokens = useSelector(tokenObject);
  return (target: string, title: string) => {
    // An exact comparison, unlike the beginnings in the table: the same path with a query goes on
    // to the navigation below.
    if (target === '/tavira') {
      dispatch(showBottomSheet('TaviraQRSheet', { type: 'SHOW_QR' }, undefined));
      return;
    }
    navigateToMenuTarget(target, title, {
      setArticleCategory: (category) => dispatch(setCategory(category)),
      getArticleByIdAndShow: (article) => dispatch(getArticleByIdAndShow(article)),
      tokenObject: tokens,
    });
  };
}
