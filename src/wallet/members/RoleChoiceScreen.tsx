import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Image, StyleSheet, View } from 'react-native';
import Card from '../../components/elements/Card';
import Text from '../../components/elements/Text';
import Page from '../../components/page/Page';
import Picture from '../../components/pictures/Picture';
import { getEvenTrackingParamsDao } from '../../core/dao/getEvenTrackingParamsDao';
import type { RouteParams } from '../../core/navigation/routes';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { Images } from '../../foundation/theme/Images';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import { joinPress, rangeOf } from './memberRoles';

const SCREEN = 'Choose Type Member Screen';

/** In which role somebody joins a project. */
export default function RoleChoiceScreen({
  route: { params },
}: NativeStackScreenProps<RouteParams, 'ChooseTypeMember'>) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  return (
    <Page
      title={t('velunor_dao.join_dao')}
      bar={{ eventParams: getEvenTrackingParamsDao({ from: SCREEN, to: 'Dao Detail Screen' }) }}
      ground={Colors.azure}
      contentStyle={styles.page}
      testID="role-choice"
    >
      <Text role="heading" aria-level={2} style={[Fonts.text20Semi, styles.title]}>
        {t('velunor_dao.choose_type_member')}
      </Text>
      {params.project_roles?.map((role) => (
        <Card
          key={role.id}
          style={styles.card}
          {...joinPress(role, params.daoDetail, SCREEN)}
          testID={`role-${role.role?.type}`}
        >
          <View style={styles.words}>
            <Text style={Fonts.text18Semi}>{role.role?.name}</Text>
            <Text style={[Fonts.text14, Fonts.textDavyGrey]}>{rangeOf(role, '-')}</Text>
          </View>
          <Picture source={role.role?.logo} style={styles.sign} contentFit="contain" />
          <Image source={Images.IC_RIGHT_CHEVRON} alt="" />
        </Card>
      ))}
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { paddingTop: scale(20) },
  title: { marginBottom: scale(12) },
  card: { flexDirection: 'row', alignItems: 'center', gap: scale(12), minHeight: scale(84) },
  words: { flex: 1, gap: scale(4) },
  sign: { width: scale(40), height: scale(40) },
});
