import type { Faults } from '../../components/inputs/useForm';
import { DaoMemberType } from '../../foundation/constants/wallet';
import { emailValidation } from '../../foundation/validators';

const screens: Readonly<Record<number, string>> = {
  [DaoMemberType.VENTURE_CAPITAL]: 'Join Dao As Vc Screen',
  [DaoMemberType.KOL]: 'Join Dao As Kol Screen',
};

/** What the form says and sends for the role that is asked for. */
export function requestWords(type: number | undefined) {
  const isKol = type === DaoMemberType.KOL;
  return {
    screen: screens[type ?? 0] ?? '',
    screenTitle: isKol ? 'velunor_dao.join_dao_as_kol' : 'velunor_dao.join_dao_as_vc',
    title: isKol ? 'velunor_dao.influence_channel' : 'velunor_dao.organization',
    hint: isKol ? 'velunor_dao.your_youtube_channel' : 'velunor_dao.enter_organization',
    /** In events. */
    role: isKol ? 'kol' : 'vc',
  } as const;
}

interface JoinRequest {
  name: string;
  email: string;
  organization: string;
}

export const requestFaults = ({ name, email, organization }: JoinRequest): Faults<JoinRequest> => ({
  name: name.trim() ? undefined : 'field_blank',
  email: email ? (emailValidation(email) ? undefined : 'invalid_email') : 'field_blank',
  organization: organization.trim() ? undefined : 'field_blank',
});
