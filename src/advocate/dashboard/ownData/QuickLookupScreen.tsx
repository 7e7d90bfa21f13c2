import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StyleSheet } from 'react-native';
import Button from '../../../components/elements/Button';
import LoadingComponent from '../../../components/loading/LoadingComponent';
import Page from '../../../components/page/Page';
import { getELearningUrl } from '../../../core/advocate/endpoints';
import { useOwnId } from '../../../core/advocate/loads';
import { errorText } from '../../../core/request/Request';
import { bodyOf } from '../../../core/request/reply';
import { showAlert } from '../../../foundation/popup';
import { useTexts } from '../../../foundation/texts/useTexts';
import { scale } from '../../../foundation/theme/sizes';
import { openExternal } from '../../../platform/openExternal';

/** Opens the advocate's learning page outside the client, and closes. */
export default function QuickLookupScreen() {
  const { t } = useTexts();
  const navigation = useNavigation();
  const id = useOwnId();
  /** The browser refuses a window that comes long after the press: it opens by another one. */
  const [refused, setRefused] = useState<string>();

  useFocusEffect(
    useCallback(() => {
      let isWanted = true;
      const open = async () => {
        const reply = id === undefined ? undefined : await getELearningUrl(id);
        // Somebody has gone back, or has been signed out
        if (!isWanted || !reply) return;
        const url = bodyOf(reply)?.url;
        if (url && !(await openExternal(url))) {
          setRefused(url);
          return;
        }
        if (!url) showAlert('', t('have_error'));
        if (isWanted) navigation.goBack();
      };
      open().catch((error: unknown) => {
        if (!isWanted) return;
        showAlert('', errorText(error));
        navigation.goBack();
      });
      return () => {
        isWanted = false;
      };
    }, [id, navigation, t]),
  );

  return (
    <Page title={t('affiliate.quick_lookup')}>
      {refused ? (
        <Button
          title={t('affiliate.quick_lookup')}
          onPress={async () => {
            if (await openExternal(refused)) navigation.goBack();
            else showAlert('', t('have_error'));
          }}
          testID="open-lookup"
        />
      ) : (
        <LoadingComponent style={styles.loading} />
      )}
    </Page>
  );
}

const styles = StyleSheet.create({
  loading: { position: 'relative', minHeight: scale(240), backgroundColor: 'transparent' },
});
