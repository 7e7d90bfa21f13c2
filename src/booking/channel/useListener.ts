import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { useNumberChange } from '../../components/contactNumber/useNumberChange';
import type { LoadedRecord } from '../../components/loading/Loaded';
import { isByPhone } from '../../core/booking/isByPhone';
import type { ConsultationMethod } from '../../core/booking/records';
import { useContacts } from '../../core/profiles/loads';
import type { LiteCustomer } from '../../core/profiles/records';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { type Id, sameId } from '../../foundation/id';
import { useTexts } from '../../foundation/texts/useTexts';

/** Who can be called, and who is. */
export interface Listening {
  people: LoadedRecord<LiteCustomer[]>;
  listener: LiteCustomer | undefined;
  /** A channel has been pressed: one by phone needs a number, which is asked for as soon as it is known who is called. */
  channelPressed: () => void;
  /** Whoever has no number yet is asked for one first. */
  choose: (person: LiteCustomer) => void;
  edit: (person: LiteCustomer) => void;
  /** The sheet for a number and what follows it: the page draws them somewhere. */
  layers: ReactNode;
}

interface Choice {
  id: Id;
  tookPart: boolean;
}

/**
 * Whom the counsellor calls. Until somebody is chosen it is the one whom `preferred` finds. The choice is an id, read
 * from the newest list: a reload changes the number, never the person. Whoever was chosen as one of those who take part
 * is given up together with his reports, or he would hear the results of the others.
 */
export function useListener(
  takingPart: readonly (Id | undefined)[],
  preferred: (people: LiteCustomer[]) => LiteCustomer | undefined,
  channel: ConsultationMethod | undefined,
): Listening {
  const { t } = useTexts();
  const [choice, setChoice] = useState<Choice>();
  const takesPart = (id: Id) => takingPart.some((one) => sameId(one, id));
  const take = ({ id }: LiteCustomer) => setChoice({ id, tookPart: takesPart(id) });
  const chosenId = choice?.tookPart && !takesPart(choice.id) ? undefined : choice?.id;
  const { edit, layers } = useNumberChange({
    note: t('booking.information_is_saved'),
    buttonTitle: t('booking.back_to_consultant_booking'),
    onClose: take,
    eventName: AnalyticTracking.booking.BACK_TO_CONSULTANT_BOOKING,
  });
  const people = useContacts();
  const { content = [] } = people;
  const listener = chosenId === undefined ? preferred(content) : content.find(({ id }) => id === chosenId);

  const [isToCheck, setToCheck] = useState(false);
  const askForNumber = useEffectEvent(() => {
    setToCheck(false);
    if (isByPhone(channel) && listener && !listener.phone) edit(listener);
  });
  const isKnown = people.content !== undefined;
  useEffect(() => {
    if (isToCheck && isKnown) askForNumber();
  }, [isToCheck, isKnown]);

  return {
    people,
    listener,
    channelPressed: () => setToCheck(true),
    edit,
    choose: (person) => (person.phone ? take(person) : edit(person)),
    layers,
  };
}
