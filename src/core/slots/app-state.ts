import { isRecord } from '../../platform/store/json';
import type { Written } from '../../platform/store/persistence';
import { persistence } from '../../platform/store/store';

export const LAST_SLOT = 10;

/** Cash on its way to another career; paid out when that career is opened. */
export interface PendingTransfer {
  cash: number;
  energy?: number;
  buzz?: number;
}

/** What belongs to the device rather than to one career. */
export interface AppState {
  currentSlot: number;
  /** Careers that ended in death, newest first. */
  graveyard: Record<string, unknown>[];
  pendingTransfers: Record<string, PendingTransfer>;
  /** Where `nextId` stands. */
  __nextId?: number;
  loginStreak?: number;
  lastClaimTime?: number;
  lastMonthlyClaim?: number;
  monthlyGiftAvailable?: boolean;
  [field: string]: unknown;
}

const noTransfer = (): PendingTransfer => ({ cash: 0, energy: 0, buzz: 0 });

/** One record for the life of the page, changed in place. */
export const appState: AppState = {
  currentSlot: 1,
  graveyard: [],
  pendingTransfers: Object.fromEntries([1, 2, 3, 4, 5, 6].map((slot) => [slot, noTransfer()])),
};

/** Lays the stored record over the defaults, field by field; a field that cannot be used keeps its default. */
export function adoptAppState(stored: unknown): void {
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
      return isRecord(value);
    case '__proto__':
      return false;
    default:
      return true;
  }
}

/** The answer to the latest write of the app state. Whoever leaves the game waits for it. */
export let appStateSaveLock: Promise<Written> = Promise.resolve(true);

export function saveGlobalAppState(): Promise<Written> {
  appStateSaveLock = persistence.save('cvt_global_app_state', appState);
  return appStateSaveLock;
}

/** The slot that the running career is kept in. */
export function currentSlot(): number {
  return Math.max(1, Math.floor(Number(appState.currentSlot)) || 1);
}
