/*
 * Finds one song by its id and arranges its page by state: Record for a released song, Gone for
 * one taken down, Readiness for the others. Record and Gone each work out the chart run once and
 * pass it down. Credits follow in all three cases, but promotion and release are left out for a
 * song that is gone. An id without a song leads to an empty state.
 */
import { formatCompact, formatMoney } from '../../core/format';
import { count } from '../../core/numbers';
import { open } from '../../core/page';
import { isGone, isReleased, wasReleased } from '../../core/record/is-it-out';
import type { Song } from '../../core/record/song';
import { EmptyState } from '../../ui/empty-state';
import { FactTile } from '../../ui/fact-tile';
import { Below } from '../../ui/growing';
import { HeaderButton } from '../../ui/header-button';
import { WorkPage } from '../../ui/work-page';
import { type ChartRunFacts, chartRunFacts, weeksCharted } from '../analytics/figures/song-chart';
import { songWith } from '../catalog/find';
import { WhatHappened } from '../catalog/what-happened';
import { PlaqueCard } from '../certifications/plaque-card';
import { PromotionPanel } from '../promotion/promotion-panel';
import { ChartHistory } from './chart-history';
import { Credits } from './credits';
import { Readiness } from './readiness';
import { ReleaseSection } from './release-section';
import { SalesAndReach } from './sales-and-reach';
import { SongHero } from './song-hero';
import { FirstWeek, SongStats } from './song-stats';
import { TrackActions } from './track-actions';
import { WherePlaying } from './where-playing';

/** The page of one of the player's songs, with its figures and the next things to do. */
export function SongPage({ id }: { id: number }) {
  const song = songWith(id);
  // This is truthy only if there is a song, which lets TypeScript accept `song.id` in the share
  // button.
  const isOut = song && isReleased(song);
  // The key is the status, so Preact throws away the old page and builds a new one on any change
  // of status, not only on release. State kept inside the page is lost with it.
  return (
    // After its release, a song gets a different page, which starts at the top.
    <WorkPage
      key={song?.status}
      title="Song Detail"
      cover={song?.coverArt}
      trailing={
        isOut && (
          <HeaderButton
            icon="arrow-up-from-bracket"
            label="Share"
            onClick={() => open('openSingleSnapshot', { id: song.id })}
          />
        )
      }
      id="track-detail-content"
    >
      {song ? (
        <>
          <SongHero song={song} />
          {isOut ? <Record song={song} /> : isGone(song) ? <Gone song={song} /> : <Readiness song={song} />}
          <Below isNear={!isOut}>
            <Credits song={song} />
          </Below>
          {!isGone(song) && (
            <Below>
              <PromotionPanel song={song} />
              <ReleaseSection song={song} />
            </Below>
          )}
        </>
      ) : (
        <EmptyState icon="music" title="Song not found." />
      )}
    </WorkPage>
  );
}

/** The page of a song that was taken down. */
function Gone({ song }: { song: Song }) {
  const chart = chartRunFacts(song);
  // If the song was never out, WhatHappened gets no figures, and the sections for first week,
  // platforms, charts and sales are dropped too.
  const wasOut = wasReleased(song);
  return (
    <>
      <WhatHappened work={song}>{wasOut && <PastFigures song={song} chart={chart} />}</WhatHappened>
      {wasOut && (
        <>
          <FirstWeek song={song} />
          <WherePlaying song={song} />
          <ChartHistory {...chart} />
          <SalesAndReach song={song} />
        </>
      )}
    </>
  );
}

/**
 * The body of the page for a released song. FirstWeek, WherePlaying, ChartHistory and
 * SalesAndReach are also used by Gone, so they have to work for a song that is no longer out.
 */
function Record({ song }: { song: Song }) {
  // SongStats takes these facts as one object, while ChartHistory gets them spread into separate
  // props. A renamed field therefore also changes what ChartHistory receives.
  const chart = chartRunFacts(song);
  return (
    <>
      <SongStats song={song} chart={chart} />
      <FirstWeek song={song} />
      <Below>
        <WherePlaying song={song} />
        <ChartHistory {...chart} />
        <SalesAndReach song={song} />
      </Below>
      <Below>
        <PlaqueCard work={song} type="song" />
        <TrackActions song={song} />
      </Below>
    </>
  );
}

/** The figures of a song when it was taken down. */
const PastFigures = ({ song, chart }: { song: Song; chart: ChartRunFacts }) => (
  <div class="mt-2 grid grid-cols-2 gap-2">
    <FactTile label="Lifetime" figure={formatCompact(count(song.streams))} note="All platform streams" />
    <FactTile label="Revenue" figure={formatMoney(count(song.earnings))} note="Saved career earnings" />
    <FactTile
      label="Hot 100 peak"
      figure={chart.peak === null ? 'Not charted' : `#${chart.peak}`}
      note={weeksCharted(chart)}
    />
    <FactTile label="Quality" figure={`${song.quality}/100`} note="Final recorded quality" />
  </div>
);
