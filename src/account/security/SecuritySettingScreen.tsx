import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import { useNoFloatingButtons } from '../../components/floating/freeScreens';
import List from '../../components/lists/List';
import ListEnd from '../../components/lists/ListEnd';
import TryAgain from '../../components/loading/TryAgain';
import NavBar from '../../components/navBar/NavBar';
import type { SheetHandle } from '../../components/sheet/SheetProps';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { Dimens } from '../../foundation/theme/Dimens';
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
  useNoFloatingButtons();
  const { t } = useTexts();
  const { Common, Fonts } = useTheme();
  const { devices, ownIndex, isLoading, hasFailed, isRefreshing, reload, refresh, ...list } = useSignedInDevices();
  const sheet = useRef<SheetHandle>(null);

  return (
    <View style={styles.page}>
      <NavBar title={t('security.security_setting')} />
      <List
        data={devices}
        extraData={ownIndex}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item, index }) => (
          <DeviceRow device={item} isThisOne={index === ownIndex} isFirst={index === 0} />
        )}
        ListHeaderComponent={Heading}
        ListEmptyComponent={hasFailed ? <TryAgain onPress={reload} /> : null}
        ListFooterComponent={
          <View style={styles.end}>
            <ListEnd {...list} isLoadingMore={isLoading || list.isLoadingMore} />
          </View>
        }
        refreshing={isRefreshing}
        onRefresh={refresh}
        onEndReached={list.loadMore}
        onEndReachedThreshold={0.6}
        testID="signed-in-devices"
      />
      <View style={styles.bottom}>
        <Touchable
          style={Common.button.buttonBottom}
          onPress={() => sheet.current?.open()}
          eventName={AnalyticTracking.CLICK_LOGOUT_ALL_DEVICE}
          testID="button-logout-all"
        >
          <Text style={[Fonts.text16Semi, Fonts.textWhite]}>{t('security.log_out_all')}</Text>
        </Touchable>
      </View>
      <SignOutSheet sheet={sheet} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  heading: { paddingHorizontal: 20, paddingTop: 8, paddingBottom: 8, gap: 4 },
  // The last row clears the button
  end: { paddingBottom: 140 },
  bottom: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingTop: 12,
    paddingHorizontal: 20,
    paddingBottom: Dimens.tabBarPaddingBottom + 16,
    backgroundColor: Colors.white,
  },
});
