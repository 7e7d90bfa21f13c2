import type { RefObject } from 'react';
import { StyleSheet } from 'react-native';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import AuthInput from '../../components/inputs/AuthInput';
import Sheet from '../../components/sheet/Sheet';
import type { SheetHandle } from '../../components/sheet/SheetProps';
import { useTexts } from '../../foundation/texts/useTexts';
import { Dimens } from '../../foundation/theme/Dimens';
import { GlobalStyles } from '../../foundation/theme/GlobalStyles';
import { useOtherAccount } from './useOtherAccount';

interface Props {
  sheet: RefObject<SheetHandle | null>;
}

/** For staff: names the account that shall open in place of their own. */
export default function OtherAccountSheet({ sheet }: Props) {
  const { t } = useTexts();
  const { form, isLoading, submit } = useOtherAccount(sheet);

  return (
    <Sheet
      ref={sheet}
      title={t('input_other_account')}
      isClosable={!isLoading}
      onClose={form.reset}
      contentStyle={styles.content}
    >
      <AuthInput
        form={form}
        field="username"
        autoFocus
        editable={!isLoading}
        placeholder={t('enterhere')}
        accessibilityLabel={t('input_other_account')}
        returnKeyType="next"
        onEnter={submit}
        testID="input-other-account"
      />
      <Touchable
        style={[GlobalStyles.buttonAdvocate, styles.button]}
        onPress={submit}
        loading={isLoading}
        testID="button-next"
      >
        <Text style={GlobalStyles.textButtonSemiBold}>{t('next')}</Text>
      </Touchable>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 20, paddingBottom: 24 + Dimens.tabBarPaddingBottom },
  button: { marginTop: 12 },
});
