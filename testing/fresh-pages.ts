import { createRequire } from 'node:module';
import { Script } from 'node:vm';
import { build, type Rolldown } from 'vite';

type Saving = typeof import('./saving-game');

/**
 * Opens pages that know nothing of earlier ones. Loading the modules anew takes a tenth of a second each time; running one
 * script with all of them takes a few milliseconds.
 */
export async function freshPages(): Promise<() => Saving> {
  const { output } = (await build({
    configFile: false,
    logLevel: 'error',
    ssr: { noExternal: true },
    build: {
      ssr: 'testing/saving-game.ts',
      write: false,
      minify: false,
      rollupOptions: { output: { format: 'cjs', codeSplitting: false } },
    },
  })) as Rolldown.RolldownOutput;
  const script = new Script(`(exports, require) => {${output[0].code}\n}`, { filename: 'saving-game.js' });
  const require = createRequire(import.meta.url);
  return () => {
    const page = {} as Saving;
    script.runInThisContext()(page, require);
    return page;
  };
}
