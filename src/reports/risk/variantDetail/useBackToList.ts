import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/** Answers when the user leaves the page, by the arrow, the Back key or a swipe. */
export function useBackToList(answer: (hasReturned: true) => void): void {
  const navigation = useNavigation();
  const goBack = useEffectEvent(() => answer(true));
  useEffect(
    () =>
      navigation.addListener('beforeRemove', ({ data }) => {
        if (data.action.type === 'GO_BACK' || data.action.type === 'POP') goBack();
      }),
    [navigation],
  );
}
