import { useRef } from 'preact/hooks';
import { formatCompact, formatNumber } from '../../core/format';
import { orNothing } from '../../core/or-nothing';
import { open } from '../../core/page';
import { state } from '../../core/state';
import type { StepText } from '../../music/album-creator/next-release';
import { OpenLeak } from '../../music/leaks/open-leak';
import { HomeBackgroundPicture } from '../../shell/phone/home-background-picture';
import { ScreenFault } from '../../shell/screen-fault';
import { totalReach } from '../../shell/social/reach';
import { nextWeek } from '../../sim/week/next-week';
import { AdviceButton } from '../../ui/advice-button';
import { FigureTile } from '../../ui/figure-tile';
import { MainButton } from '../../ui/main-button';
import { PlainButton } from '../../ui/plain-button';
import { SectionTitle } from '../../ui/section-title';
import { SongRow } from '../../ui/song-row';
import { useBackToTop } from '../../ui/use-back-to-top';
import { advice } from './advice';
import { adviceText } from './advice-text';
import { Ahead } from './ahead';
import { BreakCard } from './break-card';
import { buzzTarget, changeOf, listenersDiff, streamsInAll, topTracks } from './figures';
import { FirstSong } from './first-song';
import { Hero } from './hero';
import { NewsLine } from './news-line';
import type { NextStep } from './next-step';
import { TourCard } from './tour-card';

/** The dashboard. If something on it fails, the player can still tap Next Week. */
export function DashboardView() {
  const next = orNothing('Advice', whatNext) ?? null;
  // Only one button is highlighted. If there is a suggestion, it is that, not Next Week.
  const WeekButton = next ? PlainButton : MainButton;
  return (
    <div class="flex h-full flex-col has-[.cvt-has-home-bg]:[text-shadow:0_0_8px_black,0_1px_2px_black]">
      <ScreenFault name="dashboard" attempt={state.week}>
        <HomeBackgroundPicture />
        <ThisWeek next={next} />
      </ScreenFault>
      <div class="thumb-dock">
        <WeekButton icon="forward" onClick={nextWeek}>
          Next Week
        </WeekButton>
      </div>
    </div>
  );
}

type Next = StepText & Pick<NextStep, 'what'>;

function whatNext(): Next | null {
  const step = advice();
  return step && { ...adviceText(step), what: step.what };
}

function ThisWeek({ next }: { next: Next | null }) {
  const tracks = topTracks(state.songs);
  const page = useRef<HTMLDivElement>(null);
  useBackToTop(page, state.week);

  return (
    <div ref={page} class="custom-scroll relative flex-1 scroll-pb-44 px-edge pb-44">
      <Hero cover={tracks[0]?.coverArt} />
      {tracks.length === 0 ? <FirstSong next={next} /> : next && <AdviceButton next={next} />}
      <BreakCard />
      {next?.what !== 'tour' && <TourCard />}
      <OpenLeak />
      <div class="grid grid-cols-3 gap-2">
        <FigureTile
          id="fans-display"
          label="Fans"
          figure={formatCompact(state.fans)}
          onClick={() => open('fan-breakdown')}
          change={changeOf('fans')}
          note={`${formatCompact(totalReach())} reach`}
        />
        <FigureTile
          id="dash-listeners"
          label="Listeners"
          figure={formatCompact(state.listeners)}
          change={listenersDiff()}
          note="a month"
        />
        <FigureTile
          id="buzz-circle-val"
          label="Buzz"
          figure={formatCompact(state.buzz)}
          change={changeOf('buzz')}
          note={`of ${formatCompact(buzzTarget(state.buzz))}`}
        />
      </div>
      <Ahead />

      {tracks.length > 0 && (
        <SectionTitle
          title="Top tracks"
          aside={
            <>
              <span id="dash-streams">{formatCompact(streamsInAll(state.songs))}</span> total streams
            </>
          }
        />
      )}
      <div id="db-top-tracks">
        {tracks.map((song, place) => (
          <SongRow
            key={song.id}
            rank={place + 1}
            cover={song.coverArt}
            title={song.title}
            line={song.streams > 0 ? `${formatNumber(song.streams)} streams` : 'Just out'}
            isPlaying={place === 0}
            onClick={() => open('showSongDetails', { id: song.id })}
          />
        ))}
      </div>
      <NewsLine />
    </div>
  );
}
