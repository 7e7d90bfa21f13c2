import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNoFloatingButtons } from '../../components/floating/freeScreens';
import PageScroll from '../../components/lists/PageScroll';
import TryAgain from '../../components/loading/TryAgain';
import Page from '../../components/page/Page';
import type { Interpretation, TextPage } from '../../core/navigation/params/home';
import type { RouteParams } from '../../core/navigation/routes';
import { useTexts } from '../../foundation/texts/useTexts';
import { Dimens } from '../../foundation/theme/Dimens';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import { WebView } from '../../platform/webView';
import InterpretationText from './InterpretationText';
import SitePage from './SitePage';
import StaticText from './StaticText';

/** The service may open the page, too, so that any of these can come or be missing. */
interface Params {
  url?: string;
  id?: string;
  interpretation?: boolean;
  isStatic?: boolean;
  title?: string;
  content?: Omit<TextPage, 'content'> & { content?: string | readonly Interpretation[] };
}

/** A page of the web, a page of our web site, the interpretation of a report, or texts. */
export default function WebPageScreen({ route }: NativeStackScreenProps<RouteParams, 'WVScreen'>) {
  const { t } = useTexts();
  const params: Params = route.params ?? {};
  const title = params.interpretation ? t('test_report.interpretation') : params.title;
  return (
    <Page title={title} hasList>
      {params.url ? <OutsidePage address={params.url} title={title} /> : <OwnPage {...params} />}
    </Page>
  );
}

function OutsidePage({ address, title }: { address: string; title?: string }) {
  const [hasFailed, setFailed] = useState(false);
  // Nobody knows what they would lie on
  useNoFloatingButtons();
  if (hasFailed) return <TryAgain onPress={() => setFailed(false)} />;
  return (
    <View style={styles.outside}>
      <WebView address={address} label={title} onFail={() => setFailed(true)} />
    </View>
  );
}

function OwnPage({ id, interpretation, isStatic, content = {} }: Params) {
  const { Common } = useTheme();
  if (id) return <SitePage id={id} />;
  const { content: body, ...others } = content;
  return (
    <PageScroll contentContainerStyle={[Common.viewContent, styles.content]}>
      {interpretation && typeof body === 'object' && <InterpretationText results={body} />}
      {!interpretation && isStatic && typeof body !== 'object' && <StaticText {...others} content={body} />}
    </PageScroll>
  );
}

const styles = StyleSheet.create({
  // Its foot would lie under the buttons of Android
  outside: { flex: 1, paddingBottom: Dimens.tabBarPaddingBottom },
  content: { paddingTop: scale(8) },
});
