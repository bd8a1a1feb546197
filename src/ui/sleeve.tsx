import type { ComponentChildren } from 'preact';
import { hueOf } from './initials';
import css from './sleeve.module.css';
import { stageLights, unknownArtist } from './unknown-artist';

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
 * stage lights, and without a picture only the lights.
 */
export function Sleeve({ artist, id, children, class: classes = '' }: SleeveProps) {
  const { genre, avatar } = artist;
  const picture = avatar === DEFAULT_AVATAR ? unknownArtist(artist) : avatar || stageLights(genre);
  return (
    <div class={`${css.sleeve} ${classes}`}>
      <img
        class="fills-frame"
        key={picture}
        id={id}
        src={picture}
        alt=""
        decoding="async"
        draggable={false}
      />
      {children}
    </div>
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
