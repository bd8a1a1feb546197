import { parseArgs } from 'node:util';
import { ensureInstalled } from './install.mjs';

/** Serves the game as players get it. `npm start -- --host --port 8080` shows it to a phone in the same network. */
const { values } = parseArgs({
  options: { host: { type: 'boolean', default: false }, port: { type: 'string' } },
});
ensureInstalled();

const { build, preview } = await import('vite');
await build({ logLevel: 'warn' });
const server = await preview({ preview: { host: values.host, port: Number(values.port ?? 4173) } });
console.log('\n  Corvanta is running. Open this address in a browser, best at phone size:\n');
server.printUrls();
