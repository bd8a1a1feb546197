/*
 * Draws the song page's content for songs that can't be played: those still to come and those
 * taken down. Both views hand their texts to one shared layout, which puts them below the cover,
 * the title and the artist. The countdown is worked out from the current week in the shared state
 * at each drawing.
 */
import type { ComponentChildren } from 'preact';
import { songArtists } from '../../../common/credits';
import { readDateText } from '../../../common/date-text';
import { state } from '../../../core/state';
import { dayInWeeks } from '../../../music/release/release-date';
import { Cover } from '../../../ui/cover';
import { soundifyScheduledWeek } from '../presaves/coming';
import type { AnySong } from './credits';
import css from './song.module.css';

type Picture = string | null | undefined;

/** Shows how long it takes until the song is released. */
export function UpcomingSong({ song, cover }: { song: AnySong; cover: Picture }) {
  // Never falls below one: a song scheduled for week 12 shows 2 in week 10, and 1 in week 11 as
  // well as in week 12.
  const weeks = Math.max(1, soundifyScheduledWeek(song) - state.week);
  // A readable release date wins. Otherwise the day is derived from the number of weeks above, so
  // the two agree.
  const day = readDateText(song.releaseDate) ?? dayInWeeks(weeks);
  return (
    <Silent title={song.title} artist={songArtists(song)} cover={cover}>
      <p class="mt-7 font-[800] text-[64px] leading-none">{weeks}</p>
      <p class="mt-1 text-white/75">weeks to drop</p>
      <p class="mt-4 font-[700]">
        Dropping {day.toLocaleDateString('en-US', { month: 'long', day: 'numeric' })}
      </p>
    </Silent>
  );
}

/** Shown for links to a song that was taken down. */
export const TakenDownSong = ({ title, cover }: { title: string; cover: Picture }) => (
  <Silent title={title} artist={state.name} cover={cover} isGone>
    <p class="mt-7 font-[700]">This song is no longer on Soundify.</p>
    <p class="mt-1 text-white/75">It was taken down by its rights holders.</p>
  </Silent>
);

interface SilentProps {
  title: string;
  artist: string;
  cover: Picture;
  /**
   * Fades the cover and takes out its colour.
   */
  isGone?: boolean;
  children: ComponentChildren;
}

/**
 * The components above use this constant before it is set. That works because they read it only
 * when they are drawn.
 */
const Silent = ({ title, artist, cover, isGone, children }: SilentProps) => (
  <div class="text-center">
    <div class={css.cover}>
      <Cover src={cover} size="100%" radius={8} class={isGone ? 'opacity-40 grayscale' : ''} />
    </div>
    <h1 dir="auto" class={`line-clamp-3 ${css.title}`}>
      {title}
    </h1>
    <p dir="auto" class="text-[15px] text-white/75">
      {artist}
    </p>
    {children}
  </div>
);
