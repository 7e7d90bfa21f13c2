import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import Carousel from '../../components/lists/Carousel';
import PageDots from '../../components/lists/PageDots';
import { getEvenTrackingParamsDao } from '../../core/dao/getEvenTrackingParamsDao';
import type { DaoProject } from '../../core/dao/records';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { FundingStatus } from '../../foundation/constants/wallet';
import { useFormats } from '../../foundation/formats/useFormats';
import { logEvent } from '../../foundation/logEvent';
import { useTexts } from '../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../foundation/theme/Colors';
import { Dimens } from '../../foundation/theme/Dimens';
import { readable } from '../../foundation/theme/readable';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import FundingBar from '../projects/FundingBar';
import ProjectPicture from '../projects/ProjectPicture';
import { dollars, phaseOf } from '../projects/projectFigures';

/** What a project is about, and how far it has come. */
export default function DaoDetailInfoView({ daoDetail }: { daoDetail: DaoProject }) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const { thumbnails = [], title, short_description: teaser } = daoDetail;
  const phase = phaseOf(daoDetail.funding);
  const [slide, setSlide] = useState(0);
  const readAll = () => {
    NavigationHelper.navigate('DaoDescriptionScreen', { daoDetail });
    logEvent(
      `V1_${AnalyticTracking.VelunorDAO.VIEWED_DAO_DETAIL_FULL_DESCRIPTION}`,
      getEvenTrackingParamsDao({ project_id: daoDetail.id }),
    );
  };
  return (
    <View>
      <Carousel
        items={thumbnails.length ? thumbnails : [{ image: undefined }]}
        renderItem={({ image }) => <ProjectPicture address={image} width={Dimens.screenWidth} />}
        onChange={setSlide}
      />
      {thumbnails.length > 1 && <PageDots count={thumbnails.length} active={slide} style={styles.dots} />}
      <View style={styles.content}>
        <Text role="heading" aria-level={2} nOfLines={2} style={Fonts.text20Semi}>
          {title}
        </Text>
        {Boolean(teaser) && (
          <Text style={[Fonts.text14, Fonts.textDavyGrey, styles.teaser]}>
            {`${teaser} `}
            <Text role="link" onPress={readAll} style={[Fonts.text14Semi, styles.link]} testID="full-details">
              {t('velunor_dao.see_full_details')}
            </Text>
          </Text>
        )}
        <FundingBar project={daoDetail} isLarge />
        {phase === 'open' && <OpenPhase project={daoDetail} />}
        {(phase === 'reached' || phase === 'failed') && <EndPhase project={daoDetail} />}
      </View>
    </View>
  );
}

function OpenPhase({ project: { funding = {}, time_left: time } }: { project: DaoProject }) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const figures = [
    ...(time?.length ? [{ value: time[0], label: `${time[1]}${t('velunor_dao.left')}` }] : []),
    { value: dollars(funding.left_to_max_amount_in_usd), label: t('velunor_dao.left_to_max_out') },
    { value: dollars(funding.min_contribution_amount), label: t('velunor_dao.goal') },
  ];
  return (
    <View style={styles.phase}>
      {figures.map(({ value, label }, index) => (
        <View key={index} style={[styles.figure, index > 0 && styles.line]}>
          <Text style={Fonts.text18Semi}>{value}</Text>
          <Text style={[Fonts.text14, Fonts.textDavyGrey]}>{label}</Text>
        </View>
      ))}
    </View>
  );
}

function EndPhase({ project: { funding = {} } }: { project: DaoProject }) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const { dateFormat } = useFormats();
  const isReached = phaseOf(funding) === 'reached';
  const [key, date] =
    funding.state === FundingStatus.MAX_REACHED
      ? (['velunor_dao.contribution_on', funding.reached_max_contribution_date] as const)
      : isReached
        ? (['velunor_dao.min_contribution_on', funding.reached_min_contribution_date] as const)
        : (['velunor_dao.ended_on', funding.end_date] as const);
  return (
    <View style={styles.phase}>
      <Text style={[Fonts.text16Semi, styles.outcome, { color: isReached ? readable(Colors.green) : Colors.brickRed }]}>
        {t(isReached ? 'velunor_dao.successful' : 'velunor_dao.unsuccessful')}
      </Text>
      <Text style={[Fonts.text14, Fonts.textDavyGrey, styles.when]}>
        {t(key, { value: dateFormat(date, 'DD/M/YYYY') })}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  dots: { marginTop: scale(10) },
  content: { paddingHorizontal: percentOfWidth(5), paddingTop: scale(12), paddingBottom: scale(20) },
  teaser: { marginTop: scale(4), marginBottom: scale(12), lineHeight: scale(20) },
  link: { color: Colors.janitor },
  phase: { flexDirection: 'row', marginTop: scale(16) },
  figure: { flex: 1, gap: scale(2) },
  line: { marginLeft: scale(12), paddingLeft: scale(12), borderLeftWidth: 1, borderLeftColor: Colors.whisperGrey },
  outcome: { flex: 1 },
  when: { maxWidth: '55%', textAlign: 'right' },
});
