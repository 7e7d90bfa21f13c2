import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useRef, useState } from 'react';
import { useNoFloatingButtons } from '../../components/floating/freeScreens';
import Page from '../../components/page/Page';
import SwipeTabs, { type SwipeTabsHandle } from '../../components/tabs/SwipeTabs';
import { getListCountries, getListProvinces, getListWards } from '../../core/account/endpoints';
import type { Country, GeoDivision } from '../../core/account/records';
import { isHome } from '../../core/account/useCountries';
import { useDivisions } from '../../core/account/useDivisions';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import type { RouteParams } from '../../core/navigation/routes';
import { bodyOf } from '../../core/request/reply';
import { useTexts } from '../../foundation/texts/useTexts';
import DivisionPage from './DivisionPage';

const WARDS = 1;

/** A province, then one of its wards. */
export default function AddressSelectionScreen({
  route,
}: NativeStackScreenProps<RouteParams, 'AddressSelectionScreen'>) {
  const { t } = useTexts();
  useNoFloatingButtons();
  const tabs = useRef<SwipeTabsHandle>(null);
  const home = useRef<Country>(undefined);
  const [province, setProvince] = useState<GeoDivision>();

  const loadProvinces = async () => {
    home.current = bodyOf(await getListCountries())?.find(isHome);
    return home.current?.id === undefined ? undefined : getListProvinces(home.current.id);
  };
  const [provinces, wards] = useDivisions(loadProvinces, getListWards, [province?.id]);

  const finish = (delivery_ward: GeoDivision) => {
    route.params.answer({ delivery_country: home.current, delivery_province: province, delivery_ward });
    NavigationHelper.goBack();
  };

  return (
    <Page title={t('cart_and_shop.province_district_ward')} isHidden hasList>
      <SwipeTabs
        ref={tabs}
        pages={[
          {
            label: t('province_city'),
            content: (
              <DivisionPage
                divisions={provinces}
                onPress={(chosen) => {
                  setProvince(chosen);
                  tabs.current?.goToPage(WARDS);
                }}
                hint={t('please_select_province')}
              />
            ),
          },
          {
            label: t('ward'),
            // With another province the search starts anew
            content: (
              <DivisionPage
                key={province?.id}
                divisions={wards}
                onPress={finish}
                hint={t(province ? 'please_select_ward' : 'please_select_province')}
              />
            ),
          },
        ]}
      />
    </Page>
  );
}
