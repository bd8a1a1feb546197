/** Files of the built game that are on their way or there, by address. */
const files = new Map<string, Promise<void>>();
/** Those that somebody has asked for and that the server hasn't begun to send. */
const unanswered = new Set<string>();

/**
 * Every `import()` of the built game goes through here, see `scripts/parts.mjs`. Some browsers never ask again for a script
 * that has failed, so it is only imported once it has been read to its end.
 */
export async function importPart<Part>(
  load: () => Promise<Part>,
  names: readonly string[] = [],
  from = '',
): Promise<Part> {
  await Promise.all(names.map((name) => bring(new URL(name, from).href)));
  return load();
}

/** A request may never get an answer. Whoever needs that file next makes another one. */
export function askAnew(): void {
  for (const address of unanswered) files.delete(address);
}

function bring(address: string): Promise<void> {
  const known = files.get(address);
  if (known) return known;
  const file = fetchFile(address);
  files.set(address, file);
  file.catch(() => files.get(address) === file && files.delete(address));
  return file;
}

/** The server no longer has the files of this page, but those of a newer game. */
export class Updated extends Error {}

async function fetchFile(address: string): Promise<void> {
  // Native shells may show the game from its files. Those are there, and some browsers don't let a page read them.
  if (location.protocol !== 'file:') {
    // The browser may have kept what came instead of it, or still wait for its own first request.
    const cache = unanswered.has(address) ? 'reload' : 'default';
    unanswered.add(address);
    const answer = await fetch(address, { cache });
    if (!answer.ok || !/javascript|css/.test(answer.headers.get('content-type') ?? '')) {
      // Some servers answer with the page itself. A train may answer with its log-in page.
      const isGone = answer.status === 404 || (await answer.text()).includes('boot-logo');
      throw new (isGone ? Updated : Error)(`No part of the game: ${address}`);
    }
    unanswered.delete(address);
    await answer.arrayBuffer();
  }
  if (address.endsWith('.css')) await applyStyles(address);
}

async function applyStyles(address: string): Promise<void> {
  // The page itself names the first ones.
  if ([...document.styleSheets].some(({ href }) => href === address)) return;
  const link = document.createElement('link');
  const applied = new Promise((arrive, fail) => {
    link.onload = arrive;
    link.onerror = fail;
  });
  Object.assign(link, { rel: 'stylesheet', crossOrigin: '', href: address });
  document.head.append(link);
  await applied.catch((fault) => {
    link.remove();
    throw fault;
  });
}
