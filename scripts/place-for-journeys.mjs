import { createServer } from 'node:net';

/** What `playwright.config.mjs` wants to be told: a browser, and where the game is served meanwhile. */
export async function placeForJourneys() {
  const { findChromium } = await import('./chromium.mjs');
  return {
    CORVANTA_CHROMIUM: findChromium(),
    CORVANTA_GAME_PORT: await freePort(),
    CORVANTA_MODULES_PORT: await freePort(),
  };
}

/** Several checkouts may be tested on one machine at the same time. */
function freePort() {
  return new Promise((resolve) => {
    const server = createServer().listen(0, '127.0.0.1', () => {
      const { port } = server.address();
      server.close(() => resolve(String(port)));
    });
  });
}
