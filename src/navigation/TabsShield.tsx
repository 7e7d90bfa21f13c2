import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DOUBLE_TAP } from '../components/layers/floating';

/** Over the tabs when a page above them has closed: the second tap of a double tap there is meant for none of them. */
export default function TabsShield() {
  const isInFront = useIsFocused();
  const [wasInFront, setWasInFront] = useState(isInFront);
  const [isUp, setUp] = useState(false);
  if (wasInFront !== isInFront) {
    setWasInFront(isInFront);
    setUp(isInFront);
  }
  useEffect(() => {
    if (!isUp) return;
    const timer = setTimeout(() => setUp(false), DOUBLE_TAP);
    return () => clearTimeout(timer);
  }, [isUp]);
  return isUp && <View style={StyleSheet.absoluteFill} />;
}
