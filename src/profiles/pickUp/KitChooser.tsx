/*
 * Lists the waiting kits in a sheet and marks the chosen ones. It holds no choice of its own: a
 * tap goes to onSelect at once, and the new choice comes back as a prop.
 */
import type { RefObject } from 'react';
import { StyleSheet } from 'react-native';
import Button from '../../components/elements/Button';
import Sheet from '../../components/sheet/Sheet';
import type { SheetHandle } from '../../components/sheet/SheetProps';
import type { KitToCollect } from '../../core/profiles/records';
import { useTexts } from '../../foundation/texts/useTexts';
import { percentOfWidth } from '../../foundation/theme/sizes';
import KitItem from './KitItem';

interface Props {
  /**
   * Owned by the caller, who opens the sheet through it; the footer button closes it the same way.
   */
  sheet: RefObject<SheetHandle | null>;
  kits: readonly KitToCollect[];
  chosen: readonly KitToCollect[];
  onSelect: (kit: KitToCollect) => void;
  onClose: () => void;
}

/** Which of the kits shall be picked up. */
export default function KitChooser({ sheet, kits, chosen, onSelect, onClose }: Props) {
  const { t } = useTexts();
  // The button confirms nothing, since the taps have already counted; it just closes the sheet.
  return (
    <Sheet
      ref={sheet}
      title={t('homepage.list_of_sample')}
      maxHeight={70}
      isClosable={false}
      onClose={onClose}
      footer={<Button title={t('ok')} onPress={() => sheet.current?.close()} />}
      contentStyle={styles.rows}
    >
      {kits.map((kit) => (
        <KitItem key={kit.id} item={kit} listKitSelect={chosen} onSelect={onSelect} />
      ))}
    </Sheet>
  );
}

const styles = StyleSheet.create({ rows: { paddingHorizontal: percentOfWidth(5) } });
