import { readdirSync, readFileSync } from 'node:fs';

const { dependencies } = JSON.parse(readFileSync('package.json', 'utf8'));
/** Whatever players get with the game. Tailwind only works while it is built, but its basic styles come along. */
const PASSED_ON = [...Object.keys(dependencies), 'tailwindcss'];

/** The makers allow that if their names and licenses are passed on, too. */
export const passOnLicenses = () => ({
  name: 'licenses',
  apply: 'build',
  generateBundle() {
    const texts = PASSED_ON.map((name) => {
      const folder = `node_modules/${name}`;
      const file = readdirSync(folder).find((each) => /^license/i.test(each));
      return `${name}\n\n${readFileSync(`${folder}/${file}`, 'utf8').trim()}\n`;
    });
    this.emitFile({ type: 'asset', fileName: 'licenses.txt', source: texts.join(`\n${'='.repeat(80)}\n\n`) });
  },
});
