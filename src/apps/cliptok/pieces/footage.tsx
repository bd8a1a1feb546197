import type { ClipTokVideo } from '../../../core/record/social';
import type { Song } from '../../../core/record/song';
import { Cover } from '../../../ui/cover';
import css from './footage.module.css';

type Filmed = Pick<ClipTokVideo, 'concept' | 'visualStyle' | 'hasOwnPicture'> & {
  cover?: string | null;
  song?: Song;
};

/**
 * What is drawn in front of a song's cover: light, people or the title as large words. Posters and magazines stand
 * before the clip as a whole, because they are there to be read. Other concepts show the picture alone.
 */
const SCENES: Record<string, 'stage' | 'studio' | 'lyric' | 'print'> = {
  Performance: 'stage',
  Studio: 'studio',
  Snippet: 'studio',
  Lyric: 'lyric',
  'Album tracklist announcement': 'print',
  'Magazine cover reveal': 'print',
};

/**
 * Draws a clip: its cover fills the card. If that is the cover of its song, the concept and the visual style decide what
 * lies over it; a photo of the player's own is shown as it is. It only moves inside an element with `data-live="true"`.
 */
export function Footage(clip: Filmed) {
  const { cover, concept = 'Performance', visualStyle, song } = clip;
  const { hasOwnPicture = cover !== song?.coverArt } = clip;
  const isPhoto = hasOwnPicture && SCENES[concept] !== 'print';
  const scene = isPhoto ? undefined : SCENES[concept];
  const shot = isPhoto ? undefined : visualStyle;
  return (
    <div aria-hidden="true" class={css.footage} data-scene={scene} data-shot={shot}>
      <div class={css.hand}>
        <Cover src={cover} size="100%" radius={0} class={css.film} />
      </div>
      {scene === 'print' && (
        <Cover
          src={cover}
          size="90%"
          radius={0}
          class={`${css.print} aspect-auto! bg-transparent! object-contain! outline-0!`}
        />
      )}
      {scene === 'stage' && <Stage />}
      {scene === 'studio' && <Studio />}
      {scene === 'lyric' && song && <Lyric words={song.title} />}
      {shot === 'Cinematic' && <span class={css.bars} />}
      {shot === 'Retro' && <span class={css.tape} />}
      {shot === 'High energy' && <span class={css.flash} />}
    </div>
  );
}

const HEADS = [8, 52, 97, 139, 184, 231, 276, 322, 371];
/** Arms, each drawn from the shoulder to the hand. */
const ARMS = [
  'M30 150Q14 96 30 58',
  'M118 150Q140 104 124 70',
  'M206 150Q190 92 214 44',
  'M298 150Q318 108 306 74',
  'M352 150Q338 98 358 60',
];
/** Some of the hands hold a phone. */
const PHONES = [ARMS[0], ARMS[2], ARMS[3]].map((arm) => arm!.split(/[Q ]/).slice(-2).map(Number));

/** A concert: spotlights and a crowd. */
const Stage = () => (
  <>
    <span class={css.beam} />
    <span class={`${css.beam} ${css.other}`} />
    <svg class={css.crowd} viewBox="0 0 390 150" preserveAspectRatio="xMidYMax slice">
      <title>Crowd</title>
      <path class={css.arms} d={ARMS.join('')} />
      {HEADS.map((x, place) => (
        <path
          key={x}
          d={`M${x - 17} ${112 - (place % 3) * 8}a17 20 0 0 1 34 0c0 10-3 15-6 18 14 3 22 10 24 60h-70c2-50 10-57 24-60-3-3-6-8-6-18z`}
        />
      ))}
      {PHONES.map(([x, y]) => (
        <rect key={x} class={css.phone} x={x! - 9} y={y! - 27} width="18" height="30" rx="3" />
      ))}
    </svg>
  </>
);

const BARS = Array.from({ length: 17 }, (_, place) => place);

/** A microphone with a moving sound wave. */
const Studio = () => (
  <>
    <span class={css.wave}>
      {BARS.map((bar) => (
        <i key={bar} style={{ '--bar': bar }} />
      ))}
    </span>
    <svg class={css.microphone} viewBox="0 0 120 300">
      <title>Microphone</title>
      <path d="M60 300V150" />
      <path d="M22 78v20a38 38 0 0 0 76 0V78" />
      <rect x="32" y="6" width="56" height="104" rx="28" />
    </svg>
  </>
);

const MOST_WORDS = 5;

/** The words of the title, appearing one after the other. */
function Lyric({ words }: { words: string }) {
  const sung = words.split(/\s+/).slice(0, MOST_WORDS);
  const longest = Math.max(...sung.map((word) => [...word].length), 4);
  return (
    <span class={css.lyric} dir="auto" style={{ '--letters': longest, '--words': sung.length }}>
      {sung.map((word, place) => (
        <b key={place} style={{ '--word': place }}>
          {word}
        </b>
      ))}
    </span>
  );
}
