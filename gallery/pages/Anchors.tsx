/*
 * Tries out `useAnchors`, with links that scroll to sections whose height changes on the way. The
 * empty block at the end gives the last section room to reach the top.
 */
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import Button from '../../src/components/elements/Button';
import Text from '../../src/components/elements/Text';
import SectionTitle from '../../src/components/titles/SectionTitle';
import { useAnchors } from '../../src/components/titles/useAnchors';
import { useTheme } from '../../src/foundation/theme/useTheme';

/**
 * Each name is at once the title, the key and the anchor by which `goTo` finds the section, so
 * they must differ.
 */
const SECTIONS = ['Tổng quan', 'Dinh dưỡng', 'Vận động', 'Giấc ngủ'];

/** Each section grows when it is first passed, as pictures do. */
export default function AnchorsPage() {
  const { Common, Fonts, Layout } = useTheme();
  const { page, section, goTo } = useAnchors();
  // Shared by the four sections. The first scroll event takes it from 300 to 500, which moves the
  // start of the fourth from 900 to 1500 below the first; later events change nothing.
  const [height, setHeight] = useState(300);
  return (
    <View style={Layout.fill}>
      {SECTIONS.map((name) => (
        <Button key={name} title={name} kind="link" onPress={() => goTo(name)} testID={`to-${name}`} />
      ))}
      <ScrollView
        ref={page}
        contentContainerStyle={Common.viewContent}
        onScroll={() => setHeight(500)}
        testID="sections"
      >
        {SECTIONS.map((name) => (
          <View key={name} ref={section(name)} style={{ height }}>
            <SectionTitle title={name} place="card" />
            <Text style={Fonts.text16}>{`Kết quả của phần ${name.toLowerCase()}.`}</Text>
          </View>
        ))}
        <View style={{ height: 600 }} />
      </ScrollView>
    </View>
  );
}
