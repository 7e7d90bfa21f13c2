import { bodyOf } from '../request/reply';
import { useLoaded } from '../request/useLoaded';
import { useAppSelector } from '../store/hooks';
import { getGiftBoxInfo } from './endpoints';

/** The gift that waits for the user, if any. */
export function useGift() {
  const id = useAppSelector(({ userprofile }) => userprofile.userprofile.gift_box?.id);
  const gift = useLoaded(
    id ? (['gift', id] as const) : undefined,
    async ([, known]) => bodyOf(await getGiftBoxInfo(known)),
    true,
    true,
  );
  return id ? gift.content : undefined;
}
