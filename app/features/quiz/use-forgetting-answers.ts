import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';

import { clearQuizDetails } from './actions';

/** A reset happens when the session expires, and the other when a push message or a link leads to a screen below. */
const withoutTheUser = ['RESET', 'NAVIGATE'];

/** When the user leaves the quizzes, the answers of an unfinished one are deleted. */
export function useForgettingAnswers() {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  useEffect(
    () =>
      navigation.addListener('beforeRemove', ({ data }) => {
        if (!withoutTheUser.includes(data.action.type)) dispatch(clearQuizDetails());
      }),
    [navigation, dispatch],
  );
}
