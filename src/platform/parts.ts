/** Files of the built game, by address: on their way, or there. */
const files = new Map<string, Promise<void>>();
/** Those that somebody has asked for and that haven't come. */
const missing = new Set<string>();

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

/** Asks once more for everything that hasn't come. */
export const bringMissing = (): Promise<unknown> => Promise.all([...missing].map(bring));

function bring(address: string): Promise<void> {
  const known = files.get(address);
  if (known) return known;
  const coming = (address.endsWith('.css') ? applyStyles : readScript)(address);
  files.set(address, coming);
  missing.add(address);
  coming.then(
    () => missing.delete(address),
    () => files.delete(address),
  );
  return coming;
}

async function readScript(address: string): Promise<void> {
  // Native shells may show the game from its files. Those are there, and some browsers don't let a page read them.
  if (location.protocol === 'file:') return;
  // What came instead of it the last time may have been kept.
  const answer = await fetch(address, { cache: missing.has(address) ? 'reload' : 'default' });
  // The log-in page of a train answers for a script, too.
  if (!answer.ok || !/javascript/.test(answer.headers.get('content-type') ?? ''))
    throw new Error(`Not a script of the game: ${address}`);
  await answer.arrayBuffer();
}

async function applyStyles(address: string): Promise<void> {
  // The page itself names the first ones.
  if ([...document.styleSheets].some(({ href }) => href === address)) return;
  const link = document.createElement('link');
  const applied = new Promise<void>((arrive, fail) => {
    link.onload = () => arrive();
    link.onerror = () => {
      link.remove();
      fail(new Error(`No styles: ${address}`));
    };
  });
  Object.assign(link, { rel: 'stylesheet', crossOrigin: '', href: address });
  document.head.append(link);
  return applied;
}
