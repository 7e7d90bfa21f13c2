import type { Voucher, VoucherCampaign } from '../../src/core/payments/records';
import type { Worded } from '../words';
import { content } from './content';
import type { Motif } from './motifs';

export interface SampleVoucher {
  id: number;
  /** Counts under this id; several vouchers can be of one campaign. */
  campaign: Worded<VoucherCampaign> & { id: number };
  value: number;
  motif: Motif;
  colour: string;
  /** Days from today; negative: over. */
  endsIn: number;
  /** Days since it was used. */
  used?: number;
}

const looks: Readonly<Record<number, { motif: Motif; colour: string; endsIn: number }>> = {
  901: { motif: 'gift', colour: '5086F2', endsIn: 45 },
  902: { motif: 'baby', colour: 'FA9939', endsIn: 6 },
  903: { motif: 'sun', colour: 'F6B028', endsIn: -20 },
  904: { motif: 'candy', colour: 'ED3D7F', endsIn: 30 },
  905: { motif: 'dna', colour: '299FFF', endsIn: 60 },
  906: { motif: 'hearts', colour: '31BE7B', endsIn: 200 },
  907: { motif: 'bolt', colour: '9D37F4', endsIn: 20 },
  908: { motif: 'leaf', colour: '69BF58', endsIn: 1 },
  909: { motif: 'gift', colour: 'FA6E39', endsIn: 90 },
  910: { motif: 'heartbeat', colour: 'D31648', endsIn: 30 },
  911: { motif: 'shield', colour: '193A76', endsIn: 120 },
};

export const sampleVouchers: SampleVoucher[] = content<Voucher[]>('shop/vouchers').flatMap(
  ({ id, value = 0, campaign }) => {
    const look = looks[Number(id)];
    return look && campaign ? [{ id: Number(id), value, campaign: { ...campaign, id: Number(id) }, ...look }] : [];
  },
);
