/*
 * Drives the request queue with fake time, once through `fetch` and once through the Android
 * shell. Each test imports the module afresh, since the queue and the earliest next start live in
 * module variables and would otherwise delay the first request of the next test.
 */
import { afterEach, beforeEach, expect, it, test, vi } from 'vitest';

/** Loads the modules anew, as a fresh page does, so that no request has been made yet. */
async function load() {
  vi.resetModules();
  return import('./catalogue');
}

const reply = (body: string, status = 200) => new Response(body, { status });
/**
 * Settles only when the caller's signal aborts, so the time limit has to end the request.
 */
const never = (_: unknown, { signal }: RequestInit) =>
  new Promise<Response>((_, reject) => {
    signal?.addEventListener('abort', () => reject(signal.reason));
  });

beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
  vi.unstubAllGlobals();
  vi.useRealTimers();
});

it('asks one question at a time, with a pause between them, whatever becomes of the first', async () => {
  const { catalogRequest } = await load();
  const began = Date.now();
  const starts: [path: string, after: number][] = [];
  vi.stubGlobal('fetch', async (address: string) => {
    starts.push([new URL(address).pathname, Date.now() - began]);
    if (starts.length === 1) await new Promise((resolve) => setTimeout(resolve, 3_000));
    // The count is still 1 after the wait only if no other request has begun meanwhile. If
    // requests overlapped, the first would get a good answer and the test would fail.
    return starts.length === 1 ? reply('', 500) : reply('{"songs":[]}');
  });
  // The expectation is attached before time moves, so the rejection already has a handler when it
  // comes.
  const first = expect(catalogRequest('recording/1')).rejects.toThrow('Catalogue error (500).');
  const others = Promise.all([catalogRequest('recording/2'), catalogRequest('recording/3')]);
  await vi.runAllTimersAsync();
  await first;
  expect(await others).toEqual([{ songs: [] }, { songs: [] }]);
  // The second waits for the first to end at 3,000, when the gap of 1,150 is long over. The third
  // starts at 3,000 + 1,150 = 4,150.
  expect(starts).toEqual([
    ['/ws/2/recording/1', 0],
    ['/ws/2/recording/2', 3_000],
    ['/ws/2/recording/3', 4_150],
  ]);
});

test.each<[string, (address: string, how: RequestInit) => Promise<Response>, string]>([
  ['is busy', async () => reply('', 503), 'Catalogue is busy. Try again shortly.'],
  ['knows nothing', async () => reply('', 404), 'Catalogue error (404).'],
  ['hangs', never, 'Search timed out. Try again.'],
])('says so when the catalogue %s', async (_, answer, message) => {
  const { catalogRequest } = await load();
  vi.stubGlobal('fetch', answer);
  const request = expect(catalogRequest('release/1')).rejects.toThrow(message);
  await vi.advanceTimersByTimeAsync(12_000);
  await request;
});

it('asks through the phone where it can, and hears each answer once', async () => {
  const { catalogRequest, onNativeResponse } = await load();
  const asked: [path: string, id: string][] = [];
  vi.stubGlobal('Android', { musicBrainzRequest: (...request: [string, string]) => asked.push(request) });
  const answers = [1, 2, 3, 4].map((at) => catalogRequest(`release/${at}`).catch((fault) => fault.message));
  // Moves no time, but lets the queued promise steps run, so that the shell has been asked before
  // it answers.
  await vi.advanceTimersByTimeAsync(0);
  onNativeResponse('am-99', '{"of":"nobody"}');
  onNativeResponse('am-1', '{"title":"First"}');
  onNativeResponse('am-1', '{"title":"Again"}');
  await vi.advanceTimersByTimeAsync(1_150);
  onNativeResponse('am-2', '<html>');
  await vi.advanceTimersByTimeAsync(1_150);
  onNativeResponse('am-3', '', 'No connection');
  // The fourth request goes out after 1,150 and may then take 30,000, so it times out exactly at
  // the end of this step.
  await vi.advanceTimersByTimeAsync(31_150);
  onNativeResponse('am-4', '{"title":"Too late"}');
  expect(await Promise.all(answers)).toEqual([
    { title: 'First' },
    'Invalid catalogue response.',
    'No connection',
    'Search timed out. Try again.',
  ]);
  expect(asked.at(-1)).toEqual(['release/4', 'am-4']);
});
