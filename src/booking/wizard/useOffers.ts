import { useEffect, useEffectEvent } from 'react';
import { useNow } from '../../components/useNow';
import { getChannelSession } from '../../core/booking/endpoints';
import type { BookingSlot } from '../../core/booking/records';
import { bodyOf } from '../../core/request/reply';
import type { Answer } from '../../core/request/types';
import { useLoaded } from '../../core/request/useLoaded';
import { eachDay } from '../../foundation/eachDay';
import { arrayFormat } from '../../foundation/formats/lists';
import { foreground } from '../../platform/foreground';
import { type Plan, reportsQuery } from './plan';

/** In person, by phone or by video. */
export function useChannels(plan: Plan, isWanted: boolean) {
  const about = reportsQuery(plan);
  return useLoaded(
    [about],
    async () => {
      const found = arrayFormat(bodyOf(await getChannelSession(about))?.results);
      // Nobody could go on without any
      return found.length ? found : undefined;
    },
    isWanted,
  );
}

interface Timetable {
  slots: BookingSlot[];
  /** How far the service's clock goes before the phone's, in milliseconds; not a number if it doesn't tell. */
  ahead: number;
}

const isSlot = (slot: unknown): slot is BookingSlot =>
  Array.isArray(slot) && slot.length === 2 && slot.every(Number.isFinite);

/**
 * Free times. They are asked for anew when somebody takes the client up again and when another day begins; one that has
 * begun is none.
 */
export function useSlots(key: unknown, ask: () => Answer<BookingSlot[]>, isWanted: boolean) {
  const timetable = useLoaded(
    key,
    async (): Promise<Timetable | undefined> => {
      const reply = await ask();
      const slots = bodyOf(reply);
      if (!Array.isArray(slots)) return undefined;
      return { slots: slots.filter(isSlot), ahead: Date.parse(reply?.headers.date ?? '') - Date.now() };
    },
    isWanted,
  );
  const askAgain = useEffectEvent(() => timetable.reload());
  useEffect(() => {
    const stopDays = eachDay(() => askAgain());
    const stopListening = foreground.subscribe((isInFront) => isInFront && askAgain());
    return () => {
      stopDays();
      stopListening();
    };
  }, []);

  const { content } = timetable;
  const now = useNow(content).getTime();
  return { ...timetable, content: content?.slots.filter(([start]) => !(start * 1000 <= now + content.ahead)) };
}
