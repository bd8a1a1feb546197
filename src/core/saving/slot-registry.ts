import { isRecord } from '../../platform/store/json';
import type { Written } from '../../platform/store/persistence';
import { persistence } from '../../platform/store/store';
import { now } from '../clock';
import { storedDay } from '../game-date';
import { live } from '../live';
import { orZero } from '../numbers';
import { NO_CAREER } from '../record/identity';
import { wait } from '../wait';

/** What the launcher shows of a career without loading it. */
export interface SlotMeta {
  slot: number;
  name: string;
  genre: string;
  fans: number;
  cash: number;
  netWorth: number;
  week: number;
  /** When the row was last made from its career. */
  updated?: number;
  /** The game date as ISO text. */
  date?: string | null;
  pinned?: boolean;
  /** Where the player dragged the card; absent until a card was moved. */
  launcherOrder?: number;
  avatar: string | null;
}

/** By slot number. A slot without a row is empty. */
export type SlotRegistry = Record<string, SlotMeta>;

/** The name of the row of a slot in which a career is being created. */
export const NEW_CAREER = 'New Career';

/** Some names mark slots without a career: an artist so called would never be saved, or be taken for a free slot. */
export const isReservedName = (name: string): boolean => name === NO_CAREER || name === NEW_CAREER;

const REGISTRY_KEY = 'corvanta_slots_meta';

let mirror: SlotRegistry = {};
/** How often the registry has changed: screens that show it follow this. */
export const registryChanges = live(0);
const tellReaders = () => registryChanges.set(registryChanges.value + 1);

/** The registry as it stands, without asking the store. Change it through `updateRegistry`. */
export const slotRegistry = (): Readonly<SlotRegistry> => mirror;

/** Takes over what the store holds. */
export function mirrorMeta(stored: unknown): void {
  mirror = readRegistry(stored);
  tellReaders();
}

async function readStoredRegistry(): Promise<SlotRegistry> {
  return readRegistry(await persistence.load(REGISTRY_KEY));
}

function readRegistry(stored: unknown): SlotRegistry {
  const rows: SlotRegistry = {};
  for (const [slot, row] of Object.entries(isRecord(stored) ? stored : {})) {
    if (!/^\d+$/.test(slot) || !isRecord(row)) continue;
    rows[slot] = registryRow(Number(slot), row, row, { avatar: row.avatar, updated: orZero(row.updated) });
  }
  return rows;
}

/** Any other row, and none, is a free slot. */
export function isCareerRow(row: SlotMeta | undefined): row is SlotMeta {
  return row !== undefined && row.name !== '' && !isReservedName(row.name);
}

/**
 * A career's row made anew, from the running career or from a stored one. What the player arranged in the launcher
 * stays, and so does the picture unless there is a newer one.
 */
export function registryRow(
  slot: number,
  career: { [field in keyof SlotMeta]?: unknown },
  oldRow?: { pinned?: unknown; launcherOrder?: unknown; avatar?: unknown },
  { avatar, updated = now() }: { avatar?: unknown; updated?: number } = {},
): SlotMeta {
  const order = oldRow?.launcherOrder;
  return {
    slot,
    name: text(career.name) ?? '',
    genre: text(career.genre) ?? '',
    fans: orZero(career.fans),
    cash: orZero(career.cash),
    netWorth: orZero(career.netWorth),
    week: orZero(career.week),
    updated,
    date: career.date instanceof Date ? storedDay(career.date) : text(career.date),
    pinned: Boolean(oldRow?.pinned),
    ...(typeof order === 'number' && Number.isFinite(order) && { launcherOrder: order }),
    avatar: text(avatar) ?? text(oldRow?.avatar),
  };
}

const text = (value: unknown): string | null => (typeof value === 'string' && value !== '' ? value : null);

let nextWrite: Promise<Written> | null = null;
let lastWrite: Promise<Written> = Promise.resolve(true);

/**
 * The only way to change the registry. The change holds at once; the store follows, with one write for all changes
 * that were made while it was busy. Answers whether the change was stored.
 */
export function updateRegistry(change: (rows: SlotRegistry) => void): Promise<Written> {
  change(mirror);
  tellReaders();
  if (!nextWrite) {
    nextWrite = lastWrite.then(() => {
      nextWrite = null;
      return persistence.save(REGISTRY_KEY, mirror);
    });
    lastWrite = nextWrite;
  }
  return nextWrite;
}

/**
 * Gives the slot's row the figures of its career, for a caller that must know that they are stored: tries three
 * times, then reads the registry back. The rows of other slots stay as they are meanwhile.
 */
export async function publishRow(
  slot: number,
  career: Parameters<typeof registryRow>[1],
  { avatar, pause = 120 }: { avatar?: string | null; pause?: number } = {},
): Promise<boolean> {
  const row = registryRow(slot, career, slotRegistry()[slot], { avatar });
  let written = await updateRegistry((rows) => {
    rows[slot] = row;
  });
  for (let failures = 1; written === false && failures < 3; failures++) {
    await wait(pause * failures);
    written = await updateRegistry(() => {});
  }
  if (written === false) return false;
  const stored = (await readStoredRegistry())[slot];
  return stored?.name === row.name && stored.week === row.week && stored.cash === row.cash;
}
