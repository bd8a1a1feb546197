import { isRecord } from '../../platform/store/json';
import type { Written } from '../../platform/store/persistence';
import { loadPatiently, persistence } from '../../platform/store/store';

export const LAST_SLOT = 10;
export const SLOTS: readonly number[] = Array.from({ length: LAST_SLOT }, (_, place) => place + 1);

/** Money sent to another career. It is paid out when that career is opened. */
export interface PendingTransfer {
  cash: number;
  energy?: number;
  buzz?: number;
}

/** Data of the device, shared by all careers. */
export interface AppState {
  currentSlot: number;
  /** Careers that ended in death, newest first. */
  graveyard: Record<string, unknown>[];
  pendingTransfers: Record<string, PendingTransfer>;
  /** Dollars that each career has received by wire, minus those it has sent. See `wires.ts`. */
  wired: Record<string, number>;
  /** Dollars that each career has sent by wire. */
  wiredAway: Record<string, number>;
  /** The last id that `nextId` has given out. */
  __nextId?: number;
  loginStreak?: number;
  lastClaimTime?: number;
  lastMonthlyClaim?: number;
  monthlyGiftAvailable?: boolean;
  [field: string]: unknown;
}

const KEY = 'cvt_global_app_state';

const noTransfer = (): PendingTransfer => ({ cash: 0, energy: 0, buzz: 0 });

/** Never replaced, only changed. */
export const appState: AppState = {
  currentSlot: 1,
  graveyard: [],
  pendingTransfers: Object.fromEntries([1, 2, 3, 4, 5, 6].map((slot) => [slot, noTransfer()])),
  wired: {},
  wiredAway: {},
};

/** Set if the stored data couldn't be read at the start of the game: the fields that it began with, as text. */
let begunWith: Record<string, string> | null = null;
const asText = (value: unknown): string => JSON.stringify(value) ?? '';
/** What can't be read for as long as this is damaged, and may be overwritten. */
const PAUSES = [500, 1_000, 2_000, 4_000, 8_000];

/** Takes over the stored fields. Unusable ones keep their default. Undefined means that nothing could be read. */
export function adoptAppState(stored: unknown): void {
  const fields = Object.entries(appState).map(([field, value]) => [field, asText(value)]);
  begunWith = stored === undefined ? Object.fromEntries(fields) : null;
  if (!isRecord(stored)) return;
  for (const [field, value] of Object.entries(stored)) {
    if (isUsable(field, value)) appState[field] = value;
  }
}

function isUsable(field: string, value: unknown): boolean {
  switch (field) {
    case 'currentSlot':
      return Number.isInteger(value) && Number(value) >= 1 && Number(value) <= LAST_SLOT;
    case 'graveyard':
      return Array.isArray(value);
    case 'pendingTransfers':
    case 'wired':
    case 'wiredAway':
      return isRecord(value);
    case '__proto__':
      return false;
    default:
      return true;
  }
}

/** The result of the latest write. Code that leaves the game waits for it. */
export let appStateSaveLock: Promise<Written> = Promise.resolve(true);

export function saveGlobalAppState(): Promise<Written> {
  const write = () => persistence.save(KEY, appState);
  appStateSaveLock = begunWith ? readLate().then(write) : write();
  return appStateSaveLock;
}

/** The stored data holds graves and money that is on its way, so it is read before it is overwritten. */
async function readLate(): Promise<void> {
  const stored = await loadPatiently(KEY, PAUSES);
  if (!begunWith) return;
  const { graveyard } = appState;
  // The game has gone on meanwhile, and what has changed since then is newer. So is the slot that the player has opened.
  const isOld = (field: string) =>
    field === 'graveyard' ||
    (field !== 'currentSlot' && asText(appState[field]) === (begunWith?.[field] ?? ''));
  adoptAppState(
    isRecord(stored) ? Object.fromEntries(Object.entries(stored).filter(([field]) => isOld(field))) : null,
  );
  // Somebody may have died meanwhile.
  if (appState.graveyard !== graveyard) appState.graveyard.unshift(...graveyard);
}

/** The slot of the running career. */
export function currentSlot(): number {
  return Math.max(1, Math.floor(Number(appState.currentSlot)) || 1);
}
