import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { shallowEqual } from 'react-redux';
import VersionApp from '../../components/elements/VersionApp';
import PageScroll from '../../components/lists/PageScroll';
import RefreshControl from '../../components/lists/RefreshControl';
import { useIsLate } from '../../components/loading/useIsLate';
import Page from '../../components/page/Page';
import type { SheetHandle } from '../../components/sheet/SheetProps';
import { testSelector } from '../../components/testSelector';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import { useAppSelector } from '../../core/store/hooks';
import { useTexts } from '../../foundation/texts/useTexts';
import AccountHeader from './AccountHeader';
import AccountLoading from './AccountLoading';
import AccountRowItem from './AccountRowItem';
import { type AccountRow, areRowsKnown, shownRows } from './accountRows';
import DaoEntry from './DaoEntry';
import { askToSignOut, askToSwitchServer } from './leaving';
import OtherAccountSheet from './OtherAccountSheet';
import { ends, notes } from './rowDetails';
import WalletBox from './WalletBox';

/** Milliseconds. A line that has brought nothing by then is dead, and the load takes long to fail. */
const PATIENCE = 10_000;

interface Props {
  isAdvocateMode?: boolean;
  refreshing: boolean;
  onRefresh: () => void;
}

/** The account tab of both modes. */
export default function AccountTab({ isAdvocateMode, refreshing, onRefresh }: Props) {
  const { t } = useTexts();
  const rows = useAppSelector((state) => shownRows(state, isAdvocateMode), shallowEqual);
  const areKnown = useAppSelector(areRowsKnown) || isAdvocateMode;
  const isLate = useIsLate(PATIENCE, !areKnown);
  const otherAccount = useRef<SheetHandle>(null);

  const actions: Partial<Record<AccountRow['name'], () => void>> = {
    'other-account': () => otherAccount.current?.open(),
    server: askToSwitchServer,
    logout: askToSignOut,
  };

  const drawRow = ({ name, title, route, eventName, hasArrow = true }: AccountRow) => {
    if (name === 'wallets') return <WalletBox key={name} />;
    if (name === 'dao') return <DaoEntry key={name} />;
    const [Note, End] = [notes[name], ends[name]];
    return (
      <AccountRowItem
        key={name}
        name={name}
        title={t(title)}
        note={Note && <Note />}
        end={End && <End />}
        hasArrow={hasArrow}
        isLast={name === 'logout'}
        onPress={route ? () => NavigationHelper.navigate(typeof route === 'function' ? route() : route) : actions[name]}
        eventName={eventName}
      />
    );
  };

  return (
    <Page hasList head={<AccountHeader />}>
      <PageScroll
        showsVerticalScrollIndicator={false}
        refreshControl={<RefreshControl refreshing={refreshing} onRefresh={onRefresh} title="" />}
        {...testSelector('scroll-view')}
      >
        {areKnown || isLate ? rows.map(drawRow) : <AccountLoading />}
        <VersionApp style={styles.version} />
      </PageScroll>
      <OtherAccountSheet sheet={otherAccount} />
    </Page>
  );
}

const styles = StyleSheet.create({ version: { paddingRight: 20 } });
