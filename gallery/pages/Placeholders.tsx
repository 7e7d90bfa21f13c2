/*
 * Shows the skeletons that hold the place of content while it loads, each in a wide state of its
 * own. None takes data, so the page has neither state nor handlers. Those of the home page come
 * from one object of components and are walked through by name; the others are written out by
 * hand.
 */
import { View } from 'react-native';
import ArticleDetailHolder from '../../src/components/skeletons/ArticleDetailHolder';
import CardNotifyHolder from '../../src/components/skeletons/CardNotifyHolder';
import DaoPlaceHolder from '../../src/components/skeletons/DaoPlaceHolder';
import FAQPlaceHolder from '../../src/components/skeletons/FAQPlaceHolder';
import HomePagePlaceholder from '../../src/components/skeletons/HomePagePlaceholder';
import NotiPlaceholder from '../../src/components/skeletons/NotiPlaceholder';
import ProfilePlaceHolder from '../../src/components/skeletons/ProfilePlaceHolder';
import TestCategoryHolder from '../../src/components/skeletons/TestCategoryHolder';
import VoucherDetailHolder from '../../src/components/skeletons/VoucherDetailHolder';
import VoucherHolder from '../../src/components/skeletons/VoucherHolder';
import { typeView } from '../../src/foundation/constants/persons';
import { State, States } from '../States';

/**
 * A part added to HomePagePlaceholder appears here by itself, while a new skeleton of another kind
 * has to be added below.
 */
export default function PlaceholdersPage() {
  // The entry is bound to the capitalised name Placeholder because JSX takes a lower-case tag for
  // a built-in element. NotiPlaceholder is drawn twice to show how rows stack, and
  // ProfilePlaceHolder once with a typeView and once without, for its cards and its rows.
  return (
    <States>
      {Object.entries(HomePagePlaceholder).map(([name, Placeholder]) => (
        <State key={name} isWide name={`HomePagePlaceholder.${name}`}>
          <Placeholder />
        </State>
      ))}
      <State isWide name="NotiPlaceholder">
        <NotiPlaceholder />
        <NotiPlaceholder />
      </State>
      <State isWide name="FAQPlaceHolder">
        <FAQPlaceHolder />
      </State>
      <State isWide name="CardNotifyHolder">
        <CardNotifyHolder />
      </State>
      <State isWide name="ProfilePlaceHolder, cards and rows">
        <ProfilePlaceHolder typeView={typeView.reportView} />
        <ProfilePlaceHolder />
      </State>
      <State isWide name="TestCategoryHolder">
        <TestCategoryHolder />
      </State>
      <State isWide name="VoucherHolder">
        <VoucherHolder />
      </State>
      <State isWide name="DaoPlaceHolder">
        <DaoPlaceHolder />
      </State>
      <State isWide name="VoucherDetailHolder">
        <VoucherDetailHolder />
      </State>
      <State isWide name="ArticleDetailHolder">
        <View>
          <ArticleDetailHolder />
        </View>
      </State>
    </States>
  );
}
