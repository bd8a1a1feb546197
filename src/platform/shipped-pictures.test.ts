/*
 * Checks which address a shipped picture is drawn from, depending on where the page was opened.
 * `phone` replaces the globals involved and returns the list of addresses that the shell was asked
 * for, which keeps filling while the test runs.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { drawableAddress } from './shipped-pictures';

afterEach(() => vi.unstubAllGlobals());

const COVER = 'assets/covers/1.jpg';
const DRAWN = 'data:image/jpeg;base64,AA';

/** Pretends to be a phone app: a page that can read files, and a shell that returns pictures. */
function phone(baseURI: string, answer: unknown, file: Blob | null): string[] {
  const asked: string[] = [];
  vi.stubGlobal('document', { baseURI });
  // `push` returns the new length, which is never 0, so the call yields `answer`.
  vi.stubGlobal('Android', { bundledImageDataUrl: (address: string) => asked.push(address) && answer });
  vi.stubGlobal('URL', Object.assign(URL, { createObjectURL: () => 'blob:file' }));
  class Request {
    /**
     * Requests for local files report status 0 even when they succeed.
     */
    status = 0;
    response = file;
    onload?: () => void;
    onerror?: () => void;
    open() {}
    send() {
      if (file) this.onload?.();
      else this.onerror?.();
    }
  }
  vi.stubGlobal('XMLHttpRequest', Request);
  return asked;
}

// Each row holds a name, the page's address, the shell's answer and the address expected. An
// answer such as 'none' is no picture, so the file is read instead.
it.each([
  ['a web page', 'https://game.example/', DRAWN, COVER],
  ['the Android app', 'file:///android_asset/index.html', DRAWN, DRAWN],
  ['an Android app without that picture', 'file:///android_asset/index.html', 'none', 'blob:file'],
  ['the iOS app', 'file:///var/app/index.html', DRAWN, 'blob:file'],
])("%s draws the game's pictures", async (_, page, answer, address) => {
  const asked = phone(page, answer, new Blob());
  expect(await drawableAddress(COVER)).toBe(address);
  // The shell gets the full address, not the relative one, and only on Android pages.
  expect(asked).toEqual(page.includes('android') ? [`file:///android_asset/${COVER}`] : []);
});

it('leaves alone what is no file of the game, and what nobody can read', async () => {
  const asked = phone('file:///android_asset/index.html', DRAWN, null);
  for (const address of [DRAWN, 'blob:7', 'https://covers.example/1.jpg', 'file:///sdcard/1.jpg'])
    expect(await drawableAddress(address)).toBe(address);
  expect(asked).toEqual([]);
});
