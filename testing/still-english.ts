import { interfaceTexts } from '../scripts/interface-texts.mjs';
import { lineInLanguage } from '../src/i18n/in-language';
import { careerNames } from '../src/i18n/names';
import { setAside } from '../src/i18n/set-aside';
import { speak } from '../src/i18n/translate';
import type { EventLine } from '../src/sim/week/week';

type Said = EventLine['parts'];

/** A language in which every letter is the same. Whatever can be translated is written in it. */
const strange = Object.fromEntries(
  [...interfaceTexts().keys()].map((english) => [english, english.replace(/\p{L}/gu, '§')]),
);

/** Names begin with a capital, but for these words in them. */
const IN_NAMES = new Set(['and', 'del', 'for', 'from', 'the', 'with']);

/**
 * The notices and lines in which players of every other language would read English words. To mend one, write it as one
 * `sentence`, or add what stands in its gap to `scripts/small-texts.txt`.
 */
export function stillEnglish(said: readonly Said[]): string[] {
  speak(strange);
  const names = careerNames();
  const shown = said.map((parts) =>
    lineInLanguage(parts)
      .map((part) => (typeof part === 'string' ? part : 'Name'))
      .join(''),
  );
  speak(null);
  return shown.filter((text) => {
    const own = setAside(text, names).text.replace(/[“"][^”"]*[”"]|@\S+/g, '');
    return own.match(/(?<![\p{L}’'-])\p{Ll}{3,}/gu)?.some((word) => !IN_NAMES.has(word));
  });
}
