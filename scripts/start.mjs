import { ensureInstalled } from './install.mjs';

ensureInstalled();

const { createServer } = await import('vite');
// `npm start -- --host` shows the game to a phone in the same network.
const server = await createServer({ server: { host: process.argv.includes('--host') } });
await server.listen();
console.log('\n  Corvanta is running. Open this address in a browser, best at phone size:\n');
server.printUrls();
