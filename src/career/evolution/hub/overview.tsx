import { formatCompact, withSign } from '../../../core/format';
import { open } from '../../../core/page';
import { isReleased } from '../../../core/record/is-it-out';
import { state } from '../../../core/state';
import { OwnSong } from '../../../music/catalog/own-song';
import { neighbours } from '../../../sim/week/neighbours';
import { Figure } from '../../../ui/figure';
import { FigureTile } from '../../../ui/figure-tile';
import { Icon } from '../../../ui/icon';
import { ProgressBar } from '../../../ui/progress-bar';
import { RowText } from '../../../ui/row-text';
import { SectionTitle } from '../../../ui/section-title';
import { SheetRow } from '../../../ui/sheet-row';
import { RowFigure } from '../../../ui/song-row';
import { arrivalOf } from '../comeback/arrival';
import { Warmth } from '../fans/warmth';
import { cvtEnsureCareerEvolution } from '../record';
import { CE_REGIONS } from '../regions.data';
import { isActive } from '../resurgences';
import { ceGenreMatches } from '../trend';
import { inWeeks, weekName } from '../words';
import { ArcCurve } from './arc-curve';
import css from './evolution.module.css';
import { Signal } from './signal';
import { ce2CareerLevel, comebackWindow } from './status';

export const Overview = () => (
  <>
    <ArcCard />
    <ComebackCard />
    <TrendCard />
    <LevelCard />
    <Resurgences />
    <Regions />
    <div class="card mt-2 py-1">
      <SheetRow
        icon="music"
        value="Festival Circuit"
        line="Build a live reputation"
        chevron
        onClick={() => open('career-festivals')}
      />
    </div>
  </>
);

/** The whole career in one line. */
const ArcCard = () => (
  <section class="card mt-1">
    <div class="flex items-end justify-between gap-3">
      <div class="min-w-0">
        <h2 class="label">Career Overview</h2>
        <Figure size={40} class="mt-2">
          {formatCompact(state.listeners)}
        </Figure>
      </div>
      <p class="small text-right">monthly listeners</p>
    </div>
    <ArcCurve />
  </section>
);

function ComebackCard() {
  const until = comebackWindow();
  if (until === undefined) return null;
  const { history, comebackPlan } = cvtEnsureCareerEvolution();
  const { detail } = history.find(({ title }) => title === 'Comeback launched') ?? {};
  const arrival = arrivalOf(comebackPlan);
  return (
    <section class={`card mt-2 ${css.comeback}`}>
      <p class="label text-violet-pale">The comeback</p>
      <p class="figure mt-2 text-[24px]">You are back</p>
      {detail && <p class="mt-1.5 font-[640] text-up">{detail}</p>}
      <p class="small mt-2">
        What you release until {weekName(until)} arrives as a comeback: {Math.round(100 * arrival.streams)}%
        more streams in its first week, and {arrival.buzz} buzz.
      </p>
    </section>
  );
}

function TrendCard() {
  const { trend } = cvtEnsureCareerEvolution();
  const { genre, name, strength, endsWeek, streams } = trend;
  const fitting = state.songs.filter((song) => isReleased(song) && ceGenreMatches(song, genre)).length;
  const left = Math.max(0, endsWeek - state.week);
  return (
    <section class="card relative mt-2">
      <div class="flex items-center gap-3.5">
        <Signal />
        <RowText onClick={() => open('career-trends')}>
          <span class="label block">Market signal · {inWeeks(left)} left</span>
          <span class="title mt-1 block leading-tight">{name}</span>
        </RowText>
        <Icon name="chevron-right" class="text-ink-3 text-small" />
      </div>
      <p class="small mt-3">
        {genre} is receiving {Math.round(100 * (strength - 1))}% stronger discovery signals.
      </p>
      <p class="mt-2.5 border-line border-t pt-2.5 text-[14px]">
        {fitting === 0 ? (
          <span class="text-ink-2">None of your songs are {genre}. One would be found more easily now.</span>
        ) : streams ? (
          <>
            <b class="text-up">{withSign(streams)} streams</b> last week for {songs(fitting)} of yours
          </>
        ) : (
          `${songs(fitting)} of yours will be found more easily`
        )}
      </p>
    </section>
  );
}

const songs = (count: number): string => (count === 1 ? '1 song' : `${count} songs`);

function LevelCard() {
  const { name, colour, missing, percent } = ce2CareerLevel();
  const released = state.songs.filter(isReleased).length;
  return (
    <>
      <section class="card mt-2">
        <p class="label">Current level</p>
        <div class="mt-2 mb-3 flex items-baseline justify-between gap-3">
          <p class="figure text-[24px]" style={{ color: colour }}>
            {name}
          </p>
          <p class="figure text-[17px]">{percent}%</p>
        </div>
        <ProgressBar value={percent / 100} colour={colour} />
        <p class="small mt-2.5">
          {missing > 0
            ? `${formatCompact(missing)} fans until the next career level.`
            : 'You have reached the highest career level.'}
        </p>
      </section>
      <div class="mt-2 grid grid-cols-2 gap-2">
        <FigureTile label="Released songs" figure={formatCompact(released)} />
        <FigureTile
          label="Albums & projects"
          figure={formatCompact(state.projects.filter(isReleased).length)}
        />
        <FigureTile label="Music videos" figure={formatCompact(state.videos.length)} />
        <FigureTile label="Awards won" figure={formatCompact(neighbours.getPlayerAwardWinCount())} />
      </div>
    </>
  );
}

/** Old songs that people have found again. */
function Resurgences() {
  const active = cvtEnsureCareerEvolution().resurgences.filter(isActive);
  const count = active.length;
  return (
    <>
      <SectionTitle title={`${count} active catalog resurgence${count === 1 ? '' : 's'}`} />
      {count === 0 && <p class="small">Songs older than twelve weeks can come back at any time.</p>}
      {active.map(({ id, songId, icon, reason, peakBoost }) => {
        const song = state.songs.find((each) => String(each.id) === String(songId));
        if (!song) return null;
        return (
          <OwnSong
            key={id}
            song={song}
            line={`${icon} ${reason}`}
            trailing={
              peakBoost > 0 && <RowFigure figure={withSign(peakBoost)} unit="best week" tone="text-up" />
            }
          />
        );
      })}
    </>
  );
}

/** Where the fans live, and where it gets warmer. */
function Regions() {
  const { regions } = cvtEnsureCareerEvolution();
  const most = Math.max(1, ...Object.values(regions).map(({ fans }) => fans));
  const sorted = [...CE_REGIONS].sort((one, other) => regions[other.id].fans - regions[one.id].fans);
  return (
    <>
      <SectionTitle
        title="Fans by region"
        aside={
          <button
            type="button"
            class="finger font-[640] text-violet-light"
            onClick={() => open('career-regions')}
          >
            Markets
          </button>
        }
      />
      <ul class="card grid gap-3.5">
        {sorted.map(({ id, name, colour }) => {
          const { fans } = regions[id];
          return (
            <li key={id}>
              <span class="flex items-baseline gap-2 text-[14px]">
                <span class="min-w-0 flex-1 truncate font-[620]">{name}</span>
                <Warmth of={regions[id]} />
                <b class="figure min-w-14 text-right text-[15px]">{formatCompact(fans)}</b>
              </span>
              <ProgressBar value={fans / most} colour={colour} class="mt-2 h-1!" />
            </li>
          );
        })}
      </ul>
    </>
  );
}
