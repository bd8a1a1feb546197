/*
 * Shows the current industry trend and the released songs of the player that match its genre. The
 * trend is read from the career record and the songs from the state; ceGenreMatches decides which
 * belong together. The page only displays the boost and applies none itself. Without a matching
 * song, a hint names the genre to make music in.
 */
import { counted } from '../../../common/counted';
import { firstSorted } from '../../../core/first-sorted';
import { formatCompact } from '../../../core/format';
import { isReleased } from '../../../core/record/is-it-out';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { OwnSong } from '../../../music/catalog/own-song';
import { EmptyState } from '../../../ui/empty-state';
import { Page } from '../../../ui/page';
import { SectionTitle } from '../../../ui/section-title';
import css from '../evolution.module.css';
import { PaneHead } from '../pane-head';
import { cvtEnsureCareerEvolution } from '../record';
import { ceGenreMatches } from '../trend';

/**
 * The most songs listed.
 */
const SONGS = 8;

/** The genre that everybody looks for now, and the player's songs that gain by it. */
export function TrendsView() {
  // The strength is a factor, where 1 means no change: 1.25 is shown as 25% stronger. The end is a
  // week number, so in week 40 a trend with endsWeek 52 has 12 weeks remaining.
  const { genre, name, strength, endsWeek } = cvtEnsureCareerEvolution().trend;
  // The comparison puts the songs with the most streams this week first, so those are the ones
  // kept when more than SONGS match. Unreleased songs are left out before that, even if their
  // genre fits.
  const matching = firstSorted(
    state.songs.filter((song) => isReleased(song) && ceGenreMatches(song, genre)),
    SONGS,
    (one, other) => other.weeklyStreams - one.weeklyStreams,
  );
  // The remaining weeks stop at 0, so a trend that is past its end and not yet replaced never
  // shows a negative number. Rounding the percentage removes the tiny remainders that subtracting
  // 1 from a fraction leaves.
  return (
    <Page title="Trends">
      <PaneHead caption="FEATURE 9" title="Dynamic Industry Trends">
        The market changes every 8–14 weeks. Matching music receives a real weekly discovery boost.
      </PaneHead>
      <section class="card">
        <Signal />
        <p class="label mt-4">MARKET SIGNAL · WEEK {state.week}</p>
        <h3 class="figure mt-2 text-[27px] leading-tight">{name}</h3>
        <p class="mt-2.5 text-ink-2">
          {sentence`${genre} is receiving ${Math.round(100 * (strength - 1))}% stronger discovery signals.`}
        </p>
        <p class="small mt-3 flex flex-wrap justify-between gap-x-4">
          <span>{sentence`${counted(Math.max(0, endsWeek - state.week), 'week')} remaining`}</span>
          <span>{counted(matching.length, 'compatible track')}</span>
        </p>
      </section>
      <SectionTitle title="Your matching catalog" />
      {matching.length === 0 ? (
        <EmptyState icon="tower-broadcast" title="No matching catalog yet">
          {sentence`Create or release ${genre} music to participate in this cycle.`}
        </EmptyState>
      ) : (
        matching.map((song) => <Boosted key={song.id} song={song} />)
      )}
    </Page>
  );
}

/**
 * Says "boosted" without checking, so it may only get songs that have passed the genre filter in
 * TrendsView.
 */
const Boosted = ({ song }: { song: Song }) => (
  <OwnSong
    song={song}
    line={`${formatCompact(song.weeklyStreams)} this week`}
    trailing={<span class="small text-up">boosted</span>}
  />
);

/** Four rising bars, for something that is happening now. */
export const Signal = () => (
  <span class={css.signal} aria-hidden="true">
    <i />
    <i />
    <i />
    <i />
  </span>
);
