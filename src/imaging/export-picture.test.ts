/*
 * Checks how a finished picture leaves the game: through the Android bridge, through the iOS
 * message handler, or as a download in a browser. Each test stubs the globals of one platform,
 * exports the same picture and reads the toasts from the recorded page. The last one covers
 * drawings that fail and careers that are left midway.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { career, type PageRecord, recordPage, useCareer } from '../../testing/careers';
import { CareerLeft } from '../core/this-career';
import { exportPicture, safeFilename } from './export-picture';

const PNG = 'data:image/png;base64,AAAA';
let page: PageRecord;

beforeEach(() => {
  page = recordPage();
  useCareer(career());
  vi.spyOn(console, 'warn').mockImplementation(() => {});
});
// A stub left behind would send the next test down the wrong platform's path.
afterEach(() => vi.unstubAllGlobals());

// A run of unusable characters becomes one dash, as in "Café del", but a dash already in the name
// stays beside it, hence "World--snapshot". Dashes at the start go, and a name with nothing left
// gets the default. The longest name has 100 characters: 96 and ".png".
test.each([
  ['Hello World!-snapshot.png', 'Hello-World--snapshot.png'],
  ['Café del Mar-snapshot.png', 'Caf-del-Mar-snapshot.png'],
  ['!!!-snapshot.png', 'snapshot.png'],
  ['', 'corvanta-sim.png'],
  ['???', 'corvanta-sim.png'],
  ['Nights.png', 'Nights.png'],
  ['../../etc/passwd', '..-..-etc-passwd.png'],
  [`${'a'.repeat(100)}-snapshot.png`, `${'a'.repeat(96)}.png`],
])('the file of "%s" is %s', (name, file) => expect(safeFilename(name)).toBe(file));

// The call is the same in both cases, and only the bridge's answer decides which toast appears.
test.each([
  ['saved', 'content://media/7', ['Image Exported', 'success']],
  ['refused', '', ['Export Failed', 'error']],
])('Android has %s it', async (_case, answer, toast) => {
  const exportImage = vi.fn(() => answer);
  vi.stubGlobal('Android', { exportImage });
  await exportPicture(Promise.resolve(PNG), 'Nights');
  expect(exportImage).toHaveBeenCalledExactlyOnceWith('Nights.png', PNG);
  expect(page.toasts.map(({ title, kind }) => [title, kind])).toEqual([toast]);
});

// Nothing answers the message here, so the toast can only say that the export is ready, not that
// it was saved. The number in reqId varies, so just its form is checked.
test('iOS offers the player what to do with it', async () => {
  const postMessage = vi.fn();
  vi.stubGlobal('webkit', { messageHandlers: { cvtStore: { postMessage } } });
  await exportPicture(Promise.resolve(PNG), 'Nights');
  expect(postMessage).toHaveBeenCalledExactlyOnceWith({
    action: 'exportImage',
    key: 'Nights.png',
    reqId: expect.stringMatching(/^image_\d+$/),
    data: PNG,
  });
  expect(page.toasts).toMatchObject([{ title: 'Export Ready', kind: 'success' }]);
});

// With neither bridge present, the picture is downloaded through a link. "wv" in the user agent
// marks an Android web view inside another app, where the message promises less.
test.each([
  ['a browser', 'Chrome/137.0', 'The PNG was downloaded.'],
  [
    'another app',
    'Android 15; wv) Chrome/137.0',
    'Check that the file has arrived: downloads may not be allowed here.',
  ],
])('the player hears what is known in %s', async (_where, userAgent, message) => {
  // Holds back timers set during the export, so that none runs against the stubbed document later.
  vi.useFakeTimers();
  const link = { click() {}, remove() {} };
  vi.stubGlobal('navigator', { userAgent });
  vi.stubGlobal('document', { createElement: () => link, body: { append() {} } });
  await exportPicture(Promise.resolve(PNG), 'Nights');
  vi.useRealTimers();
  expect(page.toasts).toMatchObject([{ message }]);
});

test('a drawing that fails is told; one of a career that was left is not', async () => {
  // The rejection is caught inside: this await doesn't throw, and the player gets a toast.
  await exportPicture(Promise.reject(new Error('no surface')), 'Nights');
  expect(page.toasts).toMatchObject([{ title: 'Export Failed', kind: 'error' }]);

  // Not awaited yet, so that the career changes while the export is still under way.
  const exporting = exportPicture(Promise.resolve(PNG), 'Nights');
  useCareer(career({ name: 'Bo Lind' }));
  await expect(exporting).rejects.toThrow(CareerLeft);
  // Still only the toast of the first failure.
  expect(page.toasts).toHaveLength(1);
});
