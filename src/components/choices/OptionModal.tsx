import type { Ref } from 'react';
import { Image, StyleSheet } from 'react-native';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { Dimens } from '../../foundation/theme/Dimens';
import { GlobalStyles } from '../../foundation/theme/GlobalStyles';
import { Images } from '../../foundation/theme/Images';
import { scale } from '../../foundation/theme/sizes';
import Text from '../elements/Text';
import Touchable from '../elements/Touchable';
import Sheet from '../sheet/Sheet';
import type { SheetHandle } from '../sheet/SheetProps';

export interface Option {
  id: string | number;
  name?: string;
}

interface Props<Some extends Option> {
  title?: string;
  refOption: Ref<SheetHandle>;
  listOption?: readonly Some[];
  optionSelect?: Partial<Option> | null;
  /** The sheet stays open until the screen closes it. */
  onSelectOption: (option: Some) => void;
  onClose?: () => void;
  onOverlayPress?: () => void;
}

/** A sheet with one option to choose. */
export default function OptionModal<Some extends Option>(props: Props<Some>) {
  const { title, refOption, listOption = [], optionSelect, onSelectOption, onClose, onOverlayPress } = props;
  const { t } = useTexts();
  return (
    <Sheet
      ref={refOption}
      title={title ?? t('select')}
      isTitleHidden={!title}
      maxHeight={70}
      contentStyle={styles.content}
      onClose={onClose}
      onOverlayPress={onOverlayPress}
    >
      {listOption.map((option) => {
        const isChosen = option.id === optionSelect?.id;
        return (
          <Touchable
            key={option.id}
            style={styles.row}
            onPress={() => onSelectOption(option)}
            accessibilityRole="radio"
            aria-checked={isChosen}
          >
            <Text style={[styles.name, isChosen && GlobalStyles.semiFontStyle]}>{option.name}</Text>
            {isChosen && <Image source={Images.icon_select} tintColor={Colors.greenApple} style={styles.mark} />}
          </Touchable>
        );
      })}
    </Sheet>
  );
}

const styles = StyleSheet.create({
  content: { marginHorizontal: 20, paddingTop: scale(15), paddingBottom: 10 + Dimens.tabBarPaddingBottom },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: scale(36) },
  name: { flex: 1 },
  mark: { width: scale(36), height: scale(36) },
});
