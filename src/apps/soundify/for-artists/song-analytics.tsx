/*
 * Renders the page of figures for one song of the player. The id is looked up on every render, and
 * the song's standing in the catalog and its weekly plays are worked out from the record, then
 * handed to the cards. HideCard at the end gets the id alone and not the song.
 */
import { formatCompact } from '../../../core/format';
import { isReleased } from '../../../core/record/is-it-out';
import { songWith } from '../../../music/catalog/find';
import { useLeaveIfGone } from '../../../shell/phone/app-pages';
import { Curve } from '../../../ui/curve';
import { playsOf, SONG_TREND, trendOf, weeklyPlaysOf } from '../plays';
import css from './for-artists.module.css';
import { HideCard, Presence } from './hide-card';
import { Banner, Card, ForArtistsFrame, Stats } from './pieces';
import { standingOf } from './work-figures';

export function SongAnalytics({ id }: { id: number }) {
  const found = songWith(id);
  // A song that is not released counts as missing, just like an unknown id.
  const song = found && isReleased(found) ? found : undefined;
  // Has to stay above the early return, since hooks must run in the same order on every render. It
  // gets undefined when there is no song to show.
  useLeaveIfGone(song);
  if (!song) return null;
  // The share is used as a percentage three times: in the figures, as the width of the bar, and
  // for the rest. A share of 37 leaves 100 - 37 = 63.
  const { rank, of, share } = standingOf(song);
  const weekly = weeklyPlaysOf(song);
  return (
    <ForArtistsFrame title="Song Analytics" line="Soundify">
      <Banner cover={song.coverArt} title={song.title}>
        {song.project ? 'Album track' : 'Single'} · <Presence id={id} work="song" />
      </Banner>
      <Stats
        stats={[
          { label: 'Soundify Streams', value: formatCompact(playsOf(song)), line: 'all time', isMain: true },
          { label: 'Weekly', value: formatCompact(weekly), line: 'this week' },
          { label: 'Catalog Rank', value: `#${rank}`, line: `of ${of}` },
          { label: 'Catalog Share', value: `${share}%`, line: 'of all streams' },
        ]}
      />
      <Card title="Weekly Trend" line="Last 8 weeks on Soundify">
        <Curve values={trendOf(weekly, SONG_TREND)} label="Weekly streams" lines={2} hasTopLine />
      </Card>
      <Card title="Share of Catalog Streams" line="This song vs. your full catalog">
        <div class={css.split}>
          <span style={{ width: `${share}%` }} />
        </div>
        <p class="flex justify-between gap-3 text-[13px] text-ink-2">
          <span dir="auto" class="truncate text-ink">
            {song.title} · {share}%
          </span>
          <span class="shrink-0">Rest · {100 - share}%</span>
        </p>
      </Card>
      <HideCard id={id} work="song" />
    </ForArtistsFrame>
  );
}
