import { spawnSync } from 'node:child_process';

/**
 * The browsers in which some journeys are played as well, with their commands and Debian's packages. iPhones draw every
 * page with WebKit. It opens a window, so it needs a screen.
 */
const OTHER_BROWSERS = {
  webkit: { commands: ['WebKitWebDriver', 'Xvfb'], packages: ['webkit2gtk-driver', 'xvfb'] },
  firefox: { commands: ['firefox-esr'], packages: ['firefox-esr'] },
};

const isHere = (browser) =>
  OTHER_BROWSERS[browser].commands.every(
    (command) => spawnSync('sh', ['-c', 'command -v "$0"', command]).status === 0,
  );

export const otherBrowsers = () => Object.keys(OTHER_BROWSERS).filter(isHere);

/** What Debian has to install for the browsers that aren't here. */
export const missingPackages = () =>
  Object.keys(OTHER_BROWSERS).flatMap((browser) => (isHere(browser) ? [] : OTHER_BROWSERS[browser].packages));
