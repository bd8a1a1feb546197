import { withArticle, withSign } from '../../../core/format';
import { isReleased } from '../../../core/record/is-it-out';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { songWith } from '../../../music/catalog/find';
import { OwnSong } from '../../../music/catalog/own-song';
import { EmptyState } from '../../../ui/empty-state';
import { ProgressBar } from '../../../ui/progress-bar';
import { ScreenHeader } from '../../../ui/screen-header';
import { SectionTitle } from '../../../ui/section-title';
import { RowFigure } from '../../../ui/song-row';
import { cvtEnsureCareerEvolution } from '../record';
import { ceGenreMatches, liftOf } from '../trend';
import { inPercent, weeksLong } from '../words';
import { Signal } from './signal';

/** The genre that everybody looks for now, and what the player's songs gain by it. */
export function TrendsView() {
  const { trend } = cvtEnsureCareerEvolution();
  const { genre, name, startedWeek, endsWeek } = trend;
  const left = Math.max(0, endsWeek - state.week);
  return (
    <div class="flex h-full flex-col bg-night">
      <ScreenHeader title="Trends" />
      <div class="custom-scroll min-h-0 flex-1 px-edge">
        <section class="card mt-1">
          <Signal isTall />
          <h2 class="figure mt-4 text-[27px] leading-tight">{name}</h2>
          <p class="mt-2.5 text-ink-2">
            Everyone wants {genre} right now. Songs with that sound get {inPercent(liftOf(trend))} more
            streams.
          </p>
          <ProgressBar
            value={(state.week - startedWeek) / Math.max(1, endsWeek - startedWeek)}
            colour="var(--color-violet-light)"
            class="mt-4"
          />
          <p class="small mt-2.5">
            {left === 0 ? 'It ends this week.' : sentence`It'll last another ${weeksLong(left)}.`}
          </p>
        </section>
        <SectionTitle title="Your songs" aside={trend.gains.length > 0 && 'last week'} />
        <Gains />
      </div>
    </div>
  );
}

function Gains() {
  const { trend, break: pause } = cvtEnsureCareerEvolution();
  if (!state.songs.some((song) => isReleased(song) && ceGenreMatches(song, trend.genre))) {
    return (
      <EmptyState icon="tower-broadcast" title={sentence`No ${trend.genre} yet`}>
        Release {withArticle(`${trend.genre} song`)} to get more streams from this trend.
      </EmptyState>
    );
  }
  if (pause.active) return <p class="small">Trends don't help your songs while you're away.</p>;
  if (trend.gains.length === 0) return <p class="small">They'll get more streams from next week.</p>;
  return (
    <>
      {trend.gains.map(({ songId, streams }) => {
        const song = songWith(songId);
        return (
          song && (
            <OwnSong
              key={songId}
              song={song}
              line={song.genre}
              trailing={<RowFigure figure={withSign(streams)} unit="streams" tone="text-up" />}
            />
          )
        );
      })}
    </>
  );
}
