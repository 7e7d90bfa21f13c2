import { type ComponentType, type Ref, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useTexts } from '../../foundation/texts/useTexts';
import { Dimens } from '../../foundation/theme/Dimens';
import { scale } from '../../foundation/theme/sizes';
import Sheet from '../sheet/Sheet';
import type { SheetHandle } from '../sheet/SheetProps';
import FreeText from './FreeText';
import OptionRow, { type Option } from './OptionRow';
import SearchableOptions from './SearchableOptions';

export type { Option };

/** The `value` of an option that lets the user write what the list doesn't have. */
export const FREE_TEXT = 'OTHER-CUSTOMER';

interface Props<Some extends Option> {
  refOption: Ref<SheetHandle>;
  listOption?: readonly Some[];
  optionSelect?: Partial<Option> | null;
  /** The sheet stays open until the screen closes it. A text of the user's own comes as the name of its option. */
  onSelectOption: (option: Some) => void;
  title?: string;
  /** A field above the options, for long lists. */
  hasSearch?: boolean;
  /** In place of the options while none is shown, with `hasSearch`. */
  EmptyComponent?: ComponentType;
  /** Called when the user goes back from writing to the list. */
  onPressCancel?: () => void;
  onClose?: () => void;
  onOverlayPress?: () => void;
}

/** A sheet with one option to choose. */
export default function OptionModal<Some extends Option>(props: Props<Some>) {
  const { refOption, listOption = [], optionSelect, onSelectOption, title, hasSearch, EmptyComponent } = props;
  const { onPressCancel, onClose, onOverlayPress } = props;
  const { t } = useTexts();
  const [isWriting, setWriting] = useState(false);
  // Only while the list asks for it: one sheet may serve several
  const freeText = isWriting ? listOption.find(({ value }) => value === FREE_TEXT) : undefined;
  const isSearchable = hasSearch && !freeText;
  const isTitled = Boolean(title || freeText);

  const press = (option: Some) => (option.value === FREE_TEXT ? setWriting(true) : onSelectOption(option));

  return (
    <Sheet
      ref={refOption}
      title={freeText ? t('affiliate.customer_type_other') : (title ?? t('select'))}
      isTitleHidden={!isTitled}
      maxHeight={70}
      scrolls={!isSearchable}
      contentStyle={[!isSearchable && styles.content, !isTitled && styles.untitled]}
      onClose={onClose}
      onOverlayPress={onOverlayPress}
    >
      {freeText ? (
        <FreeText
          onConfirm={(name) => {
            setWriting(false);
            onSelectOption({ ...freeText, name, value: undefined });
          }}
          onCancel={() => {
            setWriting(false);
            onPressCancel?.();
          }}
        />
      ) : isSearchable ? (
        <SearchableOptions
          options={listOption}
          chosenId={optionSelect?.id}
          onPress={press}
          EmptyComponent={EmptyComponent}
        />
      ) : (
        listOption.map((option, index) => (
          <OptionRow key={index} option={option} isChosen={option.id === optionSelect?.id} onPress={press} />
        ))
      )}
    </Sheet>
  );
}

const styles = StyleSheet.create({
  untitled: { paddingTop: scale(15) },
  content: { marginHorizontal: 20, paddingBottom: 10 + Dimens.tabBarPaddingBottom },
});
