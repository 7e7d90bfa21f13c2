import type { RefObject } from 'react';
import { StyleSheet } from 'react-native';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import Sheet from '../../components/sheet/Sheet';
import type { SheetHandle } from '../../components/sheet/SheetProps';
import { useTexts } from '../../foundation/texts/useTexts';
import { Dimens } from '../../foundation/theme/Dimens';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import { markAllRead } from './notificationActions';

export default function MarkAllSheet({ sheet }: { sheet: RefObject<SheetHandle | null> }) {
  const { t } = useTexts();
  const { Common, Fonts } = useTheme();
  const press = () => {
    sheet.current?.close();
    markAllRead();
  };
  return (
    <Sheet ref={sheet} title={t('notifications')} isTitleHidden contentStyle={styles.content}>
      <Touchable style={[Common.button.buttonBottom, Common.marginContent]} onPress={press} testID="mark-all-read">
        <Text style={[Fonts.text16Semi, Fonts.textWhite]}>{t('mark_all_as_read')}</Text>
      </Touchable>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: scale(16), paddingBottom: Dimens.tabBarPaddingBottom + scale(20) },
});
