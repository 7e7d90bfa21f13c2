/*
 * Draws the offered services as headed groups of checkbox rows and reports each change of the
 * ticked ones to the caller. The ticked ids belong to the caller: a press builds a new array of
 * ids and hands it to `setListServiceID`, and the tick changes only when that array comes back as
 * `listServicesID`. The only state held here is whether the list is folded, which cuts both the
 * categories and the rows that are drawn.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import FoldLink from '../../../components/choices/FoldLink';
import TickBox from '../../../components/choices/TickBox';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import type { ShopCategory } from '../../../core/shop/records';
import { AnalyticTracking } from '../../../foundation/constants/analytics';
import { arrayFormat } from '../../../foundation/formats/lists';
import type { Id } from '../../../foundation/id';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';

interface Props {
  listServices: readonly ShopCategory[];
  /** The ticked services. */
  listServicesID?: readonly Id[];
  setListServiceID?: (ids: Id[]) => void;
  /** Given, the list can be folded, and begins so or not. */
  isCollapsed?: boolean;
}

/**
 * Rows left of a category while the list is folded: of 9 services the first 6 are drawn, and all 9
 * once it is unfolded.
 */
const FEW = 6;

/** What a lead would like to know more about. */
export default function ServicesOfInterest({
  listServices,
  listServicesID = [],
  setListServiceID,
  isCollapsed,
}: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  // `isCollapsed` counts at the first render only. A later change of the prop neither folds nor
  // unfolds the list; the link below does that.
  const [isFolded, setFolded] = useState(Boolean(isCollapsed));
  // Folded, only the first category remains. `test_categories` is renamed to `services` on the
  // way, and the `length` and `slice` below need `arrayFormat` to give an array.
  const categories = (isFolded ? listServices.slice(0, 1) : listServices).map(({ test_categories, ...category }) => ({
    ...category,
    services: arrayFormat(test_categories),
  }));

  return (
    <View>
      <Text role="heading" aria-level={2} style={Fonts.text20Semi}>
        {t('services_of_interest')}
      </Text>
      {categories.map(({ id, name, services }) =>
        services.length === 0 ? null : (
          <View key={id}>
            <Text role="heading" aria-level={3} style={[Fonts.text14Semi, Fonts.textDimGray, styles.category]}>
              {name}
            </Text>
            {services.slice(0, isFolded ? FEW : undefined).map((service, index) => {
              // `includes` compares strictly, so an id must have the same type in both lists to
              // count as ticked.
              const isTicked = listServicesID.includes(service.id);
              const toggle = () => {
                // Works on the whole list of ids, so ticks on rows hidden by folding are kept.
                // With [3, 5], pressing 5 gives [3] and pressing 8 gives [3, 5, 8].
                const others = listServicesID.filter((other) => other !== service.id);
                setListServiceID?.(isTicked ? others : [...listServicesID, service.id]);
              };
              // The event is chosen by the state before the press: a row that is ticked now
              // reports the unticking.
              return (
                <Touchable
                  key={service.id}
                  style={[styles.row, index > 0 && styles.line]}
                  onPress={toggle}
                  accessibilityRole="checkbox"
                  aria-checked={isTicked}
                  eventName={
                    isTicked
                      ? AnalyticTracking.advocate.UNTICK_SERVICE_OF_INTEREST
                      : AnalyticTracking.advocate.TICK_SERVICE_OF_INTEREST
                  }
                  eventParams={{ id: service.id, name: service.name }}
                  testID={`service-of-interest-${service.id}`}
                >
                  <Text style={[Fonts.text16, styles.name]}>{service.display_name || service.name}</Text>
                  <TickBox isTicked={isTicked} />
                </Touchable>
              );
            })}
          </View>
        ),
      )}
      {isCollapsed !== undefined && (
        <FoldLink
          isOpen={!isFolded}
          text={t(isFolded ? 'affiliate.more_service' : 'collapse')}
          onPress={() => setFolded(!isFolded)}
          testID="more-services"
        />
      )}
      <View style={styles.end} />
    </View>
  );
}

const styles = StyleSheet.create({
  category: { marginTop: scale(12) },
  row: { flexDirection: 'row', alignItems: 'center', gap: scale(12), minHeight: scale(52), paddingVertical: scale(8) },
  line: { borderTopWidth: 1, borderTopColor: Colors.whisperGrey },
  name: { flex: 1 },
  end: { height: scale(40) },
});
