import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import Loaded from '../../components/loading/Loaded';
import Picture from '../../components/pictures/Picture';
import Sheet from '../../components/sheet/Sheet';
import type { SheetHandle } from '../../components/sheet/SheetProps';
import SwipeTabs from '../../components/tabs/SwipeTabs';
import { getListCurrencies } from '../../core/dao/endpoints';
import type { DaoCurrency } from '../../core/dao/records';
import { bodyOf } from '../../core/request/reply';
import { useLoaded } from '../../core/request/useLoaded';
import { CurrencyType } from '../../foundation/constants/wallet';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { Dimens } from '../../foundation/theme/Dimens';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';

interface Props {
  ref?: Ref<SheetHandle>;
  currency: DaoCurrency;
  /** Closes the sheet, too. */
  setCurrency: (currency: DaoCurrency) => void;
}

/** In which currency or token somebody contributes. */
export default function ModalChooseMonetaryUnit({ ref, currency, setCurrency }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const list = useLoaded('units', async () => bodyOf(await getListCurrencies()));
  const all = list.content?.results ?? [];

  const rows = (wanted: string) => (
    <View role="radiogroup" style={styles.rows}>
      {all
        .filter(({ type }) => type === wanted)
        .map((one, index) => (
          <Touchable
            key={one.code}
            style={[styles.row, index > 0 && styles.line]}
            onPress={() => setCurrency(one)}
            role="radio"
            aria-checked={one.code === currency.code}
            testID={`currency-${one.code}`}
          >
            <Picture
              source={one.icon}
              style={[styles.icon, wanted === CurrencyType.Crypto && styles.coin]}
              contentFit="contain"
            />
            <Text style={one.code === currency.code ? Fonts.text16Semi : Fonts.text16}>
              {one.code}
              <Text style={[Fonts.text14, Fonts.textDimGray]}>{`  ${one.name ?? ''}`}</Text>
            </Text>
          </Touchable>
        ))}
    </View>
  );

  return (
    <Sheet ref={ref} title={t('velunor_dao.currency')} contentStyle={styles.content}>
      <Loaded page={list} isPart>
        {() => (
          <View style={{ height: TABS + Math.max(all.length, 3) * ROW }}>
            <SwipeTabs
              pages={[
                { label: t('velunor_dao.currency'), content: rows(CurrencyType.Fiat) },
                { label: t('velunor_dao.crypto'), content: rows(CurrencyType.Crypto) },
              ]}
            />
          </View>
        )}
      </Loaded>
    </Sheet>
  );
}

const TABS = scale(48);
const ROW = scale(52);

const styles = StyleSheet.create({
  content: { paddingBottom: scale(10) + Dimens.tabBarPaddingBottom },
  rows: { paddingHorizontal: percentOfWidth(5) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(12),
    height: ROW,
  },
  line: { borderTopWidth: 1, borderTopColor: Colors.whisperGrey },
  icon: { width: scale(32), height: scale(24) },
  coin: { width: scale(24), marginHorizontal: scale(4) },
});
