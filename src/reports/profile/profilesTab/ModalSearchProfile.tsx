/*
 * Shows a dialog that fills its layer, with a search field and a card for each person that withKit
 * returns for the typed text. The text is state of this component and the filter runs on each
 * render, so results follow the typing without a separate search step. Going back, the arrow and a
 * card's option all end in the same call to the parent, which decides whether the dialog stays
 * mounted.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import Touchable from '../../../components/elements/Touchable';
import FormScroll from '../../../components/inputs/FormScroll';
import SearchField from '../../../components/inputs/SearchField';
import DialogBox from '../../../components/layers/DialogBox';
import Floating from '../../../components/layers/Floating';
import { Level } from '../../../components/layers/floating';
import type { TrackingProfile } from '../../../core/profiles/records';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';
import { Dimens } from '../../../foundation/theme/Dimens';
import { Images } from '../../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import PersonCard from './PersonCard';
import { withKit } from './profileRules';

interface Props {
  /**
   * Called here with false only; opening is up to the parent.
   */
  setVisible: (isVisible: boolean) => void;
  /**
   * When left out, it counts as an empty list.
   */
  reportData?: readonly TrackingProfile[];
}

/** Finds a person by the code of the kit. Mounted while it is open, so that it begins empty. */
export default function ModalSearchProfile({ setVisible, reportData = [] }: Props) {
  const { t } = useTexts();
  const [typed, setTyped] = useState('');
  const close = () => setVisible(false);
  // Cards are keyed by the person's id, so those that remain keep their identity while typing
  // narrows the list.
  return (
    <Floating level={Level.dialog} onBack={close}>
      <DialogBox style={styles.page} aria-label={t('search_input')}>
        <View style={styles.bar}>
          <Touchable style={styles.back} onPress={close} accessibilityLabel={t('back')}>
            <Image source={Images.IC_ARROW_LEFT_NAV} resizeMode="contain" />
          </Touchable>
          <SearchField value={typed} onChange={setTyped} autoFocus clearButtonMode="always" style={styles.field} />
        </View>
        <FormScroll contentContainerStyle={styles.found}>
          {withKit(reportData, typed).map((person) => (
            <PersonCard key={person.id} item={person} onPressOption={close} />
          ))}
        </FormScroll>
      </DialogBox>
    </Floating>
  );
}

/**
 * The bar's top padding counts as part of its height, so the arrow and the field share
 * navBarHeight less navBarPaddingTop.
 */
const styles = StyleSheet.create({
  page: { flex: 1, width: '100%', backgroundColor: Colors.azure },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: Dimens.navBarHeight,
    paddingTop: Dimens.navBarPaddingTop,
    paddingRight: percentOfWidth(5),
    backgroundColor: Colors.white,
  },
  back: { width: 48, height: 44, alignItems: 'center', justifyContent: 'center' },
  field: { flex: 1 },
  found: { paddingTop: scale(16), paddingHorizontal: percentOfWidth(5), paddingBottom: 50 },
});
