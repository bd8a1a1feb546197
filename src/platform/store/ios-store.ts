/*
 * Stores the game's data through the message bridge of the iOS shell. A write becomes JSON and
 * goes out as one message or, if it is long, as a transfer that is begun, filled slice by slice
 * and committed. Requests wait in one queue, and each is settled when the shell calls one of the
 * `replies` with its id, or when its time runs out. Whoever creates the store must therefore make
 * `replies` reachable for the shell.
 */
import { fromJson, isRecord, toJson, wholeText } from './json';
import type { Persistence, SlotSummaries } from './persistence';
import type { IosShell } from './shells';

/** Longer texts are too slow in one message, so they are sent in slices. */
const LONGEST_MESSAGE = 180_000;
/**
 * Counted in UTF-16 units, like `length`. As UTF-8, a slice can have up to three times as many
 * bytes.
 */
const SLICE = 96 * 1024;

export interface IosStore extends Persistence {
  replies: ReturnType<typeof iosRequests>['replies'];
}

export function iosStore(shell: () => IosShell): IosStore {
  const { request, nextId, replies } = iosRequests(shell);

  async function write(mode: 'save' | 'merge', key: string, json: string | null): Promise<boolean> {
    // Null stands for a value that can't be written, such as a patch that is no record. Nothing is
    // sent then.
    if (!json) return false;
    return json.length > LONGEST_MESSAGE ? stream(mode, key, json) : confirmed(request(mode, key, json));
  }

  // Each step waits until the one before is confirmed. The queue orders single messages, not
  // transfers, so other requests may come in between; `transferId` shows which slices belong
  // together.
  async function stream(transferMode: 'save' | 'merge', key: string, json: string): Promise<boolean> {
    const transfer = { transferId: nextId('s'), transferMode };
    if (!(await confirmed(request('saveBegin', key, undefined, transfer)))) return false;
    for (const slice of slices(json)) {
      if (!(await confirmed(request('saveChunk', key, slice, transfer)))) return abort();
    }
    return (await confirmed(request('saveCommit', key, undefined, transfer))) || abort();

    /** Tells the shell to drop the slices it has received. The value stored before stays. */
    function abort() {
      // Not awaited, so the caller hears of the failure at once. The message is already queued and
      // goes out before anything requested later.
      void request('saveAbort', key, undefined, transfer);
      return false;
    }
  }

  const diagnostics = (action: 'diagnosticReport' | 'diagnosticExport' | 'diagnosticClear') => () =>
    request(action, 'stability_report').then((report) => (isRecord(report) ? report : null));

  return {
    isNative: () => true,
    trouble: () => null,
    room: async () => null,
    save: async (key, value) => write('save', key, toJson(value)),
    saveSerialized: async (key, json) => write('save', key, wholeText(json)),
    pack: wholeText,
    merge: async (key, patch) => write('merge', key, isRecord(patch) ? toJson(patch) : null),
    // Null means that nothing is stored, undefined that there was no usable answer. `loadRecovery`
    // turns both into null.
    load: (key) => request('load', key),
    knowsWhatIsMissing: () => false,
    loadRecovery: async (key) => (await request('loadRecovery', key)) ?? null,
    async listSlots() {
      const rows = await request('listSlots', 'slot_registry_recovery');
      return isRecord(rows) ? (rows as SlotSummaries) : null;
    },
    remove: (key) => confirmed(request('delete', key)),
    diagnosticReport: diagnostics('diagnosticReport'),
    exportDiagnostics: diagnostics('diagnosticExport'),
    clearDiagnostics: diagnostics('diagnosticClear'),
    replies,
  };
}

/**
 * Silence, a refusal and an answer without `ok: true` all count as not confirmed.
 */
async function confirmed(reply: Promise<unknown>): Promise<boolean> {
  const value = await reply;
  return isRecord(value) && value.ok === true;
}

/** Never splits a character in two: a shell that stores each slice as UTF-8 would lose it. */
function* slices(text: string): Generator<string> {
  let start = 0;
  while (start < text.length) {
    let end = start + SLICE;
    // If the unit at 98,303 is the first half of a pair, the slice ends before it and the next one
    // starts with it. The last slice needs no such care, because nothing follows it.
    if (end < text.length && isFirstHalf(text.charCodeAt(end - 1))) end -= 1;
    yield text.slice(start, end);
    start = end;
  }
}

function isFirstHalf(unit: number): boolean {
  return unit >= 0xd800 && unit <= 0xdbff;
}

const ANSWER_LIMIT = 12_000;
const ANSWER_LIMITS: Record<string, number> = { load: 30_000, saveCommit: 60_000 };

interface Pending {
  settle(value: unknown): void;
  base64: string[];
  json: string[];
}

/**
 * Sends requests to the iOS shell and collects the answers, which may arrive in several parts. One request at a time,
 * because several at once block the bridge until all of them time out.
 */
function iosRequests(shell: () => IosShell) {
  const pending = new Map<string, Pending>();
  let requests = 0;
  let last: Promise<unknown> = Promise.resolve();

  // The counter separates ids within one millisecond, the time those from before a reload, when
  // the counter starts again.
  const nextId = (letter: 'q' | 's') => `${letter}${++requests}_${Date.now()}`;

  /** Undefined if the shell refuses the message, never answers, or sends invalid JSON. */
  function request(
    action: string,
    key: string,
    data?: string,
    extra?: Record<string, string>,
  ): Promise<unknown> {
    // `ask` never rejects. If it did, every later request in this chain would fail without being
    // sent.
    last = last.then(() => ask({ action, key, reqId: nextId('q'), ...extra, ...(data && { data }) }));
    return last;
  }

  function ask(message: { action: string; key: string; reqId: string }): Promise<unknown> {
    return new Promise((resolve) => {
      const settle = (value: unknown) => {
        clearTimeout(limit);
        pending.delete(message.reqId);
        resolve(value);
      };
      // The clock starts when the message is sent, so time spent in the queue doesn't count.
      const limit = setTimeout(() => settle(undefined), ANSWER_LIMITS[message.action] ?? ANSWER_LIMIT);
      // Must come before posting, or an answer given during the call would find no entry.
      pending.set(message.reqId, { settle, base64: [], json: [] });
      try {
        shell().postMessage(message);
      } catch {
        settle(undefined);
      }
    });
  }

  return {
    request,
    nextId,
    replies: {
      __cvtChunk(reqId: string, piece?: string | null) {
        pending.get(reqId)?.base64.push(piece ?? '');
      },
      __cvtResolve(reqId: string, base64?: string | null) {
        const question = pending.get(reqId);
        if (!question) return;
        // The text 'null' is valid Base64 itself and would add three stray bytes to the pieces.
        const tail = base64 && base64 !== 'null' ? base64 : '';
        question.settle(fromBase64(question.base64.join('') + tail));
      },
      __cvtJSONChunk(reqId: string, piece?: string | null) {
        pending.get(reqId)?.json.push(piece ?? '');
      },
      __cvtJSONResolve(reqId: string, tail?: string | null) {
        const question = pending.get(reqId);
        // The pieces are joined before `||` applies, so an entirely empty answer is read as null
        // and not as invalid JSON.
        question?.settle(fromJson(question.json.join('') + (tail ?? '') || 'null'));
      },
    },
  };
}

/** The text is UTF-8, but some older records were written with one byte per character. */
function fromBase64(base64: string): unknown {
  if (!base64) return null;
  try {
    const characters = atob(base64);
    const bytes = new Uint8Array(characters.length);
    for (let at = 0; at < bytes.length; at++) bytes[at] = characters.charCodeAt(at);
    const value = fromJson(readUtf8(bytes));
    return value === undefined ? fromJson(characters) : value;
  } catch {
    return undefined;
  }
}

function readUtf8(bytes: Uint8Array): string | undefined {
  try {
    // Without `fatal`, bad bytes would turn into replacement characters, and `fromBase64` would
    // never try one byte per character.
    return new TextDecoder('utf-8', { fatal: true }).decode(bytes);
  } catch {
    return undefined;
  }
}
