import { createServer } from 'node:net';

/** The settings that `playwright.config.mjs` reads: which browser to use, and on which port the game is served. */
export async function placeForJourneys() {
  const { findChromium } = await import('./chromium.mjs');
  return {
    CORVANTA_CHROMIUM: findChromium(),
    CORVANTA_GAME_PORT: await freePort(),
    CORVANTA_MODULES_PORT: await freePort(),
  };
}

/** Finds a free port, because several checkouts may be tested on one machine at the same time. */
function freePort() {
  return new Promise((resolve) => {
    const server = createServer().listen(0, '127.0.0.1', () => {
      const { port } = server.address();
      server.close(() => resolve(String(port)));
    });
  });
}
