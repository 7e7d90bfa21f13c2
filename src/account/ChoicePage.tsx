import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import RadioButton from '../components/choices/RadioButton';
import Text from '../components/elements/Text';
import Touchable from '../components/elements/Touchable';
import Page from '../components/page/Page';
import PageTitle from '../components/titles/PageTitle';
import type { EventParams } from '../foundation/logEvent';
import { Colors } from '../foundation/theme/Colors';

interface Choice<Code extends string> {
  code: Code;
  name: string;
  picture?: ImageSourcePropType;
}

interface Props<Code extends string> {
  heading: string;
  choices: Choice<Code>[];
  /** The code of the choice that holds now. */
  current: string;
  onChoose: (code: Code) => void;
  eventName?: string;
  eventParams?: (code: Code) => EventParams;
}

/** A setting with a few values, on a page of its own. A choice holds at once, and the page stays. */
export default function ChoicePage<Code extends string>({
  heading,
  choices,
  current,
  onChoose,
  eventName,
  eventParams,
}: Props<Code>) {
  return (
    <Page>
      <PageTitle title={heading} />
      <View role="radiogroup" aria-label={heading}>
        {choices.map(({ code, name, picture }, index) => (
          <Touchable
            key={code}
            style={[styles.row, index > 0 && styles.parted]}
            onPress={() => onChoose(code)}
            eventName={eventName}
            eventParams={eventParams?.(code)}
            accessibilityRole="radio"
            aria-checked={code === current}
            testID={`choice-${code}`}
          >
            {picture && <Image source={picture} style={styles.picture} />}
            <Text style={styles.name}>{name}</Text>
            <RadioButton isSelect={code === current} style={styles.mark} />
          </Touchable>
        ))}
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 60,
  },
  parted: { borderTopWidth: 1, borderTopColor: Colors.whiteSmokeF0 },
  picture: { width: 30, height: 20, marginRight: 14, borderRadius: 3 },
  name: { flex: 1 },
  mark: { marginRight: 0 },
});
