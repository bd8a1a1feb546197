import { useRef } from 'preact/hooks';
import { formatCompact, formatNumber } from '../../core/format';
import { open } from '../../core/page';
import { state } from '../../core/state';
import { HomeBackgroundPicture } from '../../shell/phone/home-background-picture';
import { ScreenFault } from '../../shell/screen-fault';
import { totalReach } from '../../shell/social/reach';
import { nextWeek } from '../../sim/week/next-week';
import { FigureTile } from '../../ui/figure-tile';
import { MainButton } from '../../ui/main-button';
import { Pill } from '../../ui/pill';
import { SectionTitle } from '../../ui/section-title';
import { SongRow } from '../../ui/song-row';
import { useBackToTop } from '../../ui/use-back-to-top';
import { buzzTarget, changeOf, listenersDiff, streamsInAll, topTracks } from './figures';
import { Hero } from './hero';

/** The dashboard. If something on it fails, the player can still tap Next Week. */
export function DashboardView() {
  return (
    <div class="flex h-full flex-col has-[.cvt-has-home-bg]:[text-shadow:0_0_8px_black,0_1px_2px_black]">
      <ScreenFault name="dashboard" attempt={state.week}>
        <HomeBackgroundPicture />
        <ThisWeek />
      </ScreenFault>
      <div class="thumb-dock">
        <MainButton icon="forward" onClick={nextWeek}>
          Next Week
        </MainButton>
      </div>
    </div>
  );
}

function ThisWeek() {
  const tracks = topTracks(state.songs);
  const page = useRef<HTMLDivElement>(null);
  useBackToTop(page, state.week);

  return (
    <div ref={page} class="custom-scroll relative flex-1 scroll-pb-44 px-edge pb-44">
      <Hero cover={tracks[0]?.coverArt} />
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
      {state.songs.length === 0 && <FirstSong />}
    </div>
  );
}

/** Stands where the top tracks will be. */
const FirstSong = () => (
  <div class="card mt-2 flex flex-wrap items-center gap-3">
    <p class="min-w-40 flex-1 text-[14px] leading-snug">
      Your first song will cost $5,000 to record, and a job pays for it.
    </p>
    <Pill icon="briefcase" onClick={() => open('renderJobCenter', { tab: 'avail' })}>
      Find a job
    </Pill>
  </div>
);
