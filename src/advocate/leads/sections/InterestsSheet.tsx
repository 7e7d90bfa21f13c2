/*
 * Shows the services in a sheet and keeps the ticks to itself until the button hands them to
 * `onDone`. Saving and closing are left to the caller.
 */
import { type Ref, useState } from 'react';
import { StyleSheet } from 'react-native';
import Button from '../../../components/elements/Button';
import Sheet from '../../../components/sheet/Sheet';
import type { SheetHandle } from '../../../components/sheet/SheetProps';
import { useSoldServices } from '../../../core/advocate/loads';
import type { Id } from '../../../foundation/id';
import { useTexts } from '../../../foundation/texts/useTexts';
import { scale } from '../../../foundation/theme/sizes';
import ServicesOfInterest from '../../dashboard/leadStages/ServicesOfInterest';

interface Props {
  ref: Ref<SheetHandle>;
  /** What is stored. */
  listID: readonly Id[];
  /**
   * Gets the whole new selection, not only what has changed.
   */
  onDone: (ids: Id[]) => void;
}

/** The tests of the shop, to be ticked. What was ticked and not saved is still there when the sheet opens again. */
export default function InterestsSheet({ ref, listID, onDone }: Props) {
  const { t } = useTexts();
  const services = useSoldServices();
  // Compares the ids by content: 3 and 7 give '3,7', so a new array with the same ids in the same
  // order doesn't throw away the ticks.
  const stored = listID.join();
  // The ticks are kept with the stored ids they began from. When those change, they are replaced
  // during the render, before the old ones are seen; the next render finds both equal and goes on.
  const [ticked, setTicked] = useState({ stored, ids: [...listID] });
  // Somebody may have chosen others meanwhile
  if (ticked.stored !== stored) setTicked({ stored, ids: [...listID] });

  return (
    <Sheet
      ref={ref}
      title={t('services_of_interest')}
      isTitleHidden
      maxHeight={73}
      contentStyle={styles.list}
      footer={<Button title={t('done')} onPress={() => onDone(ticked.ids)} testID="interests-done" />}
    >
      <ServicesOfInterest
        listServices={services}
        listServicesID={ticked.ids}
        setListServiceID={(ids) => setTicked({ stored, ids })}
      />
    </Sheet>
  );
}

const styles = StyleSheet.create({
  list: { paddingTop: scale(20), paddingHorizontal: 20 },
});
