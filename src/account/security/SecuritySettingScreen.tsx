import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import Button from '../../components/elements/Button';
import Text from '../../components/elements/Text';
import PagedList from '../../components/lists/PagedList';
import Page from '../../components/page/Page';
import type { SheetHandle } from '../../components/sheet/SheetProps';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { useTexts } from '../../foundation/texts/useTexts';
import { useTheme } from '../../foundation/theme/useTheme';
import DeviceRow from './DeviceRow';
import SignOutSheet from './SignOutSheet';
import { useSignedInDevices } from './useSignedInDevices';

function Heading() {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  return (
    <View style={styles.heading}>
      <Text role="heading" aria-level={2} style={Fonts.text24Bold}>
        {t('security.your_devices')}
      </Text>
      <Text style={[Fonts.text16, Fonts.textDardGray]}>{t('security.you_currently_signed')}</Text>
    </View>
  );
}

/** The devices on which the account is signed in, and the way out of all of them. */
export default function SecuritySettingScreen() {
  const { t } = useTexts();
  const { list, ownIndex } = useSignedInDevices();
  const sheet = useRef<SheetHandle>(null);

  return (
    <Page
      title={t('security.security_setting')}
      hasList
      footer={
        <Button
          title={t('security.log_out_all')}
          onPress={() => sheet.current?.open()}
          eventName={AnalyticTracking.CLICK_LOGOUT_ALL_DEVICE}
          testID="button-logout-all"
        />
      }
    >
      <PagedList
        list={list}
        // A device that has signed in more than once stands there more than once
        keyOf={() => undefined}
        renderRow={(device, index) => <DeviceRow device={device} isThisOne={index === ownIndex} />}
        extraData={ownIndex}
        lines
        empty={t('cart_and_shop.nothing_on_sale')}
        header={<Heading />}
        testID="signed-in-devices"
      />
      <SignOutSheet sheet={sheet} />
    </Page>
  );
}

const styles = StyleSheet.create({ heading: { paddingVertical: 8, gap: 4 } });
