import { Image, StyleSheet, View } from 'react-native';
import DashedLine from '../../../components/charts/DashedLine';
import RadioButton from '../../../components/choices/RadioButton';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import type { AdvocateService } from '../../../core/advocate/records';
import { ifKnown } from '../../../foundation/formats/missing';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';
import { readable } from '../../../foundation/theme/readable';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import { serviceStages } from './serviceStages';

interface Props {
  advocateService?: AdvocateService;
  /** The stages are choices. */
  canSelect?: boolean;
  typeSelect?: number;
  setTypeSelect?: (stage: number) => void;
}

/** How far the ordered tests have come: the five stages with their counts. */
export default function ServiceProcessComponent({ advocateService, canSelect, typeSelect, setTypeSelect }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  return (
    <View>
      <Image
        source={Images.bg_process_service}
        tintColor={canSelect ? Colors.disable : 'rgba(80, 134, 242, 0.3)'}
        style={styles.connector}
        resizeMode="stretch"
        alt=""
      />
      {serviceStages.map((stage, index) => {
        const isChosen = stage.value === typeSelect;
        const words = isChosen ? readable(stage.color) : Colors.gray20;
        return (
          <Touchable
            key={stage.value}
            style={[
              styles.row,
              index > 0 && styles.next,
              canSelect && styles.choice,
              isChosen && { backgroundColor: stage.color + TINT },
            ]}
            onPress={() => setTypeSelect?.(stage.value)}
            eventName={stage.eventName}
            {...(canSelect
              ? { accessibilityRole: 'radio', 'aria-checked': isChosen }
              : // A summary: what is pressed there changes nothing
                { accessible: false, focusable: false })}
            testID={`service-stage-${stage.value}`}
          >
            {canSelect && <RadioButton isSelect={isChosen} style={styles.mark} />}
            <Text style={[Fonts.text14, isChosen && Fonts.textSemi, styles.text, { color: words }]}>
              {t(stage.text)}
            </Text>
            <DashedLine color={words} style={styles.line} />
            <Text style={[Fonts.text16Bold, { color: words }]}>
              {advocateService && ifKnown(advocateService[stage.count], String)}
            </Text>
            <Image source={isChosen || !canSelect ? stage.coloredIcon() : stage.icon()} style={styles.icon} alt="" />
          </Touchable>
        );
      })}
    </View>
  );
}

/** A tenth of a colour. */
const TINT = '1A';
const SIDE = scale(36);
/** The tint of a chosen row begins left of its mark. */
const OVERHANG = scale(8);

const styles = StyleSheet.create({
  connector: { position: 'absolute', top: scale(2), right: 0, width: SIDE, height: scale(204) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: SIDE,
    marginTop: 2,
    borderRadius: SIDE / 2,
  },
  next: { marginTop: scale(6) },
  choice: { marginLeft: -OVERHANG, paddingLeft: OVERHANG },
  mark: { marginRight: scale(14) },
  text: { flexShrink: 1 },
  line: { minWidth: scale(12), marginHorizontal: scale(10) },
  icon: { width: SIDE, height: SIDE, marginLeft: scale(12) },
});
