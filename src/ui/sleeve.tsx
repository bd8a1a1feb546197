import type { ComponentChildren } from 'preact';
import { hueOf } from './initials';
import css from './sleeve.module.css';

const LIGHTS = [css.rays, css.rings, css.blinds, css.dots];

/** The stock picture of somebody without a photo. */
export const DEFAULT_AVATAR = 'assets/avatar.svg';

interface SleeveProps {
  artist: { genre: string; sex: 'Male' | 'Female'; avatar: string };
  /** The id of the picture. */
  id?: string;
  children?: ComponentChildren;
  class?: string;
}

/**
 * The sleeve of the artist's first record, shown before there is one. Without a photo, it shows an unknown person in
 * stage lights whose colour depends on the genre.
 */
export function Sleeve({ artist, id, children, class: classes = '' }: SleeveProps) {
  const { genre, avatar, sex } = artist;
  const hue = hueOf(genre);
  return (
    <div class={`${css.sleeve} ${classes}`} style={{ '--hue': hue }}>
      <div key={genre} class={`${css.lights} ${LIGHTS[hue % LIGHTS.length]}`} />
      {avatar === DEFAULT_AVATAR ? (
        <Unknown id={id} hasLongHair={sex === 'Female'} />
      ) : (
        avatar && <img id={id} src={avatar} alt="" decoding="async" draggable={false} />
      )}
      {children}
    </div>
  );
}

function Unknown({ id, hasLongHair }: { id?: string; hasLongHair: boolean }) {
  return (
    <svg
      id={id}
      class={css.unknown}
      viewBox="0 0 200 200"
      preserveAspectRatio="xMidYMax slice"
      aria-hidden="true"
    >
      <path d="M8 230c0-54 22-74 58-84 12-4 19-8 19-18v-8h30v8c0 10 7 14 19 18 36 10 58 30 58 84z" />
      <path d="M100 34c19 0 30 14 30 36 0 26-14 48-30 48S70 96 70 70c0-22 11-36 30-36z" />
      <path
        class={`${css.hair} ${hasLongHair ? '' : 'opacity-0'}`}
        d="M108 31c14-26 62-20 62 30 0 34-10 52-3 82-22-8-31-32-27-56 3-20 2-36-16-42z"
      />
      <path class={css.phones} d="M67 78c-4-34 11-53 33-53s37 19 33 53" />
      <rect x="58" y="66" width="15" height="30" rx="7" />
      <rect x="127" y="66" width="15" height="30" rx="7" />
    </svg>
  );
}

/** A sleeve with the record sticking out. It is as tall as its container. */
export function PeekingRecord({ artist }: { artist: SleeveProps['artist'] }) {
  return (
    <div class={css.record} style={{ '--hue': hueOf(artist.genre) }}>
      <span class={`vinyl ${css.disc}`} />
      <Sleeve artist={artist} class={css.recordSleeve} />
    </div>
  );
}
