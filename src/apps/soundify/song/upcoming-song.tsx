/*
 * Draws the countdown to a song's release below its cover, title and artist. The weeks are counted
 * from the shared game state, and the date comes from the song itself or, failing that, from those
 * weeks.
 */
import { songArtists } from '../../../common/credits';
import { readDateText } from '../../../common/date-text';
import { state } from '../../../core/state';
import { dayInWeeks } from '../../../music/release/release-date';
import { Cover } from '../../../ui/cover';
import { soundifyScheduledWeek } from '../release-countdown';
import type { AnySong } from './credits';
import css from './song.module.css';

interface UpcomingSongProps {
  song: AnySong;
  cover: string | null | undefined;
}

/** Shows how long it takes until the song is released. */
export function UpcomingSong({ song, cover }: UpcomingSongProps) {
  // In the scheduled week itself the difference is 0, but 1 is shown.
  const weeks = Math.max(1, soundifyScheduledWeek(song) - state.week);
  // Only a missing date falls back to the computed day, which uses the raised number of weeks.
  const day = readDateText(song.releaseDate) ?? dayInWeeks(weeks);
  return (
    <div class="text-center">
      <div class={css.cover}>
        <Cover src={cover} size="100%" radius={8} />
      </div>
      <h1 dir="auto" class={css.title}>
        {song.title}
      </h1>
      <p dir="auto" class="text-[15px] text-white/75">
        {songArtists(song)}
      </p>
      <p class="mt-7 font-[800] text-[64px] leading-none">{weeks}</p>
      <p class="mt-1 text-white/75">weeks to drop</p>
      <p class="mt-4 font-[700]">
        Dropping {day.toLocaleDateString('en-US', { month: 'long', day: 'numeric' })}
      </p>
    </div>
  );
}
