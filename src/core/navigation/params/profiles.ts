import type { GeneTest, TestedPerson } from '../../profiles/records';
import type { Id } from '../../request/types';

/** A tested person, a report on its way, or what a push message tells of a sample. */
export interface SampleParam {
  name?: string;
  /** Push messages carry texts alone. */
  gender?: number | string;
  gene_test?: GeneTest | string;
  /** Of a report. */
  customer?: TestedPerson;
}

export interface ProfilesParams {
  TrackingProfileScreen: { geneTest: SampleParam | undefined };
  AddProfileScreen: undefined;
  /** `code` is that of the kit; the callback follows going back. */
  AddOwnerScreen: { code: string; onCallBack?: () => void };
  CreateProfileScreen: { code: string; title?: string; idRelationShip: Id; ontherRelationship?: string };
  SubmitTessaronanInforScreen: { payment_request_id: Id | undefined };
}
