import { spawnSync } from 'node:child_process';

/** For so many seconds, another program may be installing something. */
const PATIENCE = 600;

/** Debian's package manager, or nothing if this program may not use it. It asks for no password. */
export function findApt({ withSudo = false } = {}) {
  const isRoot = process.getuid?.() === 0;
  if (!isRoot && !withSudo) return undefined;
  const [program, ...settings] = [
    ...(isRoot ? [] : ['sudo', '-n']),
    ...['env', 'DEBIAN_FRONTEND=noninteractive', 'LC_ALL=C'],
    ...['apt-get', '-o', `DPkg::Lock::Timeout=${PATIENCE}`],
  ];
  const apt = (...given) => spawnSync(program, [...settings, ...given], { encoding: 'utf8' });
  if (apt('--version').status !== 0) return undefined;

  /** Even when the package list can't be refreshed, the old list may still lead to the packages. */
  const refresh = () => {
    let answer = apt('update');
    // While another program refreshes the list, `apt-get` doesn't wait by itself.
    for (let waited = 0; waited < PATIENCE && answer.stderr.includes('Could not get lock'); waited += 5) {
      spawnSync('sleep', ['5']);
      answer = apt('update');
    }
    return answer;
  };
  return { refresh, install: (...names) => apt('install', '--yes', '--no-install-recommends', ...names) };
}
