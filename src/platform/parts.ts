/** The files of the built game that are there, by address, and those that are on their way. */
const there = new Set<string>();
const coming = new Map<string, Promise<void>>();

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

/** What is on its way may never get an answer. It can still come, but whoever needs it next asks again. */
export const askAnew = (): void => coming.clear();

async function bring(address: string): Promise<void> {
  if (there.has(address)) return;
  const file = coming.get(address) ?? fetchFile(address);
  coming.set(address, file);
  try {
    await file;
    there.add(address);
  } finally {
    coming.delete(address);
  }
}

/** The server no longer has the files of this page, but those of a newer game. */
export class Updated extends Error {}

async function fetchFile(address: string, cache: RequestCache = 'default'): Promise<void> {
  // Native shells may show the game from its files. Those are there, and some browsers don't let a page read them.
  if (location.protocol !== 'file:') {
    const answer = await fetch(address, { cache });
    if (!/javascript|css/.test(answer.headers.get('content-type') ?? '') || !answer.ok) {
      // What came instead of it the last time may have been kept.
      if (cache === 'default') return fetchFile(address, 'reload');
      // Some servers answer with the page itself. A train may answer with its log-in page.
      const isGone = answer.status === 404 || (await answer.text()).includes('boot-logo');
      throw new (isGone ? Updated : Error)(`No part of the game: ${address}`);
    }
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
