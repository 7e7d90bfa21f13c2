import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';
import Button from '../../components/elements/Button';
import Text from '../../components/elements/Text';
import List from '../../components/lists/List';
import Page from '../../components/page/Page';
import { getEvenTrackingParamsDao } from '../../core/dao/getEvenTrackingParamsDao';
import type { DaoContribution } from '../../core/dao/records';
import type { RouteParams } from '../../core/navigation/routes';
import { DaoMemberType } from '../../foundation/constants/wallet';
import { keyExtractor } from '../../foundation/formats/lists';
import { useFormats } from '../../foundation/formats/useFormats';
import { useTexts } from '../../foundation/texts/useTexts';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import MemberSign from './MemberSign';
import { contributed } from './MembersView';
import { joinPress, memberRoles, takesMembers } from './memberRoles';

/** Everybody who has joined a project in one role. */
export default function MemberListScreen({
  route: { params },
}: NativeStackScreenProps<RouteParams, 'ListMemberDaoScreen'>) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const { pluralizeString } = useFormats();
  const { list = [], type, role, daoDetail } = params;
  const words = memberRoles[type];
  const screen = words?.listScreen ?? '';
  const takesPart = Boolean(daoDetail.my_contribution?.member?.user_portal_id);
  return (
    <Page
      title={words && t(words.listTitle)}
      bar={{ eventParams: getEvenTrackingParamsDao({ from: screen, to: 'Dao Detail Screen' }) }}
      hasList
      footer={
        role &&
        words &&
        !takesPart &&
        takesMembers(daoDetail) && (
          <Button title={t(words.join)} {...joinPress(role, daoDetail, screen)} testID="join" />
        )
      }
    >
      <List
        data={list}
        renderItem={({ item }) => <Member member={item} isNamed={type === DaoMemberType.VENTURE_CAPITAL} />}
        lines={styles.line}
        keyExtractor={keyExtractor}
        contentContainerStyle={styles.list}
        ListHeaderComponent={
          <Text style={[Fonts.text14, Fonts.textDimGray, styles.count]}>
            {`${list.length} ${pluralizeString(list.length, 'velunor_dao.member', 'velunor_dao.members')}`}
          </Text>
        }
        testID="member-list"
      />
    </Page>
  );
}

function Member({ member, isNamed }: { member: DaoContribution; isNamed: boolean }) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const { dateFormat } = useFormats();
  return (
    <View style={styles.row}>
      <MemberSign name={isNamed ? 'dao_vc_profile' : 'dao_kol_profile_1'} />
      <View style={styles.facts}>
        <Text nOfLines={1} style={Fonts.text16}>
          {isNamed ? member.member?.name : t('velunor_dao.anonymous')}
        </Text>
        <View style={styles.figures}>
          <Text style={[Fonts.text14Semi, styles.amount]}>{contributed(member)}</Text>
          <Text style={[Fonts.text14, Fonts.textDimGray]}>{dateFormat(member.created_at, 'DD/M/YYYY')}</Text>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: percentOfWidth(5) },
  count: { marginVertical: scale(8) },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: scale(68) },
  facts: {
    flex: 1,
    justifyContent: 'center',
    minHeight: scale(68),
    marginLeft: scale(12),
  },
  // Where the words begin
  line: { marginLeft: scale(52) },
  figures: { flexDirection: 'row', marginTop: scale(4) },
  amount: { flex: 1 },
});
