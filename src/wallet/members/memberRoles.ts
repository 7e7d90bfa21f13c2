import { getEvenTrackingParamsDao } from '../../core/dao/getEvenTrackingParamsDao';
import type { DaoProject, DaoProjectRole } from '../../core/dao/records';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { DaoMemberType, FundingStatus } from '../../foundation/constants/wallet';
import { MISSING_TEXT, readNumber } from '../../foundation/formats/missing';
import type { TextKey } from '../../foundation/texts/keys';
import { dollars } from '../projects/projectFigures';

interface RoleWords {
  title: TextKey;
  listTitle: TextKey;
  join: TextKey;
  /** The page with its members, as events name it. */
  listScreen: string;
  listEvent: string;
  joinEvent: string;
}

const events = AnalyticTracking.VelunorDAO;

export const memberRoles: Readonly<Record<number, RoleWords>> = {
  [DaoMemberType.VENTURE_CAPITAL]: {
    title: 'velunor_dao.vcs',
    listTitle: 'velunor_dao.vc_members',
    join: 'velunor_dao.join_dao_as_vc',
    listScreen: 'Dao Member Vc List Screen',
    listEvent: events.VIEWED_DAO_MEMBER_VC_LIST,
    joinEvent: events.CLICK_JOIN_AS_VC,
  },
  [DaoMemberType.KOL]: {
    title: 'velunor_dao.kols',
    listTitle: 'velunor_dao.kol_members',
    join: 'velunor_dao.join_dao_as_kol',
    listScreen: 'Dao Member Kol List Screen',
    listEvent: events.VIEWED_DAO_MEMBER_KOL_LIST,
    joinEvent: events.CLICK_JOIN_AS_KOL,
  },
  [DaoMemberType.INDIVIDUAL_CONTRIBUTOR]: {
    title: 'velunor_dao.individuals',
    listTitle: 'velunor_dao.individual_members',
    join: 'velunor_dao.join_dao_as_individual',
    listScreen: 'Dao Member Ic List Screen',
    listEvent: events.VIEWED_DAO_MEMBER_IC_LIST,
    joinEvent: events.CLICK_JOIN_AS_INDIVIDUAL,
  },
};

/** Whether anybody may still join who doesn't take part yet. */
export const takesMembers = ({ has_ongoing_contribution, funding }: DaoProject): boolean =>
  !has_ongoing_contribution && !funding?.is_expired && funding?.state !== FundingStatus.MAX_REACHED;

/** `between` parts the two amounts; one of them alone is a bound. */
export function rangeOf(role: DaoProjectRole, between = ' - '): string {
  const [least, most] = [role.min_contribution_amount, role.max_contribution_amount].map(readNumber);
  if (least === undefined && most === undefined) return MISSING_TEXT;
  if (least === undefined) return `≤ ${dollars(most)}`;
  return most === undefined ? `≥ ${dollars(least)}` : `${dollars(least)}${between}${dollars(most)}`;
}

/** What a button does that joins in this role: individuals pay here, all others ask to be let in. */
export function joinPress(role: DaoProjectRole, daoDetail: DaoProject, from: string) {
  const type = role.role?.type;
  return {
    onPress: () =>
      NavigationHelper.navigate(
        type === DaoMemberType.INDIVIDUAL_CONTRIBUTOR ? 'JoinDaoScreen' : 'RequestJoinDaoScreen',
        { role, daoDetail, from },
      ),
    eventName: type === undefined ? undefined : memberRoles[type]?.joinEvent,
    eventParams: getEvenTrackingParamsDao({ screen: from, project_id: daoDetail.id }),
  };
}
