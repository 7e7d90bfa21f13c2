import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { bodyOf } from '../../core/request/reply';
import { getGeneticFilm } from '../../core/wallet/endpoints';
import type { GeneticFilm } from '../../core/wallet/records';

const MOST_REQUESTS = 5;
const PAUSE = 5000;
/** The service is still making it. */
const ACCEPTED = 202;

interface Poll {
  idHash: string;
  count: number;
  timer?: ReturnType<typeof setTimeout>;
}

/**
 * The film of a genetic picture, which the service makes when it is asked for. Each load of the wallet, told by another
 * `load`, asks anew; no answer reaches another wallet.
 */
export function useGeneticFilm(idHash: string | undefined, load: unknown) {
  const current = useRef<Poll>(undefined);
  const [found, setFound] = useState<{ idHash: string; film: GeneticFilm }>();

  const ask = async (poll: Poll) => {
    clearTimeout(poll.timer);
    const reply = await getGeneticFilm(poll.idHash);
    if (current.current !== poll) return;
    const film = bodyOf(reply)?.data;
    if (film?.url) setFound({ idHash: poll.idHash, film });
    poll.count += 1;
    if (reply?.status === ACCEPTED && poll.count < MOST_REQUESTS) poll.timer = setTimeout(() => ask(poll), PAUSE);
  };
  const begin = useEffectEvent((poll: Poll) => ask(poll));

  // biome-ignore lint/correctness/useExhaustiveDependencies: another load begins again
  useEffect(() => {
    if (!idHash) return undefined;
    const poll: Poll = { idHash, count: 0 };
    current.current = poll;
    begin(poll);
    return () => {
      current.current = undefined;
      clearTimeout(poll.timer);
    };
  }, [idHash, load]);

  return {
    film: found?.idHash === idHash ? found?.film : undefined,
    /** Whoever wants to share it may have waited long enough. */
    askAgain: () => {
      if (current.current) ask(current.current);
    },
  };
}
