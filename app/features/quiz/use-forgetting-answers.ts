import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';

import { clearQuizDetails } from './actions';

/**
 * Whoever leaves the quizzes leaves a half-answered one, too. Not so when the whole stack is laid anew:
 * a sign-in that has lapsed must cost nobody an attempt.
 */
export function useForgettingAnswers() {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  useEffect(
    () =>
      navigation.addListener('beforeRemove', ({ data }) => {
        if (data.action.type !== 'RESET') dispatch(clearQuizDetails());
      }),
    [navigation, dispatch],
  );
}
