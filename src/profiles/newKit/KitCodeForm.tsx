/*
 * Shows the input for a typed code and the button that sends it; Enter and the button both lead to
 * `onNext`. The form and the ref come from the caller, which can therefore empty the field or
 * focus it from outside.
 */
import type { Ref } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import Button from '../../components/elements/Button';
import AuthInput from '../../components/inputs/AuthInput';
import type { InputHandle } from '../../components/inputs/inputProps';
import type { Faults, Form } from '../../components/inputs/useForm';
import { useTexts } from '../../foundation/texts/useTexts';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';

/**
 * What has been typed, before spaces are taken out.
 */
export interface KitCodeValues {
  tessaron_id: string;
}

/**
 * Refuses only an empty code: "   " is a fault, "12 3" passes. Whether the kit exists is for the
 * service to tell.
 */
export const checkCode = ({ tessaron_id }: KitCodeValues): Faults<KitCodeValues> =>
  tessaron_id.trim() ? {} : { tessaron_id: 'code_is_required' };

interface Props {
  field: Ref<InputHandle>;
  form: Form<KitCodeValues>;
  /**
   * Puts the button into its loading state; the input gets no such sign.
   */
  isChecking: boolean;
  onNext: () => void;
}

/** For codes that no camera can read. */
export default function KitCodeForm({ field, form, isChecking, onNext }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  // With `handled`, a press on the button counts while the keyboard is up, instead of only closing
  // it.
  return (
    <ScrollView contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
      <AuthInput
        ref={field}
        form={form}
        field="tessaron_id"
        placeholder={t('enter_tessaron_code')}
        accessibilityLabel={t('enter_tessaron_code')}
        autoCapitalize="characters"
        returnKeyType="next"
        onEnter={onNext}
        style={[Fonts.text20Semi, styles.code]}
        testID="input-kit"
      />
      <Button title={t('next')} onPress={onNext} loading={isChecking} preCheckInternet testID="button-next" />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { paddingTop: scale(24), paddingBottom: scale(28), paddingHorizontal: percentOfWidth(5) },
  code: { textAlign: 'center', letterSpacing: 1 },
});
