import { GrowingField } from '../../ui/growing-field';
import { PeekingRecord } from '../../ui/sleeve';
import css from './create.module.css';
import type { ArtistDraft } from './draft';

const LONGEST = 120;

/** The stage name on the sleeve. It can be edited there. */
export function StageName({ name, onChange }: { name: string; onChange: (name: string) => void }) {
  const { size, stretch, ems } = nameType(name || 'Artist name');
  return (
    <GrowingField
      id="input-name"
      class={css.stageName}
      style={{ '--size': `${size}px`, '--stretch': `${stretch}%`, '--ems': ems }}
      label="Artist name"
      placeholder="Artist name"
      longest={LONGEST}
      value={name}
      onChange={onChange}
    />
  );
}

/** A summary of the artist, shown at the top of the later steps. */
export function ArtistLine({ artist }: { artist: ArtistDraft }) {
  const { stretch, wordEms } = nameType(artist.name);
  return (
    <div class={css.line}>
      <PeekingRecord artist={artist} />
      <div class={css.lineText}>
        <p
          dir="auto"
          class={`${css.lineName} text-left`}
          style={{ fontStretch: `${stretch}%`, '--ems': wordEms }}
        >
          {artist.name || '—'}
        </p>
        <p dir="auto" class="small mt-1 truncate text-left">
          {artist.fanbaseName}
        </p>
      </div>
    </div>
  );
}

/** Scripts with square letters, in which a line can break after any letter. */
const SQUARE = /[\p{Script=Han}\p{Script=Hiragana}\p{Script=Katakana}\p{Script=Hangul}]/u;

const SETTINGS = [
  { upTo: 8, size: 60, stretch: 125, letter: 0.78 },
  { upTo: 14, size: 50, stretch: 112, letter: 0.7 },
  { upTo: 26, size: 42, stretch: 90, letter: 0.58 },
  { upTo: 44, size: 33, stretch: 78, letter: 0.52 },
  { upTo: 80, size: 25, stretch: 75, letter: 0.5 },
] as const;
const ONE_LINE = 14;
const SMALLEST = { size: 19, stretch: 75, letter: 0.5 };

/**
 * The font size and width for a name on a sleeve. The longer the name, the smaller and narrower. `ems` is the width of
 * a line, `wordEms` that of the longest word.
 */
export function nameType(name: string) {
  const letters = [...name.trim()];
  const length = letters.reduce((sum, letter) => sum + (SQUARE.test(letter) ? 1.7 : 1), 0);
  const { size, stretch, letter } = SETTINGS.find(({ upTo }) => length <= upTo) ?? SMALLEST;
  const words = name.split(/[\s-]+/).filter((word) => !SQUARE.test(word));
  const longest = Math.max(1, ...words.map((word) => [...word].length));
  const wordEms = Math.max(1, longest * letter);
  return { size, stretch, wordEms, ems: length <= ONE_LINE ? Math.max(1, length * letter) : wordEms };
}
