/*
 * Downloads covers through a stubbed `fetch` and through both phone shells, with the picture code
 * mocked so that no canvas is needed. The module keeps its state between tests, so each case uses
 * an address of its own.
 */
import { afterEach, expect, it, test, vi } from 'vitest';
import { downloadCover, onCoverResponse } from './covers';

vi.mock('../pictures', () => ({
  openPhoto: async (file: Blob) => {
    // The file's text decides whether it opens, whatever its content type claims.
    if ((await file.text()) !== 'picture') throw new Error('no picture');
    return { close() {} };
  },
  shrinkPhoto: () => 'data:image/jpeg;base64,small',
  redrawDataUrl: async () => 'data:image/jpeg;base64,small',
}));
afterEach(() => void vi.unstubAllGlobals());

const file = (body: BodyInit, type = 'image/jpeg', status = 200) =>
  new Response(body, { status, headers: { 'Content-Type': type } });

test.each<[string, () => Response, string]>([
  ['nothing', () => file('', 'image/jpeg', 404), 'Cover download failed.'],
  ['a page', () => file('picture', 'text/html'), 'Cover file is unavailable or too large.'],
  ['4 MB', () => file(new Uint8Array(4 * 1024 ** 2)), 'Cover file is unavailable or too large.'],
  ['what only says it is a picture', () => file('<script>'), 'Could not save cover image.'],
])('takes no cover from %s, and tries again when asked again', async (name, answer, message) => {
  vi.stubGlobal('fetch', async () => answer());
  await expect(downloadCover(name)).rejects.toThrow(message);
  // The same address now yields a picture, which shows that the earlier failure wasn't kept.
  vi.stubGlobal('fetch', async () => file('picture'));
  expect(await downloadCover(name)).toBe('data:image/jpeg;base64,small');
});

it('fetches a cover once, through either phone', async () => {
  const asked: { url: string; id: string }[] = [];
  vi.stubGlobal('webkit', {
    messageHandlers: { cvtAutoMusicCover: { postMessage: (message: never) => asked.push(message) } },
  });
  // Both calls come before any answer, so the second has to join the request under way: `asked`
  // holds one entry.
  const [one, two] = [downloadCover('a'), downloadCover('a')];
  expect(asked).toEqual([{ url: 'a', id: expect.stringMatching(/^cover-\d+$/) }]);
  onCoverResponse(asked[0]!.id, 'data:image/png;base64,AAAA');
  expect(await one).toBe(await two);

  // This shell adds to the same list, so after "a" at index 0, "b" is at 1 and "c" at 2.
  vi.stubGlobal('Android', { autoMusicCoverRequest: (url: string, id: string) => asked.push({ url, id }) });
  const [text, fault] = [downloadCover('b'), downloadCover('c')];
  // An answer that is a data URL but no image is refused with the general message, while a fault
  // named by the shell is passed on as it is.
  onCoverResponse(asked[1]!.id, 'data:text/html,<script>');
  onCoverResponse(asked[2]!.id, '', 'Gone');
  await expect(text).rejects.toThrow('Cover download failed.');
  await expect(fault).rejects.toThrow('Gone');
});
