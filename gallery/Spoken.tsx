/*
 * Writes out, as small grey text, roughly what a screen reader would say for the elements within a
 * view. On mount and after each change to the DOM below that view, it collects the elements with a
 * role, works out a name for each and joins the results. It works on DOM elements, so it needs the
 * web.
 */
import { type RefObject, useEffect, useState } from 'react';
import { StyleSheet, Text, type View } from 'react-native';

/**
 * Keyed by tag name, which HTML gives in capitals. Headings are left out, as they are what remains
 * once these and explicit roles are ruled out.
 */
const ROLES: Record<string, string> = { A: 'link', BUTTON: 'button', INPUT: 'field', TEXTAREA: 'field', IMG: 'image' };
const SPOKEN = '[role], a[href], button, input, textarea, img, h1, h2, h3, h4, h5, h6';
/** Their words are read by themselves. */
const SILENT = new Set(['presentation', 'none', 'group', 'list', 'listitem']);

/**
 * Joins the texts of several ids in their order. Unknown ids add nothing, and the result is
 * trimmed to an empty string so that `nameOf` goes on to the next source.
 */
const wordsOf = (ids: string | null): string =>
  (ids ?? '')
    .split(' ')
    .map((id) => document.getElementById(id)?.textContent ?? '')
    .join(' ')
    .trim();

/**
 * The first source that isn't empty wins, so a button with an `aria-label` is called by that and
 * not by its text.
 */
const nameOf = (element: Element): string =>
  wordsOf(element.getAttribute('aria-labelledby')) ||
  element.getAttribute('aria-label') ||
  element.getAttribute('alt') ||
  element.getAttribute('placeholder') ||
  (element.textContent ?? '').trim();

/** What a screen reader calls the elements within, in their order: "button Close". */
function spokenIn(within: Element): string[] {
  return [...within.querySelectorAll(SPOKEN)].flatMap((element) => {
    const role = element.getAttribute('role') ?? ROLES[element.tagName] ?? 'heading';
    // `closest` starts at the element itself, so this drops hidden elements as well as what lies
    // within them.
    if (SILENT.has(role) || element.closest('[aria-hidden="true"], [inert]')) return [];
    const name = nameOf(element);
    // A picture without a name says nothing, anything else is a fault
    return role === 'image' || role === 'img' ? (name ? [`image ${name}`] : []) : [`${role} ${name || '(no name)'}`];
  });
}

/** Follows what is drawn within the given view. */
export default function Spoken({ within }: { within: RefObject<View | null> }) {
  const [spoken, setSpoken] = useState('');

  useEffect(() => {
    // On the web the ref of a view holds its DOM element, which the type doesn't say.
    const element = within.current as unknown as Element | null;
    if (!element) return;
    const read = () => setSpoken(spokenIn(element).join(' · '));
    const observer = new MutationObserver(read);
    // The spoken text must be drawn outside the observed view, as `State` does. Inside, each
    // update would set off the next.
    observer.observe(element, { subtree: true, childList: true, attributes: true, characterData: true });
    // The observer reports later changes but not what is already there.
    read();
    return () => observer.disconnect();
  }, [within]);

  return Boolean(spoken) && <Text style={styles.spoken}>{spoken}</Text>;
}

const styles = StyleSheet.create({ spoken: { marginTop: 4, color: '#8a8a8a', fontSize: 10 } });
