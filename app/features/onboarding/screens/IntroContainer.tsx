/*
 * Connects the slides to the store and the navigation, and lets the back key leave the app.
 */
import { useDispatch } from 'react-redux';

import { useScreenTag } from '@/core/analytics';
import { resetAndNavigateToMainLogin, useBackHandler } from '@/core/navigation/navigation';
import { introCompleted } from '@/core/session/session-actions';
import { backKey } from '@/platform/back-key';

import { IntroSlides } from '../components/IntroSlides';

export default function IntroContainer() {
  const dispatch = useDispatch();
  useScreenTag('App Intro');
  useBackHandler(() => backKey.leaveApp());

  // Records the completion first, then resets the navigation to the login.
  const complete = () => {
    dispatch(introCompleted());
    resetAndNavigateToMainLogin();
  };
  return <IntroSlides onComplete={complete} />;
}
