import { View } from 'react-native';
import ArticleDetailHolder from '../../src/components/skeletons/ArticleDetailHolder';
import CardNotifyHolder from '../../src/components/skeletons/CardNotifyHolder';
import DaoPlaceHolder from '../../src/components/skeletons/DaoPlaceHolder';
import FAQPlaceHolder from '../../src/components/skeletons/FAQPlaceHolder';
import HomePagePlaceholder from '../../src/components/skeletons/HomePagePlaceholder';
import NotiPlaceholder from '../../src/components/skeletons/NotiPlaceholder';
import ProfilePlaceHoder from '../../src/components/skeletons/ProfilePlaceHoder';
import TestCategoryHolder from '../../src/components/skeletons/TestCategoryHolder';
import VoucherDetailHolder from '../../src/components/skeletons/VoucherDetailHolder';
import VoucherHolder from '../../src/components/skeletons/VoucherHolder';
import { typeView } from '../../src/foundation/constants/persons';
import { State, States } from '../States';

export default function PlaceholdersPage() {
  return (
    <States isWide>
      {Object.entries(HomePagePlaceholder).map(([name, Placeholder]) => (
        <State key={name} name={`HomePagePlaceholder.${name}`}>
          <Placeholder />
        </State>
      ))}
      <State name="NotiPlaceholder">
        <NotiPlaceholder />
        <NotiPlaceholder />
      </State>
      <State name="FAQPlaceHolder">
        <FAQPlaceHolder />
      </State>
      <State name="CardNotifyHolder">
        <CardNotifyHolder />
      </State>
      <State name="ProfilePlaceHoder, cards and rows">
        <ProfilePlaceHoder typeView={typeView.reportView} />
        <ProfilePlaceHoder />
      </State>
      <State name="TestCategoryHolder">
        <TestCategoryHolder />
      </State>
      <State name="VoucherHolder">
        <VoucherHolder />
      </State>
      <State name="DaoPlaceHolder">
        <DaoPlaceHolder />
      </State>
      <State name="VoucherDetailHolder">
        <VoucherDetailHolder />
      </State>
      <State name="ArticleDetailHolder">
        <View>
          <ArticleDetailHolder />
        </View>
      </State>
    </States>
  );
}
