import type { UserProfile } from '../account/records';

/** The signed-in user as the server for projects asks for one. */
export const contributorOf = ({ id, phone, contact_phone }: UserProfile) => ({
  user_portal_id: id ?? '',
  phone: phone || contact_phone || '',
});
