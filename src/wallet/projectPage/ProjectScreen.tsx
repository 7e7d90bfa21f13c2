import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { ScrollView, StyleSheet } from 'react-native';
import BottomBar from '../../components/elements/BottomBar';
import Button from '../../components/elements/Button';
import RefreshControl from '../../components/lists/RefreshControl';
import LoadingComponent from '../../components/loading/LoadingComponent';
import LoadingModal from '../../components/loading/LoadingModal';
import TryAgain from '../../components/loading/TryAgain';
import Wrapper from '../../components/loading/Wrapper';
import NavBar from '../../components/navBar/NavBar';
import { checkDaoContributionSuccess } from '../../core/dao/contributionStates';
import { getEvenTrackingParamsDao } from '../../core/dao/getEvenTrackingParamsDao';
import type { RouteParams } from '../../core/navigation/routes';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { useTexts } from '../../foundation/texts/useTexts';
import { scale } from '../../foundation/theme/sizes';
import MembersView from '../members/MembersView';
import TimeDeliveryView from '../members/TimeDeliveryView';
import DaoDetailInfoView from './DaoDetailInfoView';
import { useProject } from './useProject';
import YourContributionView from './YourContributionView';

/** One project: its funding, its members, and how to become one. */
export default function ProjectScreen({ route }: NativeStackScreenProps<RouteParams, 'DaoDetailScreen'>) {
  const { t } = useTexts();
  const { project, detail, bar, isJoining, isSettling, join } = useProject(route.params);
  const isSuccess = checkDaoContributionSuccess(project.my_contribution?.state);
  const isKnown = project.title !== undefined;
  return (
    <Wrapper paddingHeader>
      <NavBar
        title={t('velunor_dao.velunor_dao')}
        eventParams={getEvenTrackingParamsDao({
          from: 'Dao Detail Screen',
          to: 'All Dao Screen',
          project_id: project.id,
        })}
      />
      {isKnown && (
        <ScrollView
          // Another project begins at its top, with its parts unfolded
          key={project.id}
          contentContainerStyle={styles.page}
          refreshControl={<RefreshControl refreshing={false} onRefresh={detail.reload} />}
          testID="project"
        >
          <DaoDetailInfoView daoDetail={project} />
          {isSuccess && <YourContributionView daoDetail={project} />}
          <MembersView isSuccess={isSuccess} daoDetail={project} />
          <TimeDeliveryView daoDetail={project} />
        </ScrollView>
      )}
      {detail.hasFailed && <TryAgain isPart={isKnown} onPress={detail.reload} />}
      {!isKnown && detail.isLoading && <LoadingComponent />}
      {bar && (
        <BottomBar>
          {bar === 'sent' ? (
            <Button title={t('velunor_dao.joining_request_sent')} disabled />
          ) : (
            <Button
              title={t('velunor_dao.join_dao')}
              onPress={join}
              loading={isJoining}
              eventName={AnalyticTracking.VelunorDAO.CLICK_BTN_JOIN_DAO_FROM_DAO_DETAIL}
              eventParams={getEvenTrackingParamsDao({ project_id: project.id })}
              testID="join-project"
            />
          )}
        </BottomBar>
      )}
      <LoadingModal showModal={isSettling} />
    </Wrapper>
  );
}

const styles = StyleSheet.create({ page: { paddingBottom: scale(40) } });
