/*
 * Tests the iOS store against a fake shell that logs each message, keeps records in memory and
 * answers through `__cvtJSONResolve`. A test can replace single answers or hold them back, and
 * then either the clock or the test itself ends the request. The clock is fake, so waiting for a
 * limit of 30 seconds costs no time.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { type IosStore, iosStore } from './ios-store';

type Message = Record<string, string>;

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

/** A shell that stores every slice as UTF-8, as files do. `answer` can replace its replies. */
function fakeShell(answer: (message: Message) => unknown = () => undefined) {
  const records = new Map<string, string>();
  const messages: Message[] = [];
  let collected: Buffer[] = [];

  function act({ action, key, data = '' }: Message): unknown {
    if (action === 'load') return JSON.parse(records.get(key!) ?? 'null');
    if (action === 'save') records.set(key!, data);
    if (action === 'saveBegin') collected = [];
    // Each slice is encoded on its own. Half a surrogate pair would become a replacement character
    // here, and joining the bytes later couldn't repair it.
    if (action === 'saveChunk') collected.push(Buffer.from(data));
    if (action === 'saveCommit') records.set(key!, Buffer.concat(collected).toString());
    return { ok: true };
  }

  // The callback uses `store` before it seems to exist, but it first runs when a message is
  // posted, and by then the assignment is done.
  const store: IosStore = iosStore(() => ({
    postMessage(message) {
      messages.push(message);
      // A replaced reply also skips `act`, so a refused message changes nothing in the records.
      const reply = answer(message) ?? act(message);
      if (reply !== SILENCE) {
        // Microtasks run without the fake clock being moved, so ordinary tests can simply await
        // the store.
        queueMicrotask(() => store.replies.__cvtJSONResolve(message.reqId!, JSON.stringify(reply)));
      }
    },
  }));
  return { store, messages, actions: () => messages.map((message) => message.action) };
}

const SILENCE = Symbol();
const base64 = (text: string, encoding: BufferEncoding = 'utf8') =>
  Buffer.from(text, encoding).toString('base64');

test('text of 180,000 characters goes in one message, longer text in slices', async () => {
  const { store, messages, actions } = fakeShell();

  // The two quotes count too: 179,998 + 2 is exactly the limit. One more makes 180,001, which is
  // cut into 98,304 and 81,697.
  expect(await store.saveSerialized('a', `"${'x'.repeat(179_998)}"`)).toBe(true);
  expect(actions()).toEqual(['save']);
  expect(await store.saveSerialized('a', `"${'x'.repeat(179_999)}"`)).toBe(true);
  expect(actions()).toEqual(['save', 'saveBegin', 'saveChunk', 'saveChunk', 'saveCommit']);
  expect(messages[2]!.data).toHaveLength(98_304);
  expect(new Set(messages.slice(1).map((message) => message.transferId)).size).toBe(1);
  expect(messages[1]!.transferMode).toBe('save');
});

test('a character on the edge of two slices arrives whole', async () => {
  const { store } = fakeShell();
  for (const start of ['', 'x']) {
    // Each microphone is two units long, and the JSON starts with a quote. Without the x, the
    // first cut at 98,304 would fall inside a pair, so that slice must end at 98,303. With the x,
    // the same cut falls between two characters.
    const text = start + '🎤'.repeat(100_000);
    expect(await store.save('a', text)).toBe(true);
    expect((await store.load('a')) === text).toBe(true);
  }
});

test('a refused slice ends the transfer, and what was stored stays', async () => {
  const { store, actions } = fakeShell(({ action }) => (action === 'saveChunk' ? { ok: false } : undefined));
  await store.save('a', 'before');
  expect(await store.merge('a', { picture: 'x'.repeat(200_000) })).toBe(false);
  expect(await store.load('a')).toBe('before');
  // The first refusal stops the slices. Nobody waits for the abort, but it was queued before the
  // load and so is sent before it.
  expect(actions()).toEqual(['save', 'saveBegin', 'saveChunk', 'saveAbort', 'load']);
});

test('one request at a time: silence is no answer, frees the next, and its late answer means nothing', async () => {
  const { store, messages } = fakeShell(({ key }) => (key === 'silent' ? SILENCE : undefined));
  const silent = store.load('silent');
  const next = store.save('a', 1);
  await vi.advanceTimersByTimeAsync(29_999);
  expect(messages).toHaveLength(1);
  await vi.advanceTimersByTimeAsync(1);
  expect(await silent).toBeUndefined();
  expect(await next).toBe(true);

  const later = store.load('silent');
  // Lets the queue post the new load, so that `messages[2]` exists.
  await vi.advanceTimersByTimeAsync(0);
  // The time limit has removed this id, so the late pieces find no request to join.
  store.replies.__cvtJSONChunk(messages[0]!.reqId!, '"old');
  store.replies.__cvtJSONResolve(messages[0]!.reqId!, '"');
  store.replies.__cvtJSONResolve(messages[2]!.reqId!, '"new"');
  expect(await later).toBe('new');
});

test.each<[string, (replies: IosStore['replies'], id: string) => void, unknown]>([
  [
    'Base64 in pieces with an empty end',
    (replies, id) => {
      const text = base64('{"name":"Zoë 🎤"}');
      // The cuts are not at multiples of four, so the pieces can't be decoded one by one; they
      // have to be joined first.
      replies.__cvtChunk(id, text.slice(0, 5));
      replies.__cvtChunk(id, text.slice(5, 6));
      replies.__cvtChunk(id, text.slice(6));
      replies.__cvtResolve(id, 'null');
    },
    { name: 'Zoë 🎤' },
  ],
  ['bytes that are no UTF-8', (replies, id) => replies.__cvtResolve(id, base64('"Zoë"', 'latin1')), 'Zoë'],
  ['nothing in Base64', (replies, id) => replies.__cvtResolve(id, 'null'), null],
  ['rubbish in Base64', (replies, id) => replies.__cvtResolve(id, '%%%'), undefined],
  [
    'JSON in pieces without an end',
    (replies, id) => {
      replies.__cvtJSONChunk(id, '[1,');
      replies.__cvtJSONChunk(id, '2]');
      replies.__cvtJSONResolve(id);
    },
    [1, 2],
  ],
  ['nothing in JSON', (replies, id) => replies.__cvtJSONResolve(id), null],
  ['half a record', (replies, id) => replies.__cvtJSONResolve(id, '{"name":'), undefined],
])('reads an answer: %s', async (_name, reply, expected) => {
  const { store, messages } = fakeShell(() => SILENCE);
  const loaded = store.load('a');
  await vi.advanceTimersByTimeAsync(0);
  reply(store.replies, messages[0]!.reqId!);
  expect(await loaded).toEqual(expected);
});
