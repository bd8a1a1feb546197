/*
 * Checks that `persistence` picks its store anew at each call. The test adds one store after
 * another, and each answer names the one that was asked.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { memoryStore } from '../../../testing/memory-store';
import { nativeReplies, persistence, setStore } from './store';

afterEach(() => {
  setStore(null);
  vi.unstubAllGlobals();
});

test('each call goes to the Android shell, else the iOS shell, else the installed store, else nowhere', async () => {
  expect(await persistence.save('a', 1)).toBe(false);
  expect(await persistence.load('a')).toBeNull();
  expect(await persistence.diagnosticReport()).toEqual({ unavailable: true, platform: 'web' });

  setStore(memoryStore({ a: 'installed' }));
  expect(await persistence.load('a')).toBe('installed');
  expect(persistence.isNative()).toBe(false);

  // Answers by request id once `postMessage` has returned. Keys other than "a", and requests
  // without one, get a record.
  const postMessage = ({ reqId, key }: Record<string, string>) =>
    queueMicrotask(() => nativeReplies.__cvtJSONResolve(reqId!, key === 'a' ? '"iOS"' : '{"from":"iOS"}'));
  vi.stubGlobal('webkit', { messageHandlers: { cvtStore: { postMessage } } });
  expect(await persistence.load('a')).toBe('iOS');
  expect(persistence.isNative()).toBe(true);

  // Without `saveSlot`, an `Android` object doesn't count as a shell, so iOS still answers.
  vi.stubGlobal('Android', { openUrl() {} });
  expect(await persistence.load('a')).toBe('iOS');
  vi.stubGlobal('Android', { saveSlot() {}, loadSlot: () => '"Android"' });
  expect(await persistence.load('a')).toBe('Android');
  // Diagnostics still come from iOS, though Android now answers `load`.
  expect(await persistence.diagnosticReport()).toEqual({ from: 'iOS' });
});
