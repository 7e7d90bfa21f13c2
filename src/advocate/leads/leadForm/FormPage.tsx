import { type ReactNode, useRef } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import BottomBar from '../../../components/elements/BottomBar';
import Button, { type ButtonProps } from '../../../components/elements/Button';
import FormScroll from '../../../components/inputs/FormScroll';
import LoadingComponent from '../../../components/loading/LoadingComponent';
import NavBar from '../../../components/navBar/NavBar';
import { Colors } from '../../../foundation/theme/Colors';
import { scale } from '../../../foundation/theme/sizes';
import { useKeyboardHeight } from '../../../platform/keyboard/useKeyboardHeight';

interface Props {
  title?: string;
  /** Something is sent. */
  isBusy: boolean;
  button: ButtonProps;
  /** False: a press on the button leads up to what is wrong. */
  isValid?: boolean;
  children: ReactNode;
}

/** A page of fields. Its button stands at the end of the fields as long as the keyboard is there. */
export default function FormPage({ title, isBusy, button: given, isValid = true, children }: Props) {
  const page = useRef<ScrollView>(null);
  const isTyping = useKeyboardHeight() > 0;
  const button: ButtonProps = {
    ...given,
    onPress: () => {
      given.onPress?.();
      if (!isValid) page.current?.scrollTo({ y: 0 });
    },
  };
  return (
    <View style={styles.page}>
      <NavBar title={title} barTintColor={Colors.white} isBusy={isBusy} />
      <FormScroll ref={page} contentContainerStyle={styles.content}>
        {children}
        {isTyping && <Button {...button} style={styles.inPage} />}
      </FormScroll>
      {!isTyping && (
        <BottomBar>
          <Button {...button} />
        </BottomBar>
      )}
      {isBusy && <LoadingComponent />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  content: { paddingBottom: scale(28) },
  inPage: { margin: scale(20) },
});
