import { open } from '../../../core/page';
import type { Song } from '../../../core/record/song';
import { goBack } from '../../../shell/router/path';
import { CoverGlow } from '../../../ui/cover-glow';
import { EmptyState } from '../../../ui/empty-state';
import { Icon } from '../../../ui/icon';
import { ScreenHeader } from '../../../ui/screen-header';
import { songWith } from '../../catalog/find';
import { chartRunFacts } from '../figures/song-chart';
import { ChartHistory } from './chart-history';
import { Credits } from './credits';
import { Readiness } from './readiness';
import { type ReleaseAction, releaseActions } from './release-actions';
import { Plaque, SalesAndReach } from './sales-and-reach';
import { SongHero } from './song-hero';
import css from './song-page.module.css';
import { FirstWeek, SongStats } from './song-stats';
import { TrackActions } from './track-actions';
import { WherePlaying } from './where-playing';

/** A song of the player: how it is doing, why, where, and what to do next. */
export function SongPage({ id }: { id: number }) {
  const song = songWith(id);
  const isOut = song?.status === 'released';
  const actions = song ? releaseActions(song) : [];
  return (
    <div class={css.page}>
      <CoverGlow src={song?.coverArt} />
      <ScreenHeader
        title="Song Detail"
        onBack={goBack}
        trailing={isOut && <ShareButton onClick={() => open('openSingleSnapshot', { id: song.id })} />}
      />
      <div class={`custom-scroll ${css.content}`} id="track-detail-content">
        {song ? (
          <>
            <SongHero song={song} />
            {isOut ? <Record song={song} /> : <Readiness song={song} />}
            <Credits song={song} />
          </>
        ) : (
          <EmptyState icon="music" title="Song not found." />
        )}
      </div>
      {actions.length > 0 && <ReleaseDock actions={actions} />}
    </div>
  );
}

function ShareButton({ onClick }: { onClick: () => void }) {
  return (
    <button
      type="button"
      aria-label="Share"
      class="-mr-3 grid size-11 place-items-center text-[16px] text-ink-2 active:text-ink"
      onClick={onClick}
    >
      <Icon name="arrow-up-from-bracket" />
    </button>
  );
}

function Record({ song }: { song: Song }) {
  const chart = chartRunFacts(song);
  return (
    <>
      <SongStats song={song} chart={chart} />
      <FirstWeek song={song} />
      <WherePlaying song={song} />
      <ChartHistory {...chart} />
      <SalesAndReach song={song} />
      <Plaque song={song} />
      <TrackActions song={song} />
    </>
  );
}

/** The ways out of the vault, at the thumb. */
function ReleaseDock({ actions }: { actions: readonly ReleaseAction[] }) {
  return (
    <div class={css.dock}>
      {actions.map(({ name, run, isMain }) => (
        <button
          key={name}
          type="button"
          disabled={!run}
          class={`wide-button ${css.action} ${isMain ? 'main-button' : 'bg-riser'}`}
          onClick={run}
        >
          {name}
        </button>
      ))}
    </div>
  );
}
