import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import Button from '../../components/elements/Button';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import { getEvenTrackingParamsDao } from '../../core/dao/getEvenTrackingParamsDao';
import type { DaoContribution, DaoProject } from '../../core/dao/records';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import { arrayFormat } from '../../foundation/formats/lists';
import { useTexts } from '../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../foundation/theme/Colors';
import { Images } from '../../foundation/theme/Images';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import { joinPress, memberRoles, rangeOf, takesMembers } from './memberRoles';

interface Props {
  type: number;
  list: readonly DaoContribution[];
  /** The user is a member already. */
  isSuccess: boolean;
  daoDetail: DaoProject;
  children?: ReactNode;
}

/** The members in one role, and how to become one. */
export default function ViewBoxMember({ type, list, isSuccess, daoDetail, children }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const words = memberRoles[type];
  const role = arrayFormat(daoDetail.project_roles).find((one) => one.role?.type === type);
  if (!words) return null;
  return (
    <View style={styles.box}>
      <Touchable
        style={styles.head}
        onPress={() => NavigationHelper.navigate('ListMemberDaoScreen', { list, type, role, daoDetail })}
        eventName={words.listEvent}
        eventParams={getEvenTrackingParamsDao({ project_id: daoDetail.id })}
        testID={`members-${type}`}
      >
        <Text style={[Fonts.text16Semi, styles.title]}>
          {t(words.title) + (daoDetail.members ? ` (${list.length})` : '')}
        </Text>
        <Image source={Images.IC_RIGHT_CHEVRON} alt="" />
      </Touchable>
      {children}
      {role && !isSuccess && takesMembers(daoDetail) && (
        <>
          <Button
            title={t(words.join)}
            kind="outline"
            style={styles.join}
            {...joinPress(role, daoDetail, 'Dao Detail Screen')}
            testID={`join-${type}`}
          />
          <Text style={[Fonts.text14, Fonts.textDimGray, Fonts.textCenter, styles.range]}>
            {`${t('velunor_dao.contribution_range')} ${rangeOf(role)}`}
          </Text>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    marginBottom: scale(16),
    paddingHorizontal: scale(16),
    paddingBottom: scale(12),
    borderWidth: 1,
    borderRadius: scale(10),
    borderColor: Colors.solitudeE2,
  },
  head: { flexDirection: 'row', alignItems: 'center', minHeight: scale(48) },
  title: { flex: 1 },
  join: { marginTop: scale(8) },
  range: { marginTop: scale(8) },
});
