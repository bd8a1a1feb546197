import { fromJson } from './json';
import type { IosShell } from './shells';

const ANSWER_LIMIT = 12_000;
const ANSWER_LIMITS: Record<string, number> = { load: 30_000, saveCommit: 60_000 };

interface Pending {
  settle(value: unknown): void;
  base64: string[];
  json: string[];
}

/**
 * Questions to the iOS shell and the answers it calls back with, in one piece or in many.
 * One question at a time: many at once flood its bridge, and all of them run out of time.
 */
export function iosRequests(shell: () => IosShell) {
  const pending = new Map<string, Pending>();
  let requests = 0;
  let last: Promise<unknown> = Promise.resolve();

  const nextId = (letter: 'q' | 's') => `${letter}${++requests}_${Date.now()}`;

  /** Answers undefined when the shell refuses the message, never answers, or answers what is no JSON. */
  function request(
    action: string,
    key: string,
    data?: string,
    extra?: Record<string, string>,
  ): Promise<unknown> {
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
      const limit = setTimeout(() => settle(undefined), ANSWER_LIMITS[message.action] ?? ANSWER_LIMIT);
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
        const tail = base64 && base64 !== 'null' ? base64 : '';
        question.settle(fromBase64(question.base64.join('') + tail));
      },
      __cvtJSONChunk(reqId: string, piece?: string | null) {
        pending.get(reqId)?.json.push(piece ?? '');
      },
      __cvtJSONResolve(reqId: string, tail?: string | null) {
        const question = pending.get(reqId);
        question?.settle(fromJson(question.json.join('') + (tail ?? '') || 'null'));
      },
    },
  };
}

/** The bytes are UTF-8; some older records were written one byte a character. */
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
    return new TextDecoder('utf-8', { fatal: true }).decode(bytes);
  } catch {
    return undefined;
  }
}
