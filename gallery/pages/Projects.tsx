/*
 * Shows the project card and the joining popup in their different outcomes. A single open project
 * is the base, and each card spreads it and replaces what its state needs. The popup appears once
 * with success and a project name, and once without any properties.
 */
import { View } from 'react-native';
import type { DaoProject } from '../../src/core/dao/records';
import JoinDAOPopupSuccess from '../../src/wallet/contributionPayment/JoinDAOPopupSuccess';
import VelunorDAOComponent from '../../src/wallet/projects/VelunorDAOComponent';
import { State, States } from '../States';

/**
 * The amount and the percentage fit a goal of 75,000, as 35,250 is 47% of it. Spreading is
 * shallow, so a card that passes its own funding replaces the whole object and must repeat state
 * if it needs it.
 */
const project: DaoProject = {
  id: 1,
  title: 'Thalassemia: know before you marry',
  short_description: 'Xét nghiệm người mang gen và tư vấn miễn phí cho các cặp đôi ở xã vùng cao.',
  contributed_amount_usd: 35250,
  funding_percentage: 47,
  member_count: 1,
  time_left: [58, 'days'],
  funding: { state: 1 },
};
const own = {
  id: 1,
  state: 14,
  role: { name: 'Cá nhân đóng góp' },
  contribution_exchanges: { USD: { exchanged_amount: 150 } },
  created_at: '2026-12-20T09:00:00Z',
};

export default function ProjectsPage() {
  return (
    <States>
      <State isWide name="Open, with an own contribution">
        <VelunorDAOComponent item={{ ...project, my_contribution: own }} />
      </State>
      <State isWide name="Reached; failed">
        <VelunorDAOComponent item={{ ...project, funding: { state: 2 }, funding_percentage: 130 }} />
        <VelunorDAOComponent item={{ ...project, funding: { state: 1, is_expired: true } }} />
      </State>
      <State name="JoinDAOPopupSuccess">
        <View style={{ backgroundColor: 'white' }}>
          <JoinDAOPopupSuccess successful daoName={project.title} />
          <JoinDAOPopupSuccess />
        </View>
      </State>
    </States>
  );
}
