/** Files of the built game that are on their way or there, by address. Null for one that didn't come. */
const files = new Map<string, Promise<void> | null>();

/**
 * Every `import()` of the built game goes through here, see `scripts/parts.mjs`. Some browsers never ask again for a script
 * that has failed, so it is only imported once it has been read to its end.
 */
export async function importPart<Part>(part: string, load: () => Promise<Part>): Promise<Part> {
  const needs = JSON.parse(document.getElementById('parts')!.textContent!) as Record<string, string[]>;
  await Promise.all(needs[part]!.map((name) => bring(new URL(name, document.baseURI).href)));
  return load();
}

/** Whoever needs a file that didn't come asks for it again. */
function bring(address: string): Promise<void> {
  const known = files.get(address);
  if (known) return known;
  const file = fetchFile(address);
  files.set(address, file);
  file.catch(() => files.set(address, null));
  return file;
}

/** The server no longer has the files of this page, but those of a newer game. */
export class Updated extends Error {}

/** What hasn't sent anything for so long never will. */
const SILENCE_MS = 20_000;

async function fetchFile(address: string): Promise<void> {
  // Native shells may show the game from its files. Those are there, and some browsers don't let a page read them.
  if (location.protocol !== 'file:') await readFile(address);
  if (address.endsWith('.css')) await applyStyles(address);
}

async function readFile(address: string): Promise<void> {
  const request = new AbortController();
  let silence: ReturnType<typeof setTimeout> | undefined;
  const listen = () => {
    clearTimeout(silence);
    silence = setTimeout(() => request.abort(), SILENCE_MS);
  };
  listen();
  try {
    // The browser may have kept what came instead of it the last time.
    const cache = files.has(address) ? 'reload' : 'default';
    const answer = await fetch(address, { cache, signal: request.signal });
    if (!answer.ok || !/javascript|css/.test(answer.headers.get('content-type') ?? '')) {
      // Some servers answer with the page itself. A train may answer with its log-in page.
      const isGone = answer.status === 404 || (await answer.text()).includes('boot-logo');
      // So that the browser has the new page when the game is opened again.
      if (isGone) void fetch(location.href, { cache: 'reload' }).catch(() => {});
      throw new (isGone ? Updated : Error)(`No part of the game: ${address}`);
    }
    const reader = answer.body!.getReader();
    while (!(await reader.read()).done) listen();
  } finally {
    clearTimeout(silence);
  }
}

async function applyStyles(address: string): Promise<void> {
  // The page itself names the first ones.
  if ([...document.styleSheets].some(({ href }) => href === address)) return;
  const link = document.createElement('link');
  const applied = new Promise((arrive, fail) => {
    link.onload = arrive;
    link.onerror = fail;
    setTimeout(fail, SILENCE_MS, new Error(`No answer: ${address}`));
  });
  Object.assign(link, { rel: 'stylesheet', crossOrigin: '', href: address });
  document.head.append(link);
  await applied.catch((fault) => {
    link.remove();
    throw fault;
  });
}
