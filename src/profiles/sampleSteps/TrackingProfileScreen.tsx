/*
 * Shows the steps of one sample in one of two layouts. The route's parameter is read into an id
 * and, if it tells, the model; the id loads the steps, and these settle the model where the
 * parameter left it open. The newer layout is a list whose cards scroll themselves to the middle
 * through a shared ref, the older one a plain scrolling column. Placeholders stand in while the
 * steps load.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useRef } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useButtonsAside } from '../../components/floating/freeScreens';
import PageScroll from '../../components/lists/PageScroll';
import EmptyState from '../../components/loading/EmptyState';
import Loaded from '../../components/loading/Loaded';
import Page from '../../components/page/Page';
import type { RouteParams } from '../../core/navigation/routes';
import { useLeaveRefused } from '../../core/navigation/useLeaveRefused';
import { useSampleSteps } from '../../core/profiles/loads';
import type { GeneTestState } from '../../core/profiles/records';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { reducedMotion } from '../../platform/assistance';
import { olderRow } from './olderSteps';
import { readSample } from './readSample';
import TrackingItemComponent from './TrackingItemComponent';
import TrackingItemHolder from './TrackingItemHolder';
import TrackingTimeItem from './TrackingTimeItem';

/** Where a sample is, from the kit to the report. */
export default function TrackingProfileScreen({ route }: NativeStackScreenProps<RouteParams, 'TrackingProfileScreen'>) {
  const { t } = useTexts();
  // A model that was told wins, even when it is false. Otherwise the steps decide, and until they
  // are there the newer model is assumed: no content means no step with a state.
  const { id, isNewModel: told, name, gender } = readSample(route.params?.geneTest ?? {});
  const timeline = useSampleSteps(id);
  useLeaveRefused(timeline.error);
  // Only steps of the older model have a state
  const isNewModel = told ?? !timeline.content?.some(({ state }) => state);

  return (
    <Page
      title={(isNewModel && name) || t('sample_status_tracking')}
      ground={isNewModel ? Colors.whiteSmoke : undefined}
      hasList
    >
      <Loaded page={timeline} loading={<Coming />}>
        {(steps) => {
          // An empty list is a proper answer of the service, unlike a failed load, and must be
          // caught before either layout is drawn.
          if (!steps.length) return <EmptyState text={t('cart_and_shop.nothing_on_sale')} />;
          return isNewModel ? <NewSteps steps={steps} gender={gender} /> : <OlderSteps steps={steps} />;
        }}
      </Loaded>
    </Page>
  );
}

/**
 * Milliseconds before a failed scroll is tried once more.
 */
const RETRY = 500;

function NewSteps({ steps, gender }: { steps: readonly GeneTestState[]; gender: number }) {
  // Handed to each row, so that a card can scroll the list it stands in.
  const list = useRef<FlatList<GeneTestState>>(null);
  const measuring = useButtonsAside({});
  return (
    <FlatList
      ref={list}
      {...measuring}
      data={steps}
      renderItem={({ item, index }) => (
        <TrackingItemComponent
          item={item}
          index={index}
          dataTracking={steps}
          lastItem={steps.length}
          geneTestFirst={{ gender }}
          refFlatList={list}
        />
      )}
      keyExtractor={(_, index) => String(index)}
      // Few rows, which keep what is open
      initialNumToRender={steps.length}
      onScrollToIndexFailed={({ index }) => {
        // The list can't scroll to a row that it hasn't measured yet, which is why the attempt is
        // repeated later. Reduced motion is asked for when the timer fires, and the optional call
        // covers a list that has gone by then.
        setTimeout(
          () => list.current?.scrollToIndex({ index, viewPosition: 0.5, animated: !reducedMotion.isOn() }),
          RETRY,
        );
      }}
      contentContainerStyle={styles.steps}
      ListFooterComponent={<View style={styles.foot} />}
      testID="sample-steps"
    />
  );
}

/**
 * Ten rows, as the real number is unknown while loading. The numbers serve as key and index, and
 * no total is passed, so the line doesn't end at the tenth.
 */
const PLACEHOLDERS = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9];
/**
 * The older rows demand a press handler, but pressing them has no effect here.
 */
const stay = () => undefined;

const Coming = () => (
  <View style={styles.older}>
    {PLACEHOLDERS.map((place) => (
      <TrackingItemHolder key={place} index={place} />
    ))}
  </View>
);

/**
 * Each step is turned into a row first. Its place serves as key, which is enough as the rows hold
 * no state of their own.
 */
const OlderSteps = ({ steps }: { steps: readonly GeneTestState[] }) => (
  <PageScroll contentContainerStyle={styles.older} testID="older-steps">
    {steps.map((step, index) => (
      <TrackingTimeItem key={index} item={olderRow(step)} index={index} total={steps.length} onClickItem={stay} />
    ))}
  </PageScroll>
);

const styles = StyleSheet.create({
  steps: { paddingTop: scale(20) },
  foot: { height: 100 },
  older: { paddingTop: scale(20), paddingHorizontal: percentOfWidth(5) },
});
