import { formatCompact, withSign } from '../../../core/format';
import { open } from '../../../core/page';
import { isReleased } from '../../../core/record/is-it-out';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { OwnSong } from '../../../music/catalog/own-song';
import { neighbours } from '../../../sim/week/neighbours';
import { ProgressBar } from '../../../ui/progress-bar';
import { SectionTitle } from '../../../ui/section-title';
import { SheetRow } from '../../../ui/sheet-row';
import { RowFigure } from '../../../ui/song-row';
import { welcomeInWords } from '../comeback/arrival';
import css from '../evolution.module.css';
import { warmestRegion } from '../fans/markets';
import { cvtEnsureCareerEvolution } from '../record';
import { comebacksNow } from '../resurgences';
import { type Chapter, chapterNow } from '../story/chapter';
import { ceGenreMatches } from '../trend';
import { weeksLong } from '../words';
import { ArcCurve } from './arc-curve';
import { ce2CareerLevel, comebackWindow } from './status';

/** The current chapter of the career, with the latest changes. */
export function Overview() {
  return (
    <>
      <ChapterCard chapter={chapterNow()} />
      <SectionTitle title="What's happening" />
      <div class="card py-1">
        <Trend />
        <Warmest />
      </div>
      <Resurgences />
      <SectionTitle title="What's next" />
      <CrowdCard />
      <div class="card mt-2 py-1">
        <SheetRow
          icon="music"
          value="Festivals"
          line="Play for people who don't know you yet"
          chevron
          onClick={() => open('fesOpenHub')}
        />
      </div>
    </>
  );
}

const ChapterCard = ({ chapter: { is, name, line } }: { chapter: Chapter }) => (
  <section class={`card mt-1 ${is === 'back' || is === 'awaited' ? css.comeback : ''}`}>
    <h2 class="label">Career Overview</h2>
    <p class="figure mt-2 text-[28px] leading-tight">{name}</p>
    {is === 'back' ? <Welcome /> : <p class="mt-1.5 text-[14px] text-ink-2">{line}</p>}
    {is !== 'unheard' && <ArcCurve />}
    {state.listeners > 0 && (
      <p class="small mt-1">
        <b class="text-ink">{formatCompact(state.listeners)}</b> monthly listeners
      </p>
    )}
  </section>
);

function Welcome() {
  const { history, comebackPlan } = cvtEnsureCareerEvolution();
  const { detail } = history.find(({ title }) => title === 'Comeback launched') ?? {};
  return (
    <>
      {detail && <p class="mt-1.5 font-[640] text-up">{detail}</p>}
      <p class="small mt-2">{welcomeInWords(comebackWindow() ?? state.week, comebackPlan)}</p>
    </>
  );
}

function Trend() {
  const { trend, break: pause } = cvtEnsureCareerEvolution();
  const { genre, name, endsWeek, streams } = trend;
  const fitting = state.songs.filter((song) => isReleased(song) && ceGenreMatches(song, genre)).length;
  // After a time in prison, a trend may be over that only the next week will replace.
  const left = weeksLong(Math.max(1, endsWeek - state.week));
  const gain =
    fitting === 0
      ? sentence`Everyone wants ${genre}, and you don't have any. ${left} left.`
      : sentence`Everyone wants ${genre}, so ${songs(fitting)} of yours will get more streams. ${left} left.`;
  return (
    <SheetRow
      icon="tower-broadcast"
      value={name}
      line={pause.active ? sentence`Everyone wants ${genre}, but it won't help you while you're away.` : gain}
      trailing={
        fitting > 0 && streams ? (
          <RowFigure figure={withSign(streams)} unit="streams" tone="text-up" />
        ) : undefined
      }
      chevron
      onClick={() => open('career-trends')}
    />
  );
}

const songs = (count: number): string => (count === 1 ? '1 song' : `${count} songs`);

function Warmest() {
  const warmest = warmestRegion();
  return (
    <SheetRow
      icon="earth-americas"
      value={warmest ? sentence`Growing in ${warmest.name}` : 'Where your fans live'}
      line={warmest ? 'More new fans last week than anywhere else.' : 'Regions, countries and campaigns'}
      trailing={warmest && <RowFigure figure={withSign(warmest.came)} unit="fans" tone="text-up" />}
      chevron
      onClick={() => open('career-regions')}
    />
  );
}

/** Old songs that are successful again. */
function Resurgences() {
  const active = comebacksNow();
  const count = active.length;
  if (count === 0) return null;
  return (
    <>
      <SectionTitle title={count === 1 ? 'An old song is back' : sentence`${count} old songs are back`} />
      {active.map(({ song, resurgence: { id, icon, reason, peakBoost, chartPlace } }) => (
        <OwnSong
          key={id}
          song={song}
          line={chartPlace ? `${icon} ${reason} · #${chartPlace} again` : `${icon} ${reason}`}
          trailing={
            peakBoost > 0 && <RowFigure figure={withSign(peakBoost)} unit="best week" tone="text-up" />
          }
        />
      ))}
    </>
  );
}

function CrowdCard() {
  const { name, colour, next, missing, percent } = ce2CareerLevel();
  return (
    <section class="card">
      <p class="label">Your crowd</p>
      <div class="mt-2 mb-3 flex items-baseline justify-between gap-3">
        <p class="figure text-[22px]" style={{ color: colour }}>
          {name}
        </p>
        <p class="figure text-[17px]">{percent}%</p>
      </div>
      <ProgressBar value={percent / 100} colour={colour} />
      <p class="small mt-2.5">
        {missing > 0
          ? sentence`${formatCompact(missing)} more fans to “${next}”.`
          : "It doesn't get any bigger."}
      </p>
      <dl class={css.tally}>
        <Count name="Released songs" of={state.songs.filter(isReleased).length} />
        <Count name="Albums & projects" of={state.projects.filter(isReleased).length} />
        <Count name="Music videos" of={state.videos.length} />
        <Count name="Awards won" of={neighbours.getPlayerAwardWinCount()} />
      </dl>
    </section>
  );
}

const Count = ({ name, of }: { name: string; of: number }) => (
  <div>
    <dd class="figure text-[17px]">{formatCompact(of)}</dd>
    <dt class="small leading-tight">{name}</dt>
  </div>
);
