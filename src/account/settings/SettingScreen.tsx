/*
 * Shows a single row that leads to the contact page of the website, where the deletion of an
 * account is requested. Nothing is deleted or sent to the service from here: the press only
 * navigates, with the complete address as a parameter.
 */
import { Image, StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import Page from '../../components/page/Page';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import { buildKeys } from '../../foundation/config';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { Images } from '../../foundation/theme/Images';
import { useTheme } from '../../foundation/theme/useTheme';

/** The page knows clients by this source, whatever they run on. */
const DELETION_PAGE = '/contact?source=ios&topic=account-deletion-request#section_contact_us';

/**
 * The path starts with a slash, so the web base is joined without adding one. Within the path the
 * query has to stay before the fragment, or source and topic would become part of the fragment and
 * not reach the server. The address is put together at the press, not when the module loads.
 */
const askForDeletion = () => NavigationHelper.navigate('WVScreen', { url: buildKeys.WEB_BASE + DELETION_PAGE });

/** What is rarely needed. An account is deleted by the people who answer its contact page. */
export default function SettingScreen() {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  return (
    <Page title={t('other_setting')} isHidden toEdge>
      <Touchable style={styles.row} onPress={askForDeletion} testID="setting-delete_account">
        <View style={styles.texts}>
          <Text style={Fonts.text18Semi}>{t('delete_account')}</Text>
          <Text style={[Fonts.text12, Fonts.textDardGray]}>{t('please_selec_account_deletion')}</Text>
        </View>
        <Image source={Images.IC_ARROW} />
      </Touchable>
    </Page>
  );
}

/**
 * The text column takes the free width, which pushes the arrow to the right edge and lets long
 * translations wrap in front of it.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: 20,
    paddingVertical: 16,
    borderBottomWidth: 1,
    borderBottomColor: Colors.whiteSmokeF0,
  },
  texts: { flex: 1, marginRight: 12, gap: 4 },
});
