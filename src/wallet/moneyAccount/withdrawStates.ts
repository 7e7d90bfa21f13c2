import { WithdawState } from '../../foundation/constants/wallet';
import type { TextKey } from '../../foundation/texts/keys';

interface StateLook {
  text: TextKey;
  colour: string;
  ground: string;
}

const ended = { colour: '#A0A6B1', ground: '#EAEEF6' };

const looks: Partial<Record<number, StateLook>> = {
  [WithdawState.PROGRESSING]: { text: 'velunor_dao.processing', colour: '#5086F2', ground: '#DBE4FC' },
  [WithdawState.SUCCESSFUL]: { text: 'velunor_dao.successful', colour: '#5CB850', ground: '#E9F8E8' },
  [WithdawState.CANCELLED]: { text: 'velunor_dao.cancelled', ...ended },
  [WithdawState.FAILED]: { text: 'velunor_dao.failed', ...ended },
  [WithdawState.REJECTED]: { text: 'velunor_dao.rejected', ...ended },
};

export const stateLook = (state: number | undefined): StateLook | undefined => looks[state ?? 0];

export const isWithdrawal = ({ type }: { type?: string }): boolean => type === 'WITHDRAW';
