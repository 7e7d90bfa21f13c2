import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useRef } from 'react';
import { FlatList, ScrollView, StyleSheet, View } from 'react-native';
import LoadingComponent from '../../components/loading/LoadingComponent';
import TryAgain from '../../components/loading/TryAgain';
import Wrapper from '../../components/loading/Wrapper';
import NavBar from '../../components/navBar/NavBar';
import type { RouteParams } from '../../core/navigation/routes';
import type { GeneTestState } from '../../core/profiles/records';
import { showAlert } from '../../foundation/popup';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { reducedMotion } from '../../platform/assistance';
import { olderRow } from './olderSteps';
import { readSample } from './readSample';
import TrackingItemComponent from './TrackingItemComponent';
import TrackingItemHoder from './TrackingItemHoder';
import TrackingTimeItem from './TrackingTimeItem';
import { useSampleTimeline } from './useSampleTimeline';

/** Where a sample is, from the kit to the report. */
export default function TrackingProfileScreen(props: NativeStackScreenProps<RouteParams, 'TrackingProfileScreen'>) {
  const { navigation, route } = props;
  const { t } = useTexts();
  const { id, isNewModel: told, name, gender } = readSample(route.params?.geneTest ?? {});
  const timeline = useSampleTimeline(id, () => {
    if (!navigation.isFocused()) return;
    showAlert('', t('have_error'), () => navigation.isFocused() && navigation.goBack());
  });
  const steps = timeline.content ?? [];
  // Only steps of the older model have a state
  const isNewModel = told ?? (steps.length > 0 && !steps.some(({ state }) => state));

  return (
    <Wrapper paddingHeader>
      <NavBar title={(isNewModel && name) || t('sample_status_tracking')} />
      <View style={[styles.page, isNewModel && styles.ground]}>
        {timeline.hasFailed ? (
          <TryAgain onPress={timeline.reload} />
        ) : isNewModel ? (
          <NewSteps steps={steps} gender={gender} />
        ) : (
          <OlderSteps steps={steps} isLoading={timeline.isLoading && !timeline.isOffline} />
        )}
      </View>
      {isNewModel && timeline.isLoading && !timeline.isOffline && <LoadingComponent />}
    </Wrapper>
  );
}

const RETRY = 500;

function NewSteps({ steps, gender }: { steps: readonly GeneTestState[]; gender: number }) {
  const list = useRef<FlatList<GeneTestState>>(null);
  return (
    <FlatList
      ref={list}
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

const PLACEHOLDERS = 10;
const stay = () => undefined;

const OlderSteps = ({ steps, isLoading }: { steps: readonly GeneTestState[]; isLoading: boolean }) => (
  <ScrollView contentContainerStyle={styles.older} testID="older-steps">
    {isLoading
      ? Array.from({ length: PLACEHOLDERS }, (_, index) => <TrackingItemHoder key={index} index={index} />)
      : steps.map((step, index) => (
          <TrackingTimeItem key={index} item={olderRow(step)} index={index} total={steps.length} onClickItem={stay} />
        ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  ground: { backgroundColor: Colors.whiteSmoke },
  steps: { paddingTop: scale(20) },
  foot: { height: 100 },
  older: { paddingTop: scale(20), paddingHorizontal: percentOfWidth(5) },
});
