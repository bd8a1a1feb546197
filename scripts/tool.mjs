import { spawnSync } from 'node:child_process';
import { ensureInstalled } from './install.mjs';

/** Runs a tool of the project, such as `node scripts/tool.mjs vite build`, and installs it first if it is missing. */
ensureInstalled();

const TOOLS = {
  biome: 'node_modules/@biomejs/biome/bin/biome',
  vite: 'node_modules/vite/bin/vite.js',
};

const [name, ...options] = process.argv.slice(2);
const { status } = spawnSync(process.execPath, [TOOLS[name], ...options], { stdio: 'inherit' });
process.exitCode = status ?? 1;
