import type { RefObject } from 'react';
import { Image, StyleSheet } from 'react-native';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import Sheet from '../../components/sheet/Sheet';
import type { SheetHandle } from '../../components/sheet/SheetProps';
import { getEvenTrackingParamsDao } from '../../core/dao/getEvenTrackingParamsDao';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { Dimens } from '../../foundation/theme/Dimens';
import { Images } from '../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';

interface Props {
  refModal: RefObject<SheetHandle | null>;
  showMyDao: boolean;
  setShowMyDao: (isOwn: boolean) => void;
}

const { SELECT_ALL_DAOS, SELECT_MY_DAOS } = AnalyticTracking.VelunorDAO;

const choices = [
  { isOwn: false, name: 'velunor_dao.all_daos', eventName: SELECT_ALL_DAOS },
  { isOwn: true, name: 'velunor_dao.my_daos', eventName: SELECT_MY_DAOS },
] as const;

/** All projects, or the user's own. */
export default function ListChoice({ refModal, showMyDao, setShowMyDao }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  return (
    <Sheet ref={refModal} title={t('velunor_dao.choose_list')} contentStyle={styles.content}>
      {choices.map(({ isOwn, name, eventName }) => (
        <Touchable
          key={name}
          style={styles.row}
          onPress={() => {
            refModal.current?.close();
            setShowMyDao(isOwn);
          }}
          role="radio"
          aria-checked={isOwn === showMyDao}
          eventName={eventName}
          eventParams={getEvenTrackingParamsDao()}
        >
          <Text style={[isOwn === showMyDao ? Fonts.text16Semi : Fonts.text16, styles.name]}>{t(name)}</Text>
          {isOwn === showMyDao && <Image source={Images.icon_select} tintColor={Colors.greenApple} alt="" />}
        </Touchable>
      ))}
    </Sheet>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: percentOfWidth(5), paddingBottom: scale(10) + Dimens.tabBarPaddingBottom },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: scale(52) },
  name: { flex: 1 },
});
