/*
 * Opens one bottom sheet with different contents, one button per case. A press stores the case's
 * properties in the state and then opens the sheet through its ref. The header, the footer and the
 * text are shared between the cases, and the footer's button closes the sheet through the same
 * ref.
 */
import { useRef, useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import Text from '../../src/components/elements/Text';
import Touchable from '../../src/components/elements/Touchable';
import InputText from '../../src/components/inputs/InputText';
import Sheet from '../../src/components/sheet/Sheet';
import type { SheetHandle, SheetProps } from '../../src/components/sheet/SheetProps';
import { useTexts } from '../../src/foundation/texts/useTexts';
import { useTheme } from '../../src/foundation/theme/useTheme';
import { States } from '../States';

const WORDS =
  'Mẫu nước bọt của bạn đã đến phòng xét nghiệm. Kết quả sẽ có sau khoảng bốn tuần, và chúng tôi sẽ báo cho bạn ngay khi báo cáo sẵn sàng. ';
/**
 * The leading number makes each row unique, which matters because the list uses the row's text as
 * its key.
 */
const ROWS = Array.from({ length: 200 }, (_, index) => `${index + 1}. Bà Rịa – Vũng Tàu`);

export default function SheetPage() {
  const { Common, Fonts, Gutters } = useTheme();
  const { t } = useTexts();
  const sheet = useRef<SheetHandle>(null);
  const [shown, setShown] = useState<Omit<SheetProps, 'title'>>({ children: null });

  const header = <Text style={[Fonts.text14, styles.head]}>200 hồ sơ</Text>;
  const footer = (
    <Touchable
      style={[Common.button.buttonBottom, Gutters.size20HMargin, styles.footer]}
      onPress={() => sheet.current?.close()}
    >
      <Text style={[Fonts.text16Semi, Fonts.textWhite]}>{t('close')}</Text>
    </Touchable>
  );
  const text = (times: number) => <Text>{WORDS.repeat(times)}</Text>;
  // The case own-list turns scrolls off because its FlatList scrolls by itself. With isClosable
  // false, the last case relies on its footer's button to close.
  const cases: Record<string, Omit<SheetProps, 'title'>> = {
    short: { children: text(1) },
    'header-and-footer': { children: text(30), header, footer, maxHeight: 80 },
    field: { children: <InputText placeholder={t('search_input')} autoFocus />, header, footer },
    'own-list': {
      children: <FlatList data={ROWS} keyExtractor={(row) => row} renderItem={({ item }) => <Text>{item}</Text>} />,
      header,
      scrolls: false,
      maxHeight: 60,
    },
    'second-step': { children: text(1), onStepBack: () => sheet.current?.close() },
    'footer-only-closes': { children: text(1), footer, isClosable: false },
  };

  return (
    <States>
      {Object.entries(cases).map(([name, props]) => (
        <Touchable
          key={name}
          style={Common.button.buttonOutline}
          onPress={() => {
            // Replaces the former case as a whole, so that nothing is left over: after
            // header-and-footer, the case short has no maxHeight of 80 any more.
            setShown(props);
            // React renders the new properties once this handler is done, so open() is called
            // while the sheet still holds the former ones.
            sheet.current?.open();
          }}
          testID={name}
        >
          <Text style={Fonts.textlightBlue}>{name}</Text>
        </Touchable>
      ))}
      <Sheet ref={sheet} title="Chọn hồ sơ" contentStyle={styles.side} {...shown} />
    </States>
  );
}

const styles = StyleSheet.create({
  side: { paddingHorizontal: 20, paddingBottom: 10 },
  head: { paddingHorizontal: 20 },
  footer: { marginVertical: 16 },
});
