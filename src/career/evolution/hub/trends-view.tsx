import { formatCompact } from '../../../core/format';
import { isReleased } from '../../../core/record/is-it-out';
import { state } from '../../../core/state';
import { OwnSong } from '../../../music/catalog/own-song';
import { EmptyState } from '../../../ui/empty-state';
import { ProgressBar } from '../../../ui/progress-bar';
import { ScreenHeader } from '../../../ui/screen-header';
import { SectionTitle } from '../../../ui/section-title';
import { RowFigure } from '../../../ui/song-row';
import { cvtEnsureCareerEvolution } from '../record';
import { ceGenreMatches } from '../trend';
import { inWeeks } from '../words';
import { Signal } from './signal';

const SHOWN = 8;

/** The current trend, and the player's songs that profit from it. */
export function TrendsView() {
  const { trend, break: pause } = cvtEnsureCareerEvolution();
  const { genre, name, strength, startedWeek, endsWeek } = trend;
  const fitting = state.songs
    .filter((song) => isReleased(song) && ceGenreMatches(song, genre))
    .sort((one, other) => other.weeklyStreams - one.weeklyStreams);
  const left = Math.max(0, endsWeek - state.week);
  return (
    <div class="flex h-full flex-col bg-night">
      <ScreenHeader title="Dynamic Industry Trends" />
      <div class="custom-scroll min-h-0 flex-1 px-edge">
        <section class="card mt-1">
          <Signal isTall />
          <p class="label mt-4">Market signal · Week {state.week}</p>
          <h2 class="figure mt-2 text-[27px] leading-tight">{name}</h2>
          <p class="mt-2.5 text-ink-2">
            {genre} is receiving {Math.round(100 * (strength - 1))}% stronger discovery signals.
          </p>
          <ProgressBar
            value={(state.week - startedWeek) / Math.max(1, endsWeek - startedWeek)}
            colour="var(--color-violet-light)"
            class="mt-4"
          />
          <p class="small mt-2.5 flex justify-between gap-3">
            <span>{inWeeks(left)} remaining</span>
            <span>
              {fitting.length} compatible {fitting.length === 1 ? 'track' : 'tracks'}
            </span>
          </p>
        </section>
        <p class="small mt-3">
          The market changes every 8–14 weeks. Matching music receives a real weekly discovery boost.
        </p>
        <SectionTitle title="Your matching catalog" />
        {fitting.length === 0 && (
          <EmptyState icon="tower-broadcast" title="No matching catalog yet">
            Create or release {genre} music to participate in this cycle.
          </EmptyState>
        )}
        {fitting.slice(0, SHOWN).map((song) => (
          <OwnSong
            key={song.id}
            song={song}
            line={`${formatCompact(song.weeklyStreams)} this week`}
            trailing={!pause.active && <RowFigure figure="boosted" tone="text-up" />}
          />
        ))}
      </div>
    </div>
  );
}
