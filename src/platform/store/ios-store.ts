import { iosRequests } from './ios-requests';
import { isRecord, toJson } from './json';
import type { Persistence, SlotSummaries } from './persistence';
import type { IosShell } from './shells';

/** Longer text would cross the bridge too slowly in one message, so it is sent in slices. */
const LONGEST_MESSAGE = 180_000;
const SLICE = 96 * 1024;

export interface IosStore extends Persistence {
  replies: ReturnType<typeof iosRequests>['replies'];
}

export function iosStore(shell: () => IosShell): IosStore {
  const { request, nextId, replies } = iosRequests(shell);

  async function write(mode: 'save' | 'merge', key: string, json: string | null): Promise<boolean> {
    if (!json) return false;
    return json.length > LONGEST_MESSAGE ? stream(mode, key, json) : confirmed(request(mode, key, json));
  }

  async function stream(transferMode: 'save' | 'merge', key: string, json: string): Promise<boolean> {
    const transfer = { transferId: nextId('s'), transferMode };
    if (!(await confirmed(request('saveBegin', key, undefined, transfer)))) return false;
    for (const slice of slices(json)) {
      if (!(await confirmed(request('saveChunk', key, slice, transfer)))) return abort();
    }
    return (await confirmed(request('saveCommit', key, undefined, transfer))) || abort();

    /** Lets the shell drop what it collected. What was stored before stays in force. */
    function abort() {
      void request('saveAbort', key, undefined, transfer);
      return false;
    }
  }

  const diagnostics = (action: 'diagnosticReport' | 'diagnosticExport' | 'diagnosticClear') => () =>
    request(action, 'stability_report').then((report) => (isRecord(report) ? report : null));

  return {
    isNative: () => true,
    save: async (key, value) => write('save', key, toJson(value)),
    saveSerialized: async (key, json) => write('save', key, typeof json === 'string' ? json : null),
    merge: async (key, patch) => write('merge', key, isRecord(patch) ? toJson(patch) : null),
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

async function confirmed(reply: Promise<unknown>): Promise<boolean> {
  const value = await reply;
  return isRecord(value) && value.ok === true;
}

/** Never cuts between the two halves of one character: a shell that stores each slice as UTF-8 would lose both. */
function* slices(text: string): Generator<string> {
  let start = 0;
  while (start < text.length) {
    let end = start + SLICE;
    if (end < text.length && isFirstHalf(text.charCodeAt(end - 1))) end -= 1;
    yield text.slice(start, end);
    start = end;
  }
}

function isFirstHalf(unit: number): boolean {
  return unit >= 0xd800 && unit <= 0xdbff;
}
