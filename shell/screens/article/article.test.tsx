/*
 * Tests the article from the inside out: first cutting markup into runs, then reading blocks from
 * JSON, then the whole screen against a simulated answer of the content service. The first two
 * call plain functions; the screen tests also cover how fetching, reading and drawing join up.
 */
import { fireEvent, waitFor } from '@testing-library/react-native';

import { storeToken } from '@/core/store';
import { renderScreen } from '@/test/renderScreen';

import { GenericInfoView } from './GenericInfoView';
import { readArticle } from './readArticle';
import { readMarkup } from './readMarkup';

describe('the markup of a text', () => {
  // Expected runs are written as "tag:text", plain ones as bare text. Capital tags, unknown tags,
  // an opening tag without a partner and a pair split by a line break all stay in the text. In the
  // row with a doubled closing tag, the first one ends the run and the second is left over as
  // plain text.
  test.each([
    ['a <i>b</i> c <b>d</b>', ['a ', 'i:b', ' c ', 'b:d']],
    ['a<br/>b<BR >c', ['a\nb\nc']],
    ['<B>a</B> <p>b</p>', ['<B>a</B> <p>b</p>']],
    ['<b>a <u>b</u>', ['<b>a ', 'u:b']],
    ['<b>a\nb</b>', ['<b>a\nb</b>']],
    ['<b>a</b></b><b>b</b>', ['b:a', '</b>', 'b:b']],
    ['', []],
  ])('of %j', (source, runs) => {
    expect(readMarkup(source).map(({ tag, text }) => (tag ? `${tag}:${text}` : text))).toEqual(runs);
  });

  // Each piece is repeated to about a million characters. Unclosed tags, pairs, half tags and line
  // breaks would each expose a search that starts over at every mark.
  test.each(['<b>', '<b>a</b>', '<br ', '</i>\n<i>', 'tekst '])(
    'takes no minutes to read in 1 MB of %j',
    (piece) => {
      const start = performance.now();
      readMarkup(piece.repeat(1_000_000 / piece.length));
      expect(performance.now() - start).toBeLessThan(60_000);
    },
    120_000,
  );
});

test('an article keeps what can be drawn and leaves the rest out', () => {
  const fitting = { color: '#123456', width: '50%', margin: 4, textTransform: 'uppercase', fontWeight: 700 };
  // Each added value breaks a rule for its name: "big" is neither a number nor a percentage,
  // `textAlign` and `fontFamily` need strings, and an object never fits.
  const style = { ...fitting, height: 'big', textAlign: 3, fontFamily: 5, padding: {} };
  // The unknown type, null and the bare string are dropped. The last block stays, with its numeric
  // text made empty and its elements made an empty list.
  const blocks = [{ type: 'video', text: 'x' }, null, 'x', { type: 'text', text: 5, style, elements: 'x' }];
  expect(readArticle(JSON.stringify(blocks))).toEqual([
    { type: 'text', text: '', style: fitting, elements: [] },
  ]);
  // JSON null counts as an article without blocks, not as a failure.
  expect(readArticle('null')).toEqual([]);
});

describe('the article screen', () => {
  const token = storeToken({ access_token: 'TOKEN', refresh_token: 'REFRESH', expires_in: 300 });
  const params = { contentId: 'pomoc', title: 'Pomoc' };
  const show = (answer: unknown) =>
    renderScreen(<GenericInfoView route={{ params }} />, {
      actions: [token],
      answers: { 'GET /api/v2/content/pomoc': answer },
    });

  test('shows the blocks in their order', async () => {
    const content = JSON.stringify([
      { type: 'header', text: 'Gdzie szukać?' },
      { type: 'paragraph', text: 'Na <b>fakturze</b>', elements: [{ type: 'text', text: ' u góry.' }] },
      { type: 'ordered-list', elements: [{ text: 'Otwórz' }, { text: 'Sprawdź' }] },
    ]);
    const view = show({ content });
    await view.findByRole('header', { name: 'Gdzie szukać?' });
    view.getByText('Na fakturze u góry.');
    view.getByLabelText('2. Sprawdź');
  });

  // The first three answers arrive but make `readArticle` return undefined: broken JSON, no
  // string, and more than 100,000 characters. The last one fails as a request.
  test.each([
    ['is no JSON', { content: '[{' }],
    ['has no text', {}],
    ['is far too long', { content: JSON.stringify([{ type: 'text', text: 'a'.repeat(1_000_000) }]) }],
    ['cannot be fetched', undefined],
  ])('offers another try when the article %s', async (_what, answer) => {
    const view = show(answer);
    fireEvent.press(await view.findByRole('button', { name: 'Spróbuj ponownie' }));
    // One request for the first load and one for the retry.
    await waitFor(() => expect(view.request).toHaveBeenCalledTimes(2));
  });
});
