/*
 * Shows the carousel in a loop, with ends, with a single slide and with none. The first one
 * reports its position, which the dots and the line of text below it repeat so that tests can read
 * them.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Text from '../../src/components/elements/Text';
import Touchable from '../../src/components/elements/Touchable';
import Carousel from '../../src/components/lists/Carousel';
import PageDots from '../../src/components/lists/PageDots';
import { percentOfWidth } from '../../src/foundation/theme/sizes';
import { useTheme } from '../../src/foundation/theme/useTheme';
import { State, States } from '../States';

const BANNERS = ['#2561d0', '#36bf70', '#ed3d7f', '#f6b028'];

export default function CarouselPage() {
  const { Fonts, Gutters, Layout } = useTheme();
  // Set by the looping carousel alone; the others pass no `onChange`.
  const [index, setIndex] = useState(0);
  // Shared by the carousels, since they draw the same banners: a press in a lower one shows up in
  // the text under the first.
  const [pressed, setPressed] = useState('nothing yet');
  // Places count from 0 and are shown from 1: the third banner has the test id `banner-2` and
  // reads 3.
  const banner = (color: string, place: number) => (
    <Touchable
      style={[styles.banner, Layout.center, { backgroundColor: color }]}
      onPress={() => setPressed(`${place + 1}`)}
      testID={`banner-${place}`}
    >
      <Text style={[Fonts.text30Bold, Fonts.textWhite]}>{place + 1}</Text>
    </Touchable>
  );

  return (
    <States>
      <State isWide name="Loop that turns by itself, with neighbours">
        <View testID="loop">
          <Carousel
            items={BANNERS}
            renderItem={banner}
            slideWidth={percentOfWidth(93)}
            loop
            autoplay={5000}
            onChange={setIndex}
          />
        </View>
        <PageDots count={BANNERS.length} active={index} style={Gutters.size10TMargin} />
        <Text style={[Fonts.text12, Fonts.textCenter]} testID="state">
          {`At ${index + 1}, pressed ${pressed}`}
        </Text>
      </State>
      <State isWide name="With ends">
        <Carousel items={BANNERS} renderItem={banner} slideWidth={percentOfWidth(91.5)} />
      </State>
      <State isWide name="One slide">
        <Carousel items={BANNERS.slice(0, 1)} renderItem={banner} loop autoplay={1000} />
        <PageDots count={1} active={0} style={Gutters.size10TMargin} />
      </State>
      <State isWide name="None">
        <Carousel items={[]} renderItem={banner} loop />
      </State>
    </States>
  );
}

/**
 * Narrower than the slides, which leaves a gap between neighbours: slides of 93% around banners of
 * 90% give 3% of the width, and those of 91.5% give 1.5%.
 */
const styles = StyleSheet.create({
  banner: { alignSelf: 'center', width: percentOfWidth(90), height: percentOfWidth(30), borderRadius: 8 },
});
