import { useLayoutEffect, useRef, useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import FoldLink from '../../../components/choices/FoldLink';
import RadioButton from '../../../components/choices/RadioButton';
import TickBox from '../../../components/choices/TickBox';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import SectionTitle from '../../../components/titles/SectionTitle';
import type { LeadShoppingProfile, OrderableService } from '../../../core/advocate/records';
import { openFor } from '../../../core/navigation/openFor';
import { AnalyticTracking } from '../../../foundation/constants/analytics';
import { OrderType } from '../../../foundation/constants/commerce';
import { moneyText } from '../../../foundation/formats/missing';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors, themeColors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';
import { readable } from '../../../foundation/theme/readable';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import { isChosen } from './choice';
import ServiceOption from './ServiceOption';

interface Props {
  listService: readonly OrderableService[];
  /** Stand first. */
  listPopular: readonly OrderableService[];
  /** What is chosen, by other choosers as well. */
  listServicesSelect: NonNullable<LeadShoppingProfile['items']>;
  /** Told whether the service is chosen already. */
  onPressItem: (isChosen: boolean, service: OrderableService, isUnlock: boolean) => void;
  title?: string;
  /** Further results of somebody who has been tested already, as many as wanted, instead of one new test. */
  isUnlock?: boolean;
  orderType?: number;
}

/** The tests that can be ordered for somebody. */
export default function SelectServiceComponent(props: Props) {
  const { listService, listPopular, listServicesSelect, onPressItem, title, isUnlock = false } = props;
  const { t } = useTexts();
  const isBoth = props.orderType === OrderType.NEW_UNLOCK;
  const [showsAll, setShowsAll] = useState(!isBoth);
  const [isFolded, setFolded] = useState(false);
  // The search page keeps the function that it was opened with
  const latest = useRef(onPressItem);
  useLayoutEffect(() => {
    latest.current = onPressItem;
  });

  const press = (wasChosen: boolean, service: OrderableService) => {
    latest.current(wasChosen, service, isUnlock);
    if (isBoth && !isUnlock) setFolded(true);
  };

  const bought = listServicesSelect.find(({ is_unlock }) => !is_unlock)?.test_category;
  if (isFolded && bought) {
    return (
      <View testID="chosen-service">
        {Boolean(title) && <SectionTitle title={title ?? ''} style={styles.title} />}
        <ServiceOption service={bought} isUnlock={false} isChosen accessible={false}>
          <EditLink onPress={() => setFolded(false)} />
        </ServiceOption>
      </View>
    );
  }

  const search = async () => {
    const found = await openFor('SeachServiceScreen', { allServices: [...listPopular, ...listService], isUnlock });
    if (found) press(false, found);
  };

  const options = (services: readonly OrderableService[]) =>
    services.map((service) => {
      const isOn = isChosen(listServicesSelect, service, isUnlock);
      return (
        <ServiceOption
          key={service.id}
          service={service}
          isUnlock={isUnlock}
          isChosen={isOn}
          onPress={() => press(isOn, service)}
          accessibilityRole={isUnlock ? 'checkbox' : 'radio'}
          aria-checked={isOn}
        >
          {isUnlock ? <TickBox isTicked={isOn} /> : <RadioButton isSelect={isOn} style={styles.mark} />}
        </ServiceOption>
      );
    });

  return (
    <View testID={isUnlock ? 'choose-unlocks' : 'choose-new'}>
      {Boolean(title) && <SectionTitle title={title ?? ''} style={styles.title} />}
      <SearchLink onPress={search} />
      {!isBoth && <SectionTitle title={t('affiliate.most_popular')} style={styles.heading} />}
      {isUnlock && <Chips lines={listServicesSelect} onPress={(service) => press(true, service)} />}
      {options(listPopular)}
      {showsAll && isBoth && <View style={styles.line} />}
      {!isBoth && listService.length > 0 && (
        <>
          <View style={styles.band} />
          <SectionTitle title={t('affiliate.all_services')} style={styles.heading} />
        </>
      )}
      {showsAll && options(listService)}
      {isBoth && listService.length > 0 && (
        <FoldLink
          isOpen={showsAll}
          text={t(showsAll ? 'collapse' : 'view_all')}
          onPress={() => setShowsAll(!showsAll)}
          style={styles.toggle}
          testID="all-services"
        />
      )}
    </View>
  );
}

function EditLink({ onPress }: { onPress: () => void }) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  return (
    <Touchable style={styles.edit} onPress={onPress} testID="edit-service">
      <Text style={[Fonts.text14Semi, styles.link]}>{t('shop_for_advocate.edit')}</Text>
    </Touchable>
  );
}

/** Looks like a field, and opens the page that has it. */
function SearchLink({ onPress }: { onPress: () => void }) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  return (
    <Touchable style={styles.search} onPress={onPress} testID="search-services">
      <Image source={Images.IC_SEARCH} style={styles.icon} resizeMode="contain" alt="" />
      <Text style={[Fonts.text14, { color: readable(Colors.nobelGrey) }]}>{t('affiliate.search_service')}</Text>
    </Touchable>
  );
}

interface ChipsProps {
  lines: NonNullable<LeadShoppingProfile['items']>;
  onPress: (service: OrderableService) => void;
}

/** The chosen unlocks; a press takes one away. */
function Chips({ lines, onPress }: ChipsProps) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const unlocks = lines.filter(({ is_unlock }) => is_unlock);
  if (!unlocks.length) return null;
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.chips}>
      {unlocks.map(({ test_category: service, amount }) => {
        if (!service) return null;
        const name = service.display_name || service.name;
        return (
          <Touchable
            key={service.id}
            style={styles.chipBox}
            onPress={() => onPress(service)}
            accessibilityLabel={`${t('remove')}: ${name}`}
            eventName={AnalyticTracking.advocate.SELECT_TEST_CATEGORY}
            eventParams={{ test_category: { name: service.name } }}
            testID={`chip-${service.id}`}
          >
            <View style={styles.chip}>
              <Text nOfLines={1} style={Fonts.text14Semi}>
                {name}
              </Text>
              <Text style={[Fonts.text12, Fonts.textDimGray]}>{moneyText(amount, ' đ')}</Text>
            </View>
            <View style={styles.remove}>
              <Image
                source={Images.IC_CLOSE}
                tintColor={Colors.white}
                style={styles.cross}
                resizeMode="contain"
                alt=""
              />
            </View>
          </Touchable>
        );
      })}
    </ScrollView>
  );
}

const SIDE = percentOfWidth(5);

const styles = StyleSheet.create({
  title: { marginTop: scale(16), marginHorizontal: SIDE },
  heading: { marginTop: scale(16), marginBottom: scale(4), marginHorizontal: SIDE },
  search: {
    flexDirection: 'row',
    alignItems: 'center',
    height: scale(44),
    marginHorizontal: SIDE,
    marginBottom: scale(8),
    paddingHorizontal: scale(12),
    borderRadius: scale(8),
    backgroundColor: Colors.whiteSmoke,
  },
  icon: { width: scale(16), height: scale(16), marginRight: scale(8) },
  mark: { marginRight: 0 },
  line: { height: 1, marginHorizontal: SIDE, backgroundColor: Colors.whisperGrey },
  band: { height: 10, marginTop: scale(12), backgroundColor: Colors.azure },
  edit: { justifyContent: 'center', minHeight: scale(44), paddingLeft: scale(12) },
  link: { color: themeColors.janitor },
  toggle: { marginLeft: SIDE },
  chips: { gap: scale(20), paddingHorizontal: SIDE, paddingBottom: scale(12) },
  chipBox: { paddingTop: scale(10) },
  chip: {
    maxWidth: percentOfWidth(50),
    paddingVertical: scale(8),
    paddingHorizontal: scale(12),
    borderWidth: 1,
    borderRadius: scale(8),
    borderColor: Colors.lightGray,
  },
  remove: {
    position: 'absolute',
    top: 0,
    right: -scale(10),
    alignItems: 'center',
    justifyContent: 'center',
    width: scale(20),
    height: scale(20),
    borderRadius: scale(10),
    backgroundColor: Colors.dimGray,
  },
  cross: { width: scale(8), height: scale(8) },
});
