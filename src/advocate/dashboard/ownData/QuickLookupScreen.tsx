import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import LoadingComponent from '../../../components/loading/LoadingComponent';
import { getELearningUrl } from '../../../core/advocate/endpoints';
import { errorText } from '../../../core/request/Request';
import { bodyOf } from '../../../core/request/reply';
import { useAppSelector } from '../../../core/store/hooks';
import { showAlert } from '../../../foundation/popup';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';
import { openExternal } from '../../../platform/openExternal';

/** Opens the advocate's learning page outside the client, and closes. */
export default function QuickLookupScreen() {
  const { t } = useTexts();
  const navigation = useNavigation();
  const id = useAppSelector(({ userprofile }) => userprofile.userprofile.affiliator?.id);

  useFocusEffect(
    useCallback(() => {
      const open = async () => {
        const url = id === undefined ? undefined : bodyOf(await getELearningUrl(id))?.url;
        if (!(await openExternal(url))) showAlert('', t('have_error'));
      };
      open()
        .catch((error: unknown) => showAlert('', errorText(error)))
        .then(() => navigation.isFocused() && navigation.goBack());
    }, [id, navigation, t]),
  );

  return (
    <View style={styles.page}>
      <LoadingComponent />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.white } });
