/*
 * Draws the gallery: a list of component pages, or the one page that the hash of the address
 * names. The hash is the source of truth: a press on a name pushes a history entry and announces
 * it, a listener copies the name into state, and an effect loads the page's module from `pages`.
 * Fonts, mouse scrolling and the language are set up when the module loads, before the first
 * drawing. The store, layers and popup surround the content because the shown components may rely
 * on them.
 */
import { type ComponentType, useEffect, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { Provider } from 'react-redux';
import LayerHost from '../src/components/layers/LayerHost';
import Popup from '../src/components/popup/Popup';
import { store } from '../src/core/store/store';
import { changeLanguage, Language } from '../src/foundation/texts/i18n';
import { useTexts } from '../src/foundation/texts/useTexts';
import { loadFonts } from '../src/platform/fonts';
import { letMouseScroll } from '../src/platform/mouseScroll';
import { pages } from './pages';

loadFonts();
letMouseScroll();

const LANGUAGES = [Language.EN, Language.VN, Language.CN];
changeLanguage(new URLSearchParams(location.search).get('language') ?? Language.EN);

/**
 * `#Text` gives `Text`; no hash gives an empty name, which leads to the list.
 */
const nameInAddress = () => location.hash.slice(1);

/** The client takes a new entry of the history for a press on Back, unless it bears the mark of the present one. */
function openPage(name: string): void {
  history.pushState(history.state, '', `#${name}`);
  // `pushState` doesn't fire `hashchange`, so without this the address would change and the page
  // would not.
  window.dispatchEvent(new Event('hashchange'));
}

function LanguageBar() {
  const { language } = useTexts();
  return (
    <View style={styles.bar}>
      {LANGUAGES.map((code) => (
        <Pressable key={code} testID={`language-${code}`} onPress={() => changeLanguage(code)}>
          <Text style={code === language ? styles.chosen : styles.choice}>{code}</Text>
        </Pressable>
      ))}
    </View>
  );
}

function useChosenPage() {
  const [name, setName] = useState(nameInAddress);
  // The name is kept beside the component, to tell which page the loaded content belongs to.
  const [page, setPage] = useState<{ name: string; Content: ComponentType }>();

  useEffect(() => {
    // Hears both the event sent by `openPage` and the browser's own, as after Back or an edited
    // address.
    const follow = () => setName(nameInAddress());
    window.addEventListener('hashchange', follow);
    return () => window.removeEventListener('hashchange', follow);
  }, []);

  useEffect(() => {
    // A name that isn't in `pages` loads nothing and leaves the previous page in state.
    pages[name]?.().then((loaded) => setPage({ name, Content: loaded.default }));
  }, [name]);

  // Until the content for the present name is there, the result is undefined and the list shows.
  // Going from `Text` to `Popup` therefore doesn't draw `Text` under the new name.
  return page?.name === name ? page : undefined;
}

/** Shows the page that the address names (`/?language=vi#Text`); without one, the list of all. */
export default function Gallery() {
  const page = useChosenPage();

  return (
    <Provider store={store}>
      <LayerHost>
        <LanguageBar />
        {page ? (
          <View style={styles.page} testID={`page-${page.name}`}>
            <page.Content />
          </View>
        ) : (
          <ScrollView contentContainerStyle={styles.list}>
            {Object.keys(pages).map((name) => (
              <Text key={name} style={styles.link} onPress={() => openPage(name)}>
                {name}
              </Text>
            ))}
          </ScrollView>
        )}
      </LayerHost>
      <Popup />
    </Provider>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', justifyContent: 'flex-end', gap: 16, paddingHorizontal: 16, paddingVertical: 6 },
  choice: { color: '#999' },
  chosen: { color: '#1155d0' },
  page: { flex: 1 },
  list: { padding: 16, gap: 12 },
  link: { color: '#1155d0', fontSize: 16 },
});
