import { wait } from '../wait';
import { readStoredRegistry, registryRow, slotRegistry, updateRegistry } from './slot-registry';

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
