import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';

import { clearQuizDetails } from './actions';

/**
 * Leaving the quizzes deletes the answers of an unfinished one. A reset of the navigation does not, because
 * that also happens when the session expires.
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
