import { useState } from 'react';
import { Image, type ImageSourcePropType, ScrollView, StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import { useSlides } from '../../components/lists/useSlides';
import Picture from '../../components/pictures/Picture';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import type { GeneTestState, TestedPerson } from '../../core/profiles/records';
import { useFormats } from '../../foundation/formats/useFormats';
import { capitalizeFirstLetter } from '../../foundation/formats/words';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { Dimens } from '../../foundation/theme/Dimens';
import { Images } from '../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import { currentStep, dotsOf, stepPicture, totalSteps } from './sliderRules';

interface Props {
  geneTestFirst?: TestedPerson;
  /** Invites to register the first person: two pictures and nothing else. */
  isCreateProfile?: boolean;
  /** The steps of the person's sample. */
  trackingData?: readonly GeneTestState[] | null;
  /** The test's name, its days and whole descriptions, in place of short ones with a link. */
  isFullInfo?: boolean;
  /** Told of each page that comes into view. */
  swiperListener?: (shown: { index: number }) => void;
}

const none: readonly GeneTestState[] = [];

function Dots({ shown, total, count }: { shown: number; total: number; count?: number }) {
  return (
    <View style={styles.dots} aria-hidden>
      {dotsOf(shown, total, count).map(({ size, isActive }, dot) => (
        <View key={dot} style={styles.dotSlot}>
          <View
            style={{
              width: scale(size),
              height: scale(size),
              borderRadius: scale(size) / 2,
              backgroundColor: isActive ? Colors.gray20 : Colors.disable,
            }}
          />
        </View>
      ))}
    </View>
  );
}

interface ArrowProps {
  source: ImageSourcePropType;
  side: 'left' | 'right';
  label: string;
  onPress: () => void;
}

const BackToCurrent = ({ source, side, label, onPress }: ArrowProps) => (
  <Touchable style={[styles.arrow, { [side]: percentOfWidth(6.6) }]} onPress={onPress} accessibilityLabel={label}>
    <Image source={source} />
  </Touchable>
);

/** What is tested, and how long it takes. */
function TestHead({ person, isStarted }: { person?: TestedPerson; isStarted: boolean }) {
  const { pluralizeString } = useFormats();
  const { Fonts } = useTheme();
  const [test] = person?.test_reports ?? [];
  const days = test?.time_until_report_issuance ?? person?.gene_test?.time_until_report_issuance;
  return (
    <View style={styles.texts}>
      <Text style={Fonts.text36}>{test?.service?.name}</Text>
      {isStarted && Boolean(days) && (
        <Text style={[Fonts.text14, Fonts.textRiskColor]}>
          {pluralizeString(days, 'homepage.day_report_issuance', 'homepage.days_report_issuance')}
        </Text>
      )}
    </View>
  );
}

/** All that is told of a step. */
function WholeStep({ step }: { step?: GeneTestState }) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const days = step?.estimated_time_until_next_step;
  const unit = days && days > 1 ? t('day_2').replace('day', 'days') : t('day_2');
  return (
    <View style={styles.whole}>
      <Text style={[Fonts.text14, Fonts.textDavyGrey, styles.about]}>{step?.step_description}</Text>
      {Boolean(days) && (
        <Text style={[Fonts.text14, styles.next]}>{`${t('time_until_next_step')}: ${days} ${unit}`}</Text>
      )}
    </View>
  );
}

/** The way of a sample, a picture a step. */
export default function TrackingSlider(props: Props) {
  const { geneTestFirst, isCreateProfile = false, trackingData, isFullInfo = false, swiperListener } = props;
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const steps = trackingData ?? none;
  const current = currentStep(steps);
  const [shown, setShown] = useState(current);
  const turn = (index: number) => {
    setShown(index);
    swiperListener?.({ index });
  };
  const { row, rowProps, show } = useSlides({ slideWidth: Dimens.screenWidth, first: current, onNear: turn });
  const total = totalSteps(geneTestFirst?.gene_test?.max_steps_external_state);
  const step = steps[shown];
  const heading = `${capitalizeFirstLetter(t('step'))} ${shown + 1}/${total}: ${step?.name ?? ''}`;

  const showCurrent = () => {
    setShown(current);
    show(current);
  };
  const pictures: (ImageSourcePropType | string | undefined)[] = isCreateProfile
    ? [Images.CREATE_PROFILE_HOME_1, Images.CREATE_PROFILE_HOME_2]
    : steps.map((one) => stepPicture(one, geneTestFirst?.gender));

  return (
    <View>
      {isFullInfo && <TestHead person={geneTestFirst} isStarted={current > 0} />}
      <View>
        <ScrollView ref={row} {...rowProps} style={styles.pager}>
          {pictures.map((picture, page) => (
            <Picture key={page} source={picture} style={styles.picture} contentFit="contain" />
          ))}
        </ScrollView>
        {!isCreateProfile && shown > current && (
          <BackToCurrent
            source={Images.ic_left_arrow}
            side="left"
            label={steps[current]?.name ?? ''}
            onPress={showCurrent}
          />
        )}
        {!isCreateProfile && shown < current && (
          <BackToCurrent
            source={Images.ic_right_arrow_3}
            side="right"
            label={steps[current]?.name ?? ''}
            onPress={showCurrent}
          />
        )}
      </View>
      <Dots shown={shown} total={total} count={isCreateProfile ? pictures.length : undefined} />
      {!isCreateProfile && (
        <View style={styles.texts}>
          <Text style={Fonts.text16Semi}>{heading}</Text>
          {isFullInfo ? (
            <WholeStep step={step} />
          ) : (
            <>
              <Text nOfLines={2} style={[Fonts.text14, Fonts.textDavyGrey, styles.about]}>
                {step?.short_description}
              </Text>
              <Touchable
                style={styles.link}
                onPress={() => NavigationHelper.navigate('TrackingProfileScreen', { geneTest: geneTestFirst })}
              >
                <Text style={[Fonts.text14, Fonts.textCeruleanBlue]}>{t('learn_more')}</Text>
              </Touchable>
            </>
          )}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  pager: { marginTop: scale(18), backgroundColor: Colors.white },
  picture: { width: Dimens.screenWidth, height: percentOfWidth(56.3) },
  arrow: { position: 'absolute', top: scale(18) + percentOfWidth(28.15) - 15, padding: 5 },
  dots: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center', marginVertical: scale(14) },
  dotSlot: { marginHorizontal: 2 },
  texts: { paddingHorizontal: percentOfWidth(5.33) },
  about: { marginTop: scale(6) },
  whole: { paddingBottom: 100 },
  next: { marginTop: scale(8), color: '#667079' },
  link: { alignSelf: 'flex-start', paddingVertical: scale(8) },
});
