import { useState } from 'react';
import Floating from '../../components/layers/Floating';
import { Level } from '../../components/layers/floating';
import { useSessions } from '../../core/booking/loads';
import { arrayFormat } from '../../foundation/formats/lists';
import { openBooking } from '../consultation/bookingEntry';
import Announcement from './Announcement';
import QuickBook from './QuickBook';
import { CARD_TOP, type HomePlace, revealCard } from './revealCard';

interface Props {
  announcBook: boolean;
  setAnnouncBook: (isShown: boolean) => void;
  home: HomePlace;
}

/**
 * Tells of free sessions for questions, over the whole client, until the user takes or declines them. Back puts the
 * answer off until the client is next opened: it may be one that cannot be sent now.
 */
export default function ConsultationAnnounc({ announcBook, setAnnouncBook, home }: Props) {
  const { content } = useSessions({ isWanted: announcBook });
  const [isAccepted, setAccepted] = useState(false);
  const [cardTop, setCardTop] = useState(CARD_TOP);
  const inDepth = arrayFormat(content?.available);
  const questions = arrayFormat(content?.available_q_and_a);

  const accept = () => {
    revealCard(home, setCardTop);
    setAccepted(true);
  };
  const close = () => {
    setAnnouncBook(false);
    setAccepted(false);
  };
  const book = () => {
    close();
    openBooking(inDepth, questions);
  };

  if (!announcBook || !questions.length) return null;
  return (
    <Floating level={Level.dialog} onBack={close}>
      {isAccepted ? (
        <QuickBook
          listAvailable={inDepth}
          listAvailableQnA={questions}
          cardTop={cardTop}
          onBook={book}
          onClose={close}
        />
      ) : (
        <Announcement onAccepted={accept} onRejected={close} />
      )}
    </Floating>
  );
}
