import { type ReactNode, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import Touchable from '../../components/elements/Touchable';
import PageScroll from '../../components/lists/PageScroll';
import RefreshControl from '../../components/lists/RefreshControl';
import NavBar from '../../components/navBar/NavBar';
import Page from '../../components/page/Page';
import Picture from '../../components/pictures/Picture';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { Dimens } from '../../foundation/theme/Dimens';
import { Images } from '../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';

interface Props {
  /** For screen readers and the window. */
  title: string;
  picture: Parameters<typeof Picture>[0]['source'];
  height: number;
  isRefreshing: boolean;
  onRefresh: () => void;
  children: ReactNode;
}

/** A page under a picture, with the way back on it: a white bar comes with scrolling. */
export default function PicturePage({ title, picture, height, isRefreshing, onRefresh, children }: Props) {
  const { t } = useTexts();
  const [isScrolled, setScrolled] = useState(false);
  return (
    <Page
      title={title}
      isHidden
      hasList
      isUnderHead
      head={
        <View style={styles.top} pointerEvents="box-none">
          {isScrolled ? (
            <NavBar barTintColor={Colors.white} />
          ) : (
            <Touchable
              style={styles.back}
              onPress={() => NavigationHelper.goBack()}
              accessibilityLabel={t('back')}
              testID="button-back"
            >
              <Image source={Images.IC_BACK_CIRCLE} style={styles.disc} />
            </Touchable>
          )}
        </View>
      }
    >
      <PageScroll
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setScrolled(nativeEvent.contentOffset.y > percentOfWidth(9))}
        refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={onRefresh} />}
        contentContainerStyle={styles.content}
      >
        <Picture source={picture} contentFit="cover" style={[styles.picture, { height }]} />
        {children}
      </PageScroll>
    </Page>
  );
}

const DISC = percentOfWidth(13.3);

const styles = StyleSheet.create({
  content: { paddingBottom: scale(80) },
  picture: { width: Dimens.screenWidth, backgroundColor: Colors.whiteSmoke },
  top: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 10 },
  back: { alignSelf: 'flex-start', marginTop: Dimens.navBarPaddingTop + scale(8), marginLeft: percentOfWidth(5) },
  disc: { width: DISC, height: DISC, opacity: 0.6 },
});
