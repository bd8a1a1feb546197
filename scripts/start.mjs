import { ensureInstalled } from './install.mjs';

ensureInstalled();

const { createServer } = await import('vite');
const server = await createServer({ server: { host: process.env.CORVANTA_HOST } });
await server.listen();
console.log('\n  Corvanta is running. Open this address in a browser, best at phone size:\n');
server.printUrls();
