import { parseArgs } from 'node:util';
import { ensureInstalled } from './install.mjs';

/**
 * Serves the game as players get it. `node scripts/start.mjs --host --port 8080` shows it to a phone in the same network.
 * Behind `npm start`, PowerShell swallows the `--`.
 */
async function start() {
  const { values } = parseArgs({
    options: { host: { type: 'boolean', default: false }, port: { type: 'string', default: '4173' } },
  });
  ensureInstalled();

  const { build, preview } = await import('vite');
  await build({ logLevel: 'warn' });
  const server = await preview({ preview: { host: values.host, port: Number(values.port) } });
  console.log('\n  Corvanta is running. Open this address in a browser, best at phone size:\n');
  server.printUrls();
}

start().catch(({ message }) => {
  console.error(message);
  process.exitCode = 1;
});
