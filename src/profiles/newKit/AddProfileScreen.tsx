/*
 * Takes a kit's code from the camera or from a typed field and goes on to AddOwnerScreen once it
 * is accepted. Both tabs share one `kit`, so a check begun in either pauses the camera and shows
 * on the button. The typed text lives in `form` up here, where it can be reset when somebody comes
 * back and where the field can be focused after a refusal. The camera is mounted only while this
 * screen has the focus and its tab is the chosen one.
 */
import { useIsFocused } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import { useNoFloatingButtons } from '../../components/floating/freeScreens';
import type { InputHandle } from '../../components/inputs/inputProps';
import { useForm } from '../../components/inputs/useForm';
import Page from '../../components/page/Page';
import Picture from '../../components/pictures/Picture';
import SwipeTabs from '../../components/tabs/SwipeTabs';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import { useTexts } from '../../foundation/texts/useTexts';
import { Images } from '../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import { useKeyboardHeight } from '../../platform/keyboard/useKeyboardHeight';
import KitCamera from './KitCamera';
import KitCodeForm, { checkCode, type KitCodeValues } from './KitCodeForm';
import { useKitCode } from './useKitCode';

/**
 * Place of the camera's tab in `pages` below; the two must change together.
 */
const SCAN = 0;

/** The code of the kit, by camera or by hand, begins the registration of a tested person. */
export default function AddProfileScreen() {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const isFocused = useIsFocused();
  // While the keyboard is up, the hint and the tube are left out, so the tabs get their room.
  const hasKeyboard = useKeyboardHeight() > 0;
  const [page, setPage] = useState(SCAN);
  // Keeps the text as typed, spaces included. `next` strips them before the check, so "12 34 5" is
  // sent as "12345".
  const form = useForm<KitCodeValues>({ tessaron_id: '' }, checkCode);
  // The second argument runs on return, so the field is empty for the next kit.
  const kit = useKitCode((code) => NavigationHelper.navigate('AddOwnerScreen', { code }), form.reset);
  useNoFloatingButtons();

  // Goes down through KitCodeForm to its input, so that `correct` can put the cursor back there.
  const field = useRef<InputHandle>(null);
  // Behind the refusal, whoever has read it corrects the code
  const correct = () => field.current?.focus();
  // The tube has it in groups
  const next = () => form.submit(({ tessaron_id }) => kit.enter(tessaron_id.replace(/\s/g, ''), correct));

  // The page is marked busy only for a typed code. On the camera's tab, a check shows by the
  // reading being paused.
  return (
    <Page title={t('add_tessaron_profile')} busy={kit.isChecking && page !== SCAN} hasList>
      {!hasKeyboard && (
        <View style={styles.top}>
          <Text style={[Fonts.text16, Fonts.textCenter]}>{t('enter_the_11_digit')}</Text>
          <View style={styles.tube}>
            <Picture source={Images.IC_TUBE} style={StyleSheet.absoluteFill} contentFit="contain" />
            <Picture source={Images.SCAN_BARCODE_GIF} style={styles.barcode} contentFit="fill" />
          </View>
        </View>
      )}
      <SwipeTabs
        onChangePage={setPage}
        pages={[
          {
            label: t('scan_code'),
            content: isFocused && page === SCAN && (
              <KitCamera isReading={kit.isReading && !kit.isChecking} accepted={kit.accepted} onCode={kit.scan} />
            ),
          },
          {
            label: t('manual_input'),
            content: <KitCodeForm field={field} form={form} isChecking={kit.isChecking} onNext={next} />,
          },
        ]}
      />
    </Page>
  );
}

/**
 * Each measure of the tube and its barcode is a share of this one, so the moving picture stays in
 * its place at any size. For a width of 240, the tube is 72 high and the barcode begins 80.64 from
 * the left.
 */
const TUBE = scale(240);

const styles = StyleSheet.create({
  top: { alignItems: 'center', paddingHorizontal: percentOfWidth(5), paddingTop: scale(8) },
  tube: { width: TUBE, height: TUBE * 0.3, marginVertical: scale(8) },
  // Moves where the tube has its own one
  barcode: { position: 'absolute', left: TUBE * 0.336, top: TUBE * 0.052, width: TUBE * 0.35, height: TUBE * 0.096 },
});
