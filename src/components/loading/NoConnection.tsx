import { useTexts } from '../../foundation/texts/useTexts';
import LoadNotice, { type LoadNoticeProps } from './LoadNotice';

const CROSSED_WAVES =
  'M12 18h.01M9.2 15.2a4 4 0 0 1 5.6 0M6.3 12.3a8 8 0 0 1 3.1 -1.9m5.3 .1a8 8 0 0 1 3 1.8M3.5 9.5a12 12 0 0 1 3.4 -2.3m4.1 -1.1a12 12 0 0 1 9.5 3.4M3 3l18 18';

/** In place of what needs a connection. `TryAgain` shows it by itself while there is none. */
export default function NoConnection(props: LoadNoticeProps) {
  const { t } = useTexts();
  return <LoadNotice {...props} text={t('no_internet')} sign={CROSSED_WAVES} testID="not-connected" />;
}
