import { type ReactNode, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import FoldingBox from '../../components/choices/FoldingBox';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import { getEvenTrackingParamsDao } from '../../core/dao/getEvenTrackingParamsDao';
import { capitalizeFirstLetter } from '../../foundation/formats/words';
import type { Id } from '../../foundation/id';
import { Colors } from '../../foundation/theme/Colors';
import { Images } from '../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';

interface Props {
  title: string;
  startsOpen?: boolean;
  eventName: string;
  /** What a press tells, by whether the part was open before it. */
  enable: (wasOpen: boolean) => boolean;
  projectId: Id;
  children: ReactNode;
  testID?: string;
}

/** A part of a project's page that closes with a press on its title. */
export default function FoldingSection(props: Props) {
  const { title, startsOpen = true, eventName, enable, projectId, children, testID } = props;
  const { Common, Fonts } = useTheme();
  const [isOpen, setOpen] = useState(startsOpen);
  return (
    <View testID={testID}>
      <View style={[styles.band, Common.backgroundAzure]} />
      <Touchable
        style={styles.head}
        onPress={() => setOpen(!isOpen)}
        aria-expanded={isOpen}
        eventName={eventName}
        eventParams={getEvenTrackingParamsDao({ project_id: projectId, enable: enable(isOpen) })}
      >
        <Text style={[Fonts.text18Semi, styles.title]}>{capitalizeFirstLetter(title)}</Text>
        <Image source={isOpen ? Images.IC_COLLAPSE_UP : Images.IC_COLLAPSE_DOWN} tintColor={Colors.textBlack} alt="" />
      </Touchable>
      <FoldingBox isOpen={isOpen}>
        <View style={styles.content}>{children}</View>
      </FoldingBox>
    </View>
  );
}

const styles = StyleSheet.create({
  band: { height: scale(10) },
  head: { flexDirection: 'row', alignItems: 'center', height: scale(52), paddingHorizontal: percentOfWidth(5) },
  title: { flex: 1 },
  content: { paddingHorizontal: percentOfWidth(5), paddingBottom: scale(16) },
});
