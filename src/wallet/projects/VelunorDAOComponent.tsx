import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import Card from '../../components/elements/Card';
import Text from '../../components/elements/Text';
import { checkDaoContributionSuccess } from '../../core/dao/contributionStates';
import { getEvenTrackingParamsDao } from '../../core/dao/getEvenTrackingParamsDao';
import type { DaoContribution, DaoProject } from '../../core/dao/records';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { MISSING_TEXT } from '../../foundation/formats/missing';
import { useFormats } from '../../foundation/formats/useFormats';
import { useTexts } from '../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../foundation/theme/Colors';
import { readable } from '../../foundation/theme/readable';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import FundingBar from './FundingBar';
import ProjectPicture from './ProjectPicture';
import { dollars, phaseOf } from './projectFigures';

/** A project in a list. */
function VelunorDAOComponent({ item }: { item: DaoProject }) {
  const { Fonts } = useTheme();
  const { pluralizeString } = useFormats();
  const { member_count: members, my_contribution: own } = item;
  return (
    <Card
      style={styles.card}
      onPress={() => NavigationHelper.navigate('DaoDetailScreen', { daoDetail: item })}
      eventName={AnalyticTracking.VelunorDAO.VIEWED_DAO_DETAIL_SCREEN}
      eventParams={getEvenTrackingParamsDao({ from: 'All Dao Screen', project_id: item.id })}
      testID={`project-${item.id}`}
    >
      <ProjectPicture address={item.thumbnails?.[0]?.image} width={WIDTH} />
      <View style={styles.content}>
        <Text nOfLines={2} style={Fonts.text18Semi}>
          {item.title}
        </Text>
        <Text nOfLines={2} style={[Fonts.text14, Fonts.textDavyGrey, styles.teaser]}>
          {item.short_description}
        </Text>
        <FundingBar project={item} />
        <View style={styles.row}>
          <Text style={[Fonts.text14, styles.wide]}>
            {members !== undefined &&
              `${members} ${pluralizeString(members, 'velunor_dao.member', 'velunor_dao.members')}`}
          </Text>
          <PhaseText project={item} />
        </View>
        {own && checkDaoContributionSuccess(own.state) && <OwnContribution contribution={own} />}
      </View>
    </Card>
  );
}

export default memo(VelunorDAOComponent);

function PhaseText({ project: { funding, time_left: left } }: { project: DaoProject }) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const phase = phaseOf(funding);
  if (phase === 'reached')
    return <Text style={[Fonts.text14Semi, styles.reached]}>{t('velunor_dao.successfully')}</Text>;
  if (phase === 'failed')
    return <Text style={[Fonts.text14Semi, styles.failed]}>{t('velunor_dao.unsuccessfully')}</Text>;
  if (!phase || !left?.length) return null;
  return (
    <Text style={Fonts.text14}>
      <Text style={Fonts.text14Semi}>{left[0]}</Text>
      {` ${left[1]}${t('velunor_dao.left')}`}
    </Text>
  );
}

function OwnContribution({ contribution }: { contribution: DaoContribution }) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const { dateFormat } = useFormats();
  const { role, created_at, contribution_exchanges } = contribution;
  return (
    <View style={styles.own} testID="own-contribution">
      <View style={styles.ownSum}>
        <Text style={[Fonts.text14, styles.wide]}>{t('velunor_dao.your_contributed')}</Text>
        <Text style={Fonts.text18Semi}>{dollars(contribution_exchanges?.USD?.exchanged_amount)}</Text>
      </View>
      <Text style={[Fonts.text14, Fonts.textDimGray]}>{`${t('velunor_dao.role')}: ${role?.name || MISSING_TEXT}`}</Text>
      <Text style={[Fonts.text14, Fonts.textDimGray]}>
        {`${t('velunor_dao.time')}: ${dateFormat(created_at, 'HH:mm DD/MM/YY') || MISSING_TEXT}`}
      </Text>
    </View>
  );
}

const WIDTH = percentOfWidth(90);

const styles = StyleSheet.create({
  card: { marginHorizontal: percentOfWidth(5), padding: 0, overflow: 'hidden' },
  content: { padding: scale(16) },
  teaser: { marginTop: scale(4), marginBottom: scale(12), lineHeight: scale(20) },
  row: { flexDirection: 'row', gap: scale(12), marginTop: scale(10) },
  wide: { flex: 1 },
  reached: { color: readable(Colors.green) },
  failed: { color: Colors.brickRed },
  own: {
    gap: scale(2),
    marginTop: scale(14),
    paddingTop: scale(10),
    borderTopWidth: 1,
    borderTopColor: Colors.whisperGrey,
  },
  ownSum: { flexDirection: 'row', alignItems: 'baseline', gap: scale(12) },
});
