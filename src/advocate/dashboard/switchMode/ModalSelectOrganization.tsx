import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import RadioButton from '../../../components/choices/RadioButton';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import Sheet from '../../../components/sheet/Sheet';
import type { SheetHandle } from '../../../components/sheet/SheetProps';
import type { Branch, Organization } from '../../../core/advocate/records';
import { AnalyticTracking } from '../../../foundation/constants/analytics';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';
import { Dimens } from '../../../foundation/theme/Dimens';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';

/** A branch names the organisation above it. */
type Unit = Organization | Branch;

interface Props<Some extends Unit> {
  refOrg: Ref<SheetHandle>;
  support_organizations?: readonly Some[];
  /** The one that holds now. */
  organization?: Pick<Some, 'id'> | null;
  onSelect?: (unit: Some) => void;
  /** Called after `onSelect`: the owner closes the sheet. */
  hideModalSelect?: () => void;
  /** The rows are branches. */
  selectBranch?: boolean;
}

/** Whom a supporter works for, or which branch a manager looks at. */
export default function ModalSelectOrganization<Some extends Unit>(props: Props<Some>) {
  const { refOrg, support_organizations: units = [], organization, onSelect, hideModalSelect, selectBranch } = props;
  const { t } = useTexts();
  const { Fonts } = useTheme();
  return (
    <Sheet
      ref={refOrg}
      title={t(selectBranch ? 'affiliate.choose_branch' : 'affiliate.choose_organization')}
      contentStyle={styles.content}
      testID="choose-organization"
    >
      {units.map((unit, index) => {
        const isChosen = unit.id === organization?.id;
        const parent = 'organization' in unit ? unit.organization?.name : undefined;
        return (
          <Touchable
            key={unit.id}
            style={[styles.row, index > 0 && styles.line]}
            onPress={() => {
              onSelect?.(unit);
              hideModalSelect?.();
            }}
            accessibilityRole="radio"
            aria-checked={isChosen}
            eventName={AnalyticTracking.advocate.SELECT_ORGANIZATION}
            eventParams={{ ...unit }}
            testID={`organization-${unit.id}`}
          >
            <View style={styles.names}>
              <Text style={isChosen ? Fonts.text16Semi : Fonts.text16}>{unit.name}</Text>
              {Boolean(parent) && <Text style={[Fonts.text14, Fonts.textDimGray]}>{parent}</Text>}
            </View>
            <RadioButton isSelect={isChosen} style={styles.mark} />
          </Touchable>
        );
      })}
    </Sheet>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: percentOfWidth(5), paddingBottom: Dimens.tabBarPaddingBottom + scale(12) },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: scale(52), paddingVertical: scale(8) },
  line: { borderTopWidth: 1, borderTopColor: Colors.whisperGrey },
  names: { flex: 1, marginRight: scale(14) },
  mark: { marginRight: 0 },
});
