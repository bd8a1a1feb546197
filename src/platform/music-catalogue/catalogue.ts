import { CATALOGUE } from './addresses';
import { CatalogueFault } from './faults';
import { shellRequests } from './shell-requests';
import { getWithin } from './web';

/** The catalogue is free and asks its users to leave this much time between requests. */
export const GAP_MS = 1_150;

interface CatalogueShell {
  Android?: { musicBrainzRequest?(path: string, id: string): void };
}

const shell = shellRequests('am', 30_000, 'Search timed out. Try again.');
export const onNativeResponse = shell.answer;

let last: Promise<unknown> = Promise.resolve();
let nextRequestAt = 0;

/** Requests a path from the catalogue. Requests run one after another, even if one fails. */
export function catalogRequest(path: string): Promise<unknown> {
  const answer = last.then(async () => {
    const pause = nextRequestAt - Date.now();
    // Never wait longer than the gap, in case the phone's clock was changed.
    if (pause > 0) await new Promise((resolve) => setTimeout(resolve, Math.min(pause, GAP_MS)));
    nextRequestAt = Date.now() + GAP_MS;
    return (globalThis as CatalogueShell).Android?.musicBrainzRequest ? askShell(path) : askWeb(path);
  });
  last = answer.catch(() => {});
  return answer;
}

async function askShell(path: string): Promise<unknown> {
  const body = await shell.ask((id) =>
    (globalThis as CatalogueShell).Android?.musicBrainzRequest?.(path, id),
  );
  try {
    return JSON.parse(body);
  } catch {
    throw new CatalogueFault('Invalid catalogue response.');
  }
}

function askWeb(path: string): Promise<unknown> {
  const address = new URL(CATALOGUE + path, globalThis.location?.href).href;
  return getWithin(12_000, address, { Accept: 'application/json' }, async (response) => {
    if (response.status === 503) throw new CatalogueFault('Catalogue is busy. Try again shortly.');
    if (!response.ok) throw new CatalogueFault(`Catalogue error (${response.status}).`);
    return response.json();
  });
}
