import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';

/** Installs the packages of the lock file, unless they are there already, whoever has installed them. */
export function ensureInstalled() {
  // npm writes this list when an installation is complete.
  const there = packagesIn('node_modules/.package-lock.json');
  const wanted = Object.entries(packagesIn('package-lock.json')).filter(([place]) => place !== '');
  // Of the optional ones, each system only has its own.
  if (wanted.every(([place, { version, optional }]) => optional || there[place]?.version === version)) return;

  console.log('Installing what the game is built with …');
  const { status } = spawnSync('npm', ['ci', '--include=dev', '--no-audit', '--no-fund'], {
    stdio: 'inherit',
    shell: process.platform === 'win32',
  });
  if (status !== 0) {
    console.error('The packages could not be installed; the messages above say why.');
    process.exit(status ?? 1);
  }
}

const packagesIn = (file) => (existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')).packages : {});
