/*
 * Draws the sign-in page: a choice between phone and email, the matching field, a button that asks
 * for a code, and a language button with its sheet. The state lives in two hooks: useSignIn holds
 * the form and sends the request, useLanguageChoice holds the sheet and the language. The page
 * itself only works out how far things must move for the keyboard. The button and the enter key of
 * either field run the same requestCode.
 */
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import RadioButton from '../../components/choices/RadioButton';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import AuthInput from '../../components/inputs/AuthInput';
import PhoneInput from '../../components/inputs/PhoneInput';
import LoadingComponent from '../../components/loading/LoadingComponent';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { getLanguage } from '../../foundation/texts/getLanguage';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { Fonts } from '../../foundation/theme/Fonts';
import { GlobalStyles } from '../../foundation/theme/GlobalStyles';
import { Images } from '../../foundation/theme/Images';
import { percentOfHeight, scale } from '../../foundation/theme/sizes';
import { useKeyboardHeight } from '../../platform/keyboard/useKeyboardHeight';
import AboveKeyboard from './AboveKeyboard';
import SelectLanguageModal from './SelectLanguageModal';
import type { Identifier } from './signInRules';
import { useLanguageChoice } from './useLanguageChoice';
import { useSignIn } from './useSignIn';

/**
 * The literal types are kept by as const, so setIdentifier accepts the identifiers and t the
 * labels, while satisfies still rejects an identifier that the rules do not know. The order here
 * is the order on screen.
 */
const tabs = [
  { identifier: 'phone', label: 'phone_number' },
  { identifier: 'email', label: 'email' },
] as const satisfies { identifier: Identifier; label: string }[];

export default function LoginScreen() {
  const { t } = useTexts();
  const insets = useSafeAreaInsets();
  // The page already ends above the bottom inset, so only the part of the keyboard beyond it
  // counts. A keyboard of 336 over an inset of 34 gives 302; a closed one would give -34, which is
  // cut to 0 so that the bar does not sink.
  const lift = Math.max(0, useKeyboardHeight() - insets.bottom);
  // The sheet ref is shared: the hook opens it while no language has been chosen and closes it
  // after a choice, and the language button below opens it on demand.
  const { language, sheet, publicSettings, chooseLanguage } = useLanguageChoice();
  // Both texts live in one form, and the identifier only decides which field is shown, checked and
  // sent. Switching between the two therefore loses nothing.
  const { form, identifier, setIdentifier, country, chooseCountry, requestCode, isSending, explanation } = useSignIn();

  // The bar lies over the page, so the scroll area gives up its height plus the lift: with a lift
  // of 302 that is 60 + 302 = 362. The bar stands at the bottom inset and is moved up by the same
  // lift, so 34 + 302 brings its lower edge to the top of a keyboard of 336. Changing one of the
  // two sums without the other leaves a gap or covers the field.
  return (
    <View style={[styles.page, { paddingBottom: insets.bottom }]} testID="sign-in">
      <ScrollView
        style={{ marginBottom: BAR_HEIGHT + lift }}
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
      >
        <View role="heading" aria-level={1} aria-label="Tessaron" style={styles.logo}>
          <Image source={Images.logo_tessaron} style={GlobalStyles.imageRemote} resizeMode="contain" alt="" />
        </View>
        {explanation && (
          <View style={styles.notice} role="status">
            <Text style={GlobalStyles.text14}>{t(explanation)}</Text>
          </View>
        )}
        <View style={styles.tabs} role="radiogroup" aria-label={t('sign_in_with')}>
          {tabs.map((tab) => {
            // Drives the radio mark, the state told to screen readers and the weight of the label,
            // so the three cannot disagree.
            const isSelected = tab.identifier === identifier;
            return (
              <Touchable
                key={tab.identifier}
                style={styles.tab}
                onPress={() => setIdentifier(tab.identifier)}
                role="radio"
                aria-checked={isSelected}
                testID={`checkbox-login-by-${tab.identifier}`}
              >
                <RadioButton isSelect={isSelected} />
                <Text style={isSelected && styles.selected}>{t(tab.label)}</Text>
              </Touchable>
            );
          })}
        </View>
        {identifier === 'phone' ? (
          <PhoneInput
            form={form}
            field="phone"
            dialCode={country.dialCode}
            flag={country.image}
            chooseCountry={chooseCountry}
            placeholder="901 234 567"
            accessibilityLabel={t('phone_number')}
            onEnter={requestCode}
          />
        ) : (
          <AuthInput
            form={form}
            field="email"
            keyboardType="email-address"
            returnKeyType="next"
            autoComplete="email"
            placeholder="name@example.com"
            accessibilityLabel={t('email')}
            onEnter={requestCode}
            wrapInputStyle={styles.field}
            testID="input-email"
          />
        )}
      </ScrollView>
      <Touchable
        style={[styles.language, GlobalStyles.shadowAround, { top: insets.top + scale(12) }]}
        onPress={() => sheet.current?.open()}
        eventName={AnalyticTracking.CLICK_LANGUAGE}
        testID="button-language"
      >
        <Text style={styles.languageName}>{getLanguage(language).name}</Text>
        <Image source={Images.IC_DOWN} style={styles.down} resizeMode="contain" />
      </Touchable>
      <AboveKeyboard lift={lift} style={[styles.bar, { bottom: insets.bottom }]}>
        <Touchable
          style={styles.send}
          onPress={requestCode}
          eventName={AnalyticTracking.account.LOGIN}
          testID="button-get-otp"
        >
          <Text style={styles.sendLabel}>{t('get_otp')}</Text>
        </Touchable>
      </AboveKeyboard>
      {isSending && <LoadingComponent />}
      <SelectLanguageModal refLanguage={sheet} PublicSettings={publicSettings} onChoose={chooseLanguage} />
    </View>
  );
}

/**
 * Used for the height of the button and for the room that the scroll area leaves free, which must
 * match. It has to stand before the styles, which read it while the module loads; the component
 * reads it only when it renders.
 */
const BAR_HEIGHT = 60;

/**
 * The logo is placed absolutely inside the scrolled content, so it scrolls along but takes no
 * room. The top padding makes that room: before scaling, the logo ends at 104 + 40 = 144 and the
 * content starts at 200. A taller logo needs a larger padding.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  // The lower end keeps a distance from the keyboard when the field is scrolled to it
  content: { paddingTop: scale(200), paddingHorizontal: 20, paddingBottom: 30 + percentOfHeight(3) },
  logo: { position: 'absolute', top: scale(104), alignSelf: 'center', width: scale(160), height: scale(40) },
  notice: {
    marginBottom: scale(24),
    padding: 12,
    borderRadius: 8,
    backgroundColor: Colors.zumthor,
  },
  tabs: { flexDirection: 'row', marginBottom: scale(24) },
  tab: { flexDirection: 'row', alignItems: 'center', marginRight: scale(32) },
  selected: { fontFamily: Fonts.SEMI_BOLD_FONT },
  field: { paddingHorizontal: 10 },
  language: {
    position: 'absolute',
    right: 20,
    flexDirection: 'row',
    alignItems: 'center',
    height: scale(34),
    paddingHorizontal: scale(14),
    borderRadius: scale(17),
    backgroundColor: Colors.white,
  },
  languageName: { fontSize: scale(14) },
  down: { width: 11, height: 7, marginLeft: 8 },
  bar: { position: 'absolute', left: 0, right: 0 },
  send: { height: BAR_HEIGHT, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.lightBlue },
  sendLabel: { color: Colors.white, fontFamily: Fonts.BOLD_FONT },
});
