/*
 * Builds a page for trying out deep links, push messages and events that normally take time, for
 * one sample account. The account is settled first, since the links, messages, transfers and
 * samples all derive from it. Buttons carry their request as JSON in `value`, and the script in
 * the page posts that text unchanged to `/__push` or `/__arrive`. What the handlers of those
 * addresses receive is therefore decided here, where the rows are built.
 */
import { html } from 'hono/html';
import type { GeneTest } from '../src/core/profiles/records';
import { queryText } from '../src/core/request/send';
import { DeepLinkAction, notiActionType } from '../src/foundation/constants/actions';
import { type Call, notFound, tell, worldOf } from './http';
import { inWords } from './money';
import { eachNotification } from './samples/notifications';
import { type Arrival, awaitedTransfers } from './state/arrivals';
import { eachLink } from './state/links';
import { canFail, isReported, isThrough, type Person, sampleRecord } from './state/people';

/**
 * Finds the name for a code, the reverse of the usual lookup. Both sides are compared as text, so
 * 5 and "5" match; if two names share a code, the first wins. An unknown code gives an empty
 * string, which lets a caller supply another name with `||`.
 */
const nameOf = (codes: Record<string, number | string>, code: unknown): string =>
  Object.keys(codes).find((name) => String(codes[name]) === String(code)) ?? '';

const style = html`<style>
  body { font: 15px/1.5 system-ui, sans-serif; max-width: 60rem; margin: 2rem auto; padding: 0 1rem; color: #242424 }
  table { border-collapse: collapse; width: 100%; margin-bottom: 2rem }
  td { border-top: 1px solid #ddd; padding: 0.4rem 0.6rem 0.4rem 0; vertical-align: top }
  code { overflow-wrap: anywhere; color: #555 }
</style>`;

/**
 * Choosing another account submits the form, which loads the page anew for it. A push writes its
 * outcome into the output element right after the button, so the two must stay neighbours. An
 * arrival waits for the reply before reloading; otherwise the page could show the state from
 * before it.
 */
const script = html`<script>
  document.querySelector('select').onchange = (event) => event.target.form.submit();
  const send = (path, button) => fetch(path, { method: 'POST', body: button.value });
  document.querySelectorAll('.push').forEach((button) => {
    button.onclick = async () => {
      const { reached } = await (await send('/__push', button)).json();
      button.nextElementSibling.textContent = reached ? 'sent' : 'no client of this account is open';
    };
  });
  document.querySelectorAll('.arrive').forEach((button) => {
    button.onclick = async () => {
      await send('/__arrive', button);
      location.reload();
    };
  });
</script>`;

/** Every link into the client and every push message, to try them by hand. */
export function linksPage(c: Call) {
  const world = worldOf(c);
  const wanted = c.req.query('account');
  // An account named in the query must exist, or the answer is a 404. With none named, the one
  // that signed in last is taken, and "many" before anybody has.
  const account = wanted ? world.find(wanted) : (world.sessions.at(-1)?.account ?? world.find('many'));
  if (!account) throw notFound();
  const { name } = account.sample;
  // The newest session of this account counts. Without one the token is undefined, and `eachLink`
  // is called with that.
  const accessToken = world.sessions.findLast((session) => session.account === account)?.accessToken;

  const links = eachLink(account, accessToken).map((record) => {
    const query = queryText({ ...record });
    return html`<tr>
      <td>${record.action_type}</td>
      <td><a href="/?${query}" target="client">${nameOf(DeepLinkAction, record.action_type)}</a></td>
      <td><code>tessaron://open?${query}</code></td>
    </tr>`;
  });

  const messages = eachNotification(account).map(({ title, content, detail }) => {
    const message = { account: name, notification: { title: title.en, body: content.en }, data: detail };
    // The action has a column of its own, so it is taken out of the data shown. The message built
    // above still carries the whole `detail`.
    const { action_type, ...data } = detail;
    return html`<tr>
      <td>${action_type}</td>
      <td>
        <button class="push" value="${JSON.stringify(message)}">${nameOf(notiActionType, action_type) || 'PRE_SURVEY_CONSULTATION'}</button>
        <output></output>
      </td>
      <td><code>${JSON.stringify(data)}</code></td>
    </tr>`;
  });

  // The `html` helper escapes the quotes of the JSON, so it fits into the attribute and the
  // browser reads it back whole. The account's name is added here, which is why callers leave it
  // out.
  const arrive = (label: string, arrival: Omit<Arrival, 'account'>) =>
    html`<button class="arrive" value="${JSON.stringify({ account: name, ...arrival })}">${label}</button>`;
  const transfers = awaitedTransfers(world, account).map(
    ({ id, message, amount }) => html`<tr>
      <td>Payment “${message}”, ${inWords(Number(amount))}</td>
      <td>${arrive('The money arrives', { payment: Number(id) })}</td>
    </tr>`,
  );
  const stateOf = (person: Person) => {
    // `tell` settles the wording first, so that `name` is plain text when it is put into the row.
    // The external state goes before the proceeding one.
    const { current_external_state, current_proceeding_state } = tell<GeneTest>(c, sampleRecord(person));
    if (isThrough(person)) return 'further reports are being made';
    return (current_external_state ?? current_proceeding_state)?.name;
  };
  // People whose tests all have reports are left out, and so are those without tests, as nothing
  // remains to arrive for them.
  const samples = account.people
    .filter((person) => person.tests.some((test) => !isReported(test)))
    .map(
      (person) => html`<tr>
        <td>Sample of ${person.name}: ${stateOf(person)}</td>
        <td>
          ${arrive('It goes on', { sample: person.id })}
          ${canFail(person) ? arrive('It fails', { sample: person.id, hasFailed: true }) : ''}
        </td>
      </tr>`,
    );

  // The options have no value of their own, so the form sends their text, the sample's name, as
  // `account`, and `world.find` looks it up.
  const accounts = world.accounts.map(
    ({ sample }) => html`<option ${sample.name === name ? 'selected' : ''}>${sample.name}</option>`,
  );

  return c.html(html`<!doctype html>
    <html lang="en">
      <title>Links and messages</title>
      ${style}
      <h1>Links and messages</h1>
      <form>For <select name="account">${accounts}</select>, who signs in as <b>${account.email || name}</b></form>
      <h2>What takes time</h2>
      <p>A press lets it happen now. Pull a page of the client down to see it there.</p>
      <table>${transfers}${samples}</table>
      <h2>Links</h2>
      <p>The first opens the client in this browser, the second on a phone.</p>
      <table>${links}</table>
      <h2>Push messages</h2>
      <p>They reach the clients in which the account is signed in.</p>
      <table>${messages}</table>
      ${script}
    </html>`);
}
