import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StyleSheet } from 'react-native';
import Text from '../../components/elements/Text';
import Page from '../../components/page/Page';
import { getEvenTrackingParamsDao } from '../../core/dao/getEvenTrackingParamsDao';
import type { RouteParams } from '../../core/navigation/routes';
import { useTexts } from '../../foundation/texts/useTexts';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';

/** All that a project says about itself. */
export default function ProjectTextScreen({
  route: { params },
}: NativeStackScreenProps<RouteParams, 'DaoDescriptionScreen'>) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  return (
    <Page
      title={t('velunor_dao.velunor_dao')}
      bar={{
        eventParams: getEvenTrackingParamsDao({ from: 'Dao Detail Full Description Screen', to: 'Dao Detail Screen' }),
      }}
      contentStyle={styles.page}
    >
      <Text role="heading" aria-level={2} style={Fonts.text20Semi}>
        {params.daoDetail.title}
      </Text>
      <Text style={[Fonts.text16, Fonts.textDavyGrey, styles.text]}>{params.daoDetail.description}</Text>
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { paddingTop: scale(8) },
  text: { marginTop: scale(12), lineHeight: scale(24) },
});
