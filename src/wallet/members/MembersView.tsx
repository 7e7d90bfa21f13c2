import { ScrollView, StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import type { DaoContribution, DaoProject } from '../../core/dao/records';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { DaoMemberType } from '../../foundation/constants/wallet';
import { arrayFormat } from '../../foundation/formats/lists';
import { useTexts } from '../../foundation/texts/useTexts';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import { dollars } from '../projects/projectFigures';
import FoldingSection from './FoldingSection';
import MemberSign from './MemberSign';
import ViewBoxMember from './ViewBoxMember';

const { VENTURE_CAPITAL, KOL, INDIVIDUAL_CONTRIBUTOR } = DaoMemberType;

export const contributed = ({ contribution_exchanges }: DaoContribution): string =>
  dollars(contribution_exchanges?.USD?.exchanged_amount);

interface Props {
  /** The user is a member already. */
  isSuccess: boolean;
  daoDetail: DaoProject;
}

/** Who has joined a project, by role. */
export default function MembersView({ isSuccess, daoDetail }: Props) {
  const { t } = useTexts();
  const { members, member_count: count } = daoDetail;
  const inRole = (type: number) => arrayFormat(members?.[type]);
  const box = (type: number) => ({ type, list: inRole(type), isSuccess, daoDetail });
  return (
    <FoldingSection
      title={t('velunor_dao.members') + (count === undefined ? '' : ` (${count})`)}
      startsOpen={!isSuccess}
      eventName={AnalyticTracking.VelunorDAO.TOGGLED_DAO_MEMBER_SECTION}
      enable={(wasOpen) => !wasOpen}
      projectId={daoDetail.id}
      testID="members"
    >
      <ViewBoxMember {...box(VENTURE_CAPITAL)}>
        {inRole(VENTURE_CAPITAL).map((member) => (
          <Named key={member.id} member={member} />
        ))}
      </ViewBoxMember>
      <ViewBoxMember {...box(KOL)}>
        <ScrollView horizontal showsHorizontalScrollIndicator={false}>
          {inRole(KOL).map((member) => (
            <Unnamed key={member.id} member={member} />
          ))}
        </ScrollView>
      </ViewBoxMember>
      <ViewBoxMember {...box(INDIVIDUAL_CONTRIBUTOR)} />
    </FoldingSection>
  );
}

function Named({ member }: { member: DaoContribution }) {
  const { Fonts } = useTheme();
  return (
    <View style={styles.row}>
      <MemberSign name="dao_vc_profile" />
      <Text nOfLines={2} style={[Fonts.text14, styles.name]}>
        {member.member?.name}
      </Text>
      <Text style={Fonts.text14Semi}>{contributed(member)}</Text>
    </View>
  );
}

function Unnamed({ member }: { member: DaoContribution }) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  return (
    <View style={styles.cell}>
      <MemberSign name="dao_kol_profile" />
      <Text nOfLines={1} style={[Fonts.text12, Fonts.textDimGray, styles.unnamed]}>
        {t('velunor_dao.anonymous')}
      </Text>
      <Text style={Fonts.text14Semi}>{contributed(member)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: scale(12), minHeight: scale(52) },
  name: { flex: 1 },
  cell: { alignItems: 'center', width: scale(84), paddingVertical: scale(8) },
  unnamed: { marginTop: scale(6) },
});
