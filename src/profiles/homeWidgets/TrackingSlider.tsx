import { useState } from 'react';
import { Image, type ImageSourcePropType, ScrollView, StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import { useSlides } from '../../components/lists/useSlides';
import Picture from '../../components/pictures/Picture';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import type { GeneTestState, TestedPerson } from '../../core/profiles/records';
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

/** The way of a sample, a picture a step. */
export default function TrackingSlider({ geneTestFirst, isCreateProfile = false, trackingData }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const steps = trackingData ?? none;
  const current = currentStep(steps);
  const [shown, setShown] = useState(current);
  const { row, rowProps, show } = useSlides({ slideWidth: Dimens.screenWidth, first: current, onNear: setShown });
  const total = totalSteps(geneTestFirst?.gene_test?.max_steps_external_state);
  const step = steps[shown];

  const showCurrent = () => {
    setShown(current);
    show(current);
  };
  const pictures: (ImageSourcePropType | string | undefined)[] = isCreateProfile
    ? [Images.CREATE_PROFILE_HOME_1, Images.CREATE_PROFILE_HOME_2]
    : steps.map((one) => stepPicture(one, geneTestFirst?.gender));

  return (
    <View>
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
          <Text style={Fonts.text16Semi}>{`${t('step')} ${shown + 1} /${total}: ${step?.name ?? ''}`}</Text>
          <Text nOfLines={2} style={[Fonts.text14, Fonts.textDavyGrey, styles.about]}>
            {step?.short_description}
          </Text>
          <Touchable
            style={styles.link}
            onPress={() => NavigationHelper.navigate('TrackingProfileScreen', { geneTest: geneTestFirst })}
          >
            <Text style={[Fonts.text14, Fonts.textBlue]}>{t('learn_more')}</Text>
          </Touchable>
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
  texts: { paddingHorizontal: percentOfWidth(6.6) },
  about: { marginTop: scale(6) },
  link: { alignSelf: 'flex-start', paddingVertical: scale(8) },
});
