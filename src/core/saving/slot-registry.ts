import { isRecord } from '../../platform/store/json';
import type { Written } from '../../platform/store/persistence';
import { persistence } from '../../platform/store/store';
import { now } from '../clock';
import { storedDay } from '../game-date';
import { isDataImage } from '../images/picture';
import { live } from '../live';
import { orZero } from '../numbers';
import { NO_CAREER } from '../record/identity';
import { wait } from '../wait';
import { lacking } from './room';

/** The data of a launcher card, so that the career needn't be loaded. */
export interface SlotMeta {
  slot: number;
  name: string;
  genre: string;
  fans: number;
  cash: number;
  netWorth: number;
  week: number;
  /** When this was last updated from the career. */
  updated?: number;
  /** The game date as ISO text. */
  date?: string | null;
  pinned?: boolean;
  /** The position of the card after the player has moved one. Missing before that. */
  launcherOrder?: number;
  avatar: string | null;
  /** Without a photo, the figure on the card has long hair. */
  sex?: 'Female';
}

/** The cards by slot number. A slot without an entry is empty. */
export type SlotRegistry = Record<string, SlotMeta>;

/** The name on the card while a career is being created in the slot. */
export const NEW_CAREER = 'New Career';

/**
 * These names mark slots without a career. An artist with such a name would never be saved, or their slot would be
 * treated as free.
 */
export const isReservedName = (name: string): boolean => name === NO_CAREER || name === NEW_CAREER;

const REGISTRY_KEY = 'corvanta_slots_meta';

let mirror: SlotRegistry = {};
/** Counts up whenever the registry changes, so that screens can follow it. */
export const registryChanges = live(0);
const tellReaders = () => registryChanges.set(registryChanges.value + 1);

/** The registry from memory, without asking the store. To change it, use `updateRegistry`. */
export const slotRegistry = (): Readonly<SlotRegistry> => mirror;

/** Takes over what was read from the store. */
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

/** Whether the slot holds a career. If not, it is free. */
export function isCareerRow(row: SlotMeta | undefined): row is SlotMeta {
  return row !== undefined && row.name !== '' && !isReservedName(row.name);
}

/**
 * A new card for a running or stored career. The player's order is kept, and so is the old picture if there is no newer
 * one.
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
    genre: short(career.genre) ?? '',
    fans: orZero(career.fans),
    cash: orZero(career.cash ?? career.netWorth),
    netWorth: orZero(career.netWorth),
    week: orZero(career.week),
    updated,
    date: career.date instanceof Date ? storedDay(career.date) : short(career.date),
    pinned: Boolean(oldRow?.pinned),
    ...(typeof order === 'number' && Number.isFinite(order) && { launcherOrder: order }),
    avatar: text(avatar) ?? text(oldRow?.avatar),
    ...(career.sex === 'Female' && { sex: 'Female' }),
  };
}

const text = (value: unknown): string | null => (typeof value === 'string' && value !== '' ? value : null);

/** The launcher translates these at each start, so an endless text of one career would keep the player from all others. */
const short = (value: unknown): string | null => text(value)?.slice(0, 120) ?? null;

let nextWrite: Promise<Written> | null = null;
let lastWrite: Promise<Written> = Promise.resolve(true);

/**
 * The only way to change the registry. The change counts at once and is then stored; changes made during a write share
 * the next one. Returns whether it was stored.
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
 * Updates the card of a slot from its career, and makes sure that this has been stored: it tries up to three times,
 * then reads the registry back. Other cards stay as they are.
 */
export async function publishRow(
  slot: number,
  career: Parameters<typeof registryRow>[1],
  { avatar, pause = 120 }: { avatar?: string | null; pause?: number } = {},
): Promise<boolean> {
  const row = registryRow(slot, career, slotRegistry()[slot], { avatar });
  // The launcher's copy must not take the room of the portrait itself. The launcher looks for that later.
  if (isDataImage(row.avatar) && lacking(2 * row.avatar.length) > 0) row.avatar = null;
  let written = await updateRegistry((rows) => {
    rows[slot] = row;
  });
  for (let failures = 1; written === false && failures < 3; failures++) {
    await wait(pause * failures);
    // On a full device, the card goes without its picture.
    if (failures > 1) row.avatar = null;
    written = await updateRegistry(() => {});
  }
  if (written === false) return false;
  const stored = (await readStoredRegistry())[slot];
  return stored?.name === row.name && stored.week === row.week && stored.cash === row.cash;
}
