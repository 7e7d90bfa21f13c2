/*
 * Asks in a sheet for a relationship in the user's own words and hands it, trimmed, to `onNext`.
 * The caller holds the sheet's handle and has to close it afterwards, as nothing here does. Enter
 * and the button take the same way through the form.
 */
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import Button from '../../components/elements/Button';
import AuthInput from '../../components/inputs/AuthInput';
import { type Faults, useForm } from '../../components/inputs/useForm';
import Sheet from '../../components/sheet/Sheet';
import type { SheetHandle } from '../../components/sheet/SheetProps';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { useTexts } from '../../foundation/texts/useTexts';
import { Dimens } from '../../foundation/theme/Dimens';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';

interface Values {
  others: string;
}

/**
 * Spaces alone count as empty, because trimming would leave nothing to hand on.
 */
const check = ({ others }: Values): Faults<Values> => (others.trim() ? {} : { others: 'field_is_required' });

interface Props {
  /**
   * Opens and closes the sheet from outside; it is passed on as the sheet's ref.
   */
  method: Ref<SheetHandle>;
  onNext: (relationship: string) => void;
  /**
   * Also runs when the caller itself closes the sheet after `onNext`, so AddOwnerScreen asks there
   * whether it still has the focus.
   */
  onClose: () => void;
}

/** A relationship that isn't in the list. */
export default function ModalOtherRelationship({ method, onNext, onClose }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  // Belongs to this component and not to the sheet's content, so the words last while the screen
  // stays mounted.
  const form = useForm<Values>({ others: '' }, check);
  // " aunt " arrives as "aunt". The input takes 20 characters at most.
  const next = () => form.submit(({ others }) => onNext(others.trim()));

  return (
    <Sheet
      ref={method}
      title={t('other_relationship_des')}
      titleStyle={[Fonts.text16, Fonts.textItalic]}
      onClose={onClose}
    >
      <View style={styles.content}>
        <AuthInput
          form={form}
          field="others"
          placeholder={t('other_relationship_input')}
          accessibilityLabel={t('other_relationship_des')}
          maxLength={20}
          autoFocus
          returnKeyType="next"
          onEnter={next}
          wrapInputStyle={styles.field}
          testID="input-relationship"
        />
        <Button
          title={t('next')}
          onPress={next}
          eventName={AnalyticTracking.profile.CLICK_ADD_OTHER_RELATIONSHIP}
          testID="button-relationship"
        />
      </View>
    </Sheet>
  );
}

/**
 * The bottom padding adds the tab bar's share, which keeps the button clear of the screen's edge.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: percentOfWidth(5), paddingBottom: Dimens.tabBarPaddingBottom + scale(16) },
  field: { paddingHorizontal: 10 },
});
