import type { Id } from '../../request/types';

export interface ProfilesParams {
  AddProfileScreen: undefined;
  /** `code` is that of the kit; the callback follows going back. */
  AddOwnerScreen: { code: string; onCallBack?: () => void };
  CreateProfileScreen: { code: string; title?: string; idRelationShip: Id; ontherRelationship?: string };
  SubmitTessaronanInforScreen: { payment_request_id: Id | undefined };
}
