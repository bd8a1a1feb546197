import { formatCompact, theCountry } from '../../core/format';
import { sameId } from '../../core/ids';
import { open } from '../../core/page';
import { releaseWeekOf } from '../../core/record/release';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { COUNTRY_DATA } from '../../data/countries';
import { sentence } from '../../i18n/sentence';
import { Cover } from '../../ui/cover';
import { Icon } from '../../ui/icon';
import { getRegionalChartSnapshot, getSongRegionalChartStreams } from '../../world/charts/country-charts';
import { distanceTo } from '../../world/charts/distance';
import { isLedByPlayer } from '../catalog/ownership';
import { isNew } from '../release/waiting';

export const newestSong = () => newest(state.songs.filter((song) => isNew(song) && isLedByPlayer(song)));

/** The first weeks of the newest song. */
export function NewestSong() {
  const song = newestSong();
  if (!song) return null;
  const { id, title, coverArt, streams, weeklyStreams } = song;
  const isUnheard = state.week === releaseWeekOf(song) && streams === 0;
  return (
    <button
      type="button"
      class="card mt-1 flex w-full items-center gap-3.5 p-3 text-left active:opacity-80"
      onClick={() => open('showSongDetails', { id })}
    >
      <Cover src={coverArt} size={64} radius={12} />
      <span class="min-w-0 flex-1">
        <span class="label block">
          {isUnheard ? 'Out this week' : sentence`New · ${formatCompact(weeklyStreams)} streams`}
        </span>
        <span dir="auto" class="mt-1 line-clamp-2 break-words font-[680] text-[17px] leading-tight">
          {title}
        </span>
        <span class="small mt-1 block">
          {isUnheard ? "You'll see its first streams next week." : standingAtHome(song)}
        </span>
      </span>
      <Icon name="chevron-right" class="text-small text-ink-3" />
    </button>
  );
}

/** The song's place on the chart of the player's country, or how much is missing. */
function standingAtHome(song: Song): string {
  const { country } = state;
  if (!country || !COUNTRY_DATA[country]) return '';
  const { name } = COUNTRY_DATA[country];
  const chart = getRegionalChartSnapshot(country);
  const row = chart.find(({ id, isPlayer }) => isPlayer && sameId(id, song.id));
  if (row) return `#${row.rank} in ${theCountry(name)}`;
  // A beginner is worlds away from the chart. How far says nothing yet, and only spoils the first song.
  const isFarAway = getSongRegionalChartStreams(song, country) < (chart.at(-1)?.weeklyStreams ?? 0) / 10;
  if (isFarAway) return sentence`${formatCompact(song.streams)} lifetime streams`;
  const distance = distanceTo(chart, country, [song]);
  return distance && `${name}: ${distance}`;
}

/** The latest release. If there are several, the most streamed, or the best one before their first streams. */
const newest = (songs: readonly Song[]): Song | undefined =>
  [...songs].sort(
    (one, other) =>
      releaseWeekOf(other) - releaseWeekOf(one) ||
      other.weeklyStreams - one.weeklyStreams ||
      other.quality - one.quality,
  )[0];
