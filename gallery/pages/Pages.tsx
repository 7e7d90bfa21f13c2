/*
 * Shows the page frames, the form page, and the states of a loaded record and of a paged list,
 * without any request being made. Records and lists are plain objects in the shape the components
 * read, each case being a base object with a flag or two changed. The form is the one live part:
 * it validates its field and acts as if it were sending.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Button from '../../src/components/elements/Button';
import Text from '../../src/components/elements/Text';
import TextField from '../../src/components/inputs/TextField';
import { useForm } from '../../src/components/inputs/useForm';
import PagedList from '../../src/components/lists/PagedList';
import Loaded from '../../src/components/loading/Loaded';
import Band from '../../src/components/page/Band';
import FormPage from '../../src/components/page/FormPage';
import Page from '../../src/components/page/Page';
import { TextBlock } from '../../src/components/skeletons/blocks';
import { useTheme } from '../../src/foundation/theme/useTheme';
import { State, States } from '../States';

/**
 * Stands in for handlers, and also for the render function of a record that has no content to
 * draw.
 */
const idle = () => undefined;

/**
 * The base for the three record states: no content and no failure, which the first of them shows
 * as loading.
 */
const record = { content: undefined, hasFailed: false, hasReloadFailed: false, reload: idle };
/**
 * An empty list at rest. It is used unchanged for the empty case, so a flag set here would alter
 * that case and the ones spread from it.
 */
const list = {
  rows: [] as string[],
  isLoading: false,
  isRefreshing: false,
  hasFailed: false,
  hasReloadFailed: false,
  isLoadingMore: false,
  hasMoreFailed: false,
  // Async because a promise is expected here, unlike the reload and refresh beside it.
  loadMore: async () => undefined,
  reload: idle,
  refresh: idle,
};
/**
 * The page uses the texts themselves as keys, so no two may be equal.
 */
const rows = ['Hà Nội', 'Đà Nẵng', 'Thành phố Hồ Chí Minh'];

/**
 * Failure with no rows and failure with rows are separate cases: the first has nothing to show,
 * while in the other two the rows stay and only the reload or the further page has failed.
 */
const lists = {
  'List, loading': { ...list, isLoading: true },
  'List, failed': { ...list, hasFailed: true },
  'List, empty': list,
  'List, may be old': { ...list, rows, hasReloadFailed: true },
  'List, a further page failed': { ...list, rows, hasMoreFailed: true },
};

function Fields() {
  // The validator returns an object of errors by field, and an empty one means valid. An empty
  // name yields have_error, a key rather than a finished sentence.
  const form = useForm({ name: '' }, ({ name }) => (name ? {} : { name: 'have_error' }));
  const [isBusy, setBusy] = useState(false);
  // Goes through form.submit, so that the validator has its say before the callback runs.
  const send = () =>
    form.submit(() => {
      // Busy for 1.5 seconds, long enough to see the page in that state, and then ready for
      // another try.
      setBusy(true);
      setTimeout(() => setBusy(false), 1500);
    });
  return (
    <FormPage title="New person" busy={isBusy} button={{ title: 'Send', onPress: send }}>
      <TextField label="Name" form={form} field="name" />
    </FormPage>
  );
}

export default function PagesPage() {
  const { Fonts } = useTheme();
  return (
    <States>
      <State name="Page with its next step" isWide>
        <View style={styles.window}>
          <Page title="Collection points" footer={<Button title="Next" onPress={idle} />}>
            <Text style={Fonts.text16}>The content keeps its distance from the edges.</Text>
            <Band />
            <Text style={Fonts.text16}>A band parts the subjects.</Text>
          </Page>
        </View>
      </State>
      <State name="Page of fields" isWide>
        <View style={styles.window}>
          <Fields />
        </View>
      </State>
      <State name="Record, loading">
        <Loaded page={record} loading={<TextBlock width="80%" line={24} lines={2} />}>
          {idle}
        </Loaded>
      </State>
      <State name="Record, failed">
        <Loaded page={{ ...record, hasFailed: true }} isPart>
          {idle}
        </Loaded>
      </State>
      <State name="Record, may be old">
        <Loaded page={{ ...record, content: '500.000đ', hasReloadFailed: true }}>
          {(content) => <Text style={Fonts.text24Semi}>{content}</Text>}
        </Loaded>
      </State>
      {Object.entries(lists).map(([name, each]) => (
        <State key={name} name={name} isWide>
          <View style={styles.list}>
            <PagedList
              list={each}
              keyOf={(row) => row}
              renderRow={(row) => <Text style={[Fonts.text16, styles.row]}>{row}</Text>}
              lines
              empty="There are no collection points here."
            />
          </View>
        </State>
      ))}
    </States>
  );
}

/**
 * Page and PagedList normally have a window to fill; fixed heights give them a bounded one inside
 * the scrolling gallery.
 */
const styles = StyleSheet.create({
  window: { height: 420 },
  list: { height: 300 },
  row: { paddingVertical: 14 },
});
