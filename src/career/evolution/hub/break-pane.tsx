/*
 * Shows the break section in one of three forms: the choice of a break, the running break, or the
 * finished one that waits for a comeback. The career evolution record decides which. The buttons
 * change nothing in that record themselves; they open sheets where the player plans a break, ends
 * it, reads its timeline or plans the comeback.
 */
import { CAREER_BREAKS } from '../../../common/career-breaks.data';
import { counted } from '../../../common/counted';
import { formatCompact } from '../../../core/format';
import type { BreakType, CareerBreak } from '../../../core/record/career-evolution';
import { inSense } from '../../../i18n/in-language';
import { sentence } from '../../../i18n/sentence';
import { openSheetUnder } from '../../../shell/overlays/sheet';
import { MainButton } from '../../../ui/main-button';
import { PlainButton } from '../../../ui/plain-button';
import { ProgressBar } from '../../../ui/progress-bar';
import { SectionTitle } from '../../../ui/section-title';
import { SheetRow } from '../../../ui/sheet-row';
import { planOf, weeksAway } from '../breaks/break';
import css from '../evolution.module.css';
import { cvtEnsureCareerEvolution } from '../record';
import { inPercent, weekName } from '../words';
import { BreakPlanner } from './break-planner';
import { BreakTimeline, EarlyReturn } from './break-sheets';
import { cvtOpenComebackPlanner } from './comeback-planner';
import { Restrictions } from './restrictions';

/**
 * An active break is checked first, so it hides a comeback that is ready. With neither, the player
 * can choose a new break.
 */
export function BreakPane() {
  const { break: pause, comebackReady } = cvtEnsureCareerEvolution();
  return (
    <>
      <SectionTitle title="Career Break" />
      {pause.active ? <Running pause={pause} /> : comebackReady ? <Over pause={pause} /> : <Types />}
    </>
  );
}

const ICONS: Record<BreakType, string> = { short: 'pause', full: 'moon', aggressive: 'power-off' };

/**
 * The rows follow the order of the keys in `CAREER_BREAKS`, so a new break type appears here by
 * itself but also needs an icon in `ICONS`.
 */
const Types = () => (
  <>
    <section class="card mb-2">
      <p class="label">BREAK PLANNER</p>
      <p class="figure mt-2 text-[21px] leading-tight">Plan everything in game weeks</p>
      <p class="small mt-2">
        Choose a break length, review commitments and decide what the public will hear.
      </p>
    </section>
    <div class="card py-1">
      {(Object.keys(CAREER_BREAKS) as BreakType[]).map((type) => {
        const { name, weeks, colour } = CAREER_BREAKS[type];
        return (
          <SheetRow
            key={type}
            icon={ICONS[type]}
            colour={colour}
            value={name}
            line={`${weeks} game weeks · buzz frozen`}
            trailing={<span class="figure text-[14px] uppercase">{weeks} weeks</span>}
            onClick={() => cvtStartCareerBreak(type)}
          />
        );
      })}
    </div>
  </>
);

/**
 * Only opens the planner for this type. The break begins when the player confirms it there.
 */
const cvtStartCareerBreak = (type: BreakType): void =>
  openSheetUnder('BREAK PLANNER', CAREER_BREAKS[type].name, BreakPlanner, { type });

/**
 * Shared by the running and the finished break, so the timeline has to work in both states.
 */
const openTimeline = (): void => openSheetUnder('ACTIVITY HISTORY', 'Break Timeline', BreakTimeline);

function Running({ pause }: { pause: CareerBreak }) {
  const { name, colour } = CAREER_BREAKS[pause.type];
  const { remainingWeeks, frozenBuzz, startWeek, totalWeeks } = pause;
  // A break without a start week counts from week 1. If the end is missing too, it is worked out
  // from the length: 1 + 12 gives week 13 for a break of 12 weeks.
  const start = startWeek ?? 1;
  // Three weeks away out of 12 give 25%. The lower limit of 1 prevents a division by zero. The bar
  // below is filled to at least 2% so that it shows from the start, while the text keeps the real
  // figure, even 0%.
  const percent = Math.round((100 * weeksAway(pause)) / Math.max(1, totalWeeks));
  return (
    <>
      <section class={`card ${css.rest}`} style={{ '--rest': colour }}>
        <p class="label" style={{ color: colour }}>
          {inSense('ACTIVE', 'a break')} · {name.toUpperCase()}
        </p>
        <p class="figure mt-2 text-[24px]">
          <span>{weekName(start)}</span> → <span>{weekName(pause.endWeek ?? start + totalWeeks)}</span>
        </p>
        <p class="small mt-2 mb-3">
          {sentence`${counted(remainingWeeks, 'week')} remaining · ${percent}% complete · buzz frozen at ${formatCompact(frozenBuzz)}`}
        </p>
        <ProgressBar value={Math.max(2, percent) / 100} colour={colour} />
      </section>
      <SectionTitle title="Current restrictions" />
      <Restrictions type={pause.type} />
      <div class="mt-3 grid gap-2">
        <PlainButton onClick={openTimeline}>VIEW TIMELINE</PlainButton>
        <PlainButton onClick={() => openSheetUnder('BREAK DECISION', 'Return Early', EarlyReturn)}>
          RETURN EARLY
        </PlainButton>
      </div>
    </>
  );
}

/**
 * An early return shows the weeks that were completed and the share of anticipation that was kept.
 * A full break shows its planned length instead and ignores both of those fields.
 */
function Over({ pause }: { pause: CareerBreak }) {
  // The defaults only step in for fields that are undefined. A missing multiplier of 1 stands for
  // the whole anticipation.
  const { earlyReturn, completedWeeks = 1, earlyReturnMultiplier = 1 } = pause;
  return (
    <>
      <section class={`card ${css.comeback}`}>
        <p class="label">BREAK COMPLETE</p>
        <p class="figure mt-2 text-[24px] leading-tight">Comeback planning unlocked</p>
        <p class="mt-2.5 text-[14px] text-ink-2">
          {earlyReturn
            ? sentence`Returned early after ${counted(completedWeeks, 'game week')}.`
            : sentence`Completed the full ${planOf(pause)}-week break.`}
        </p>
        <p class="small mt-1">
          {earlyReturn
            ? sentence`Anticipation retained: ${inPercent(earlyReturnMultiplier)}.`
            : 'Full comeback anticipation is available.'}
        </p>
      </section>
      <div class="mt-3 grid gap-2">
        <MainButton icon="bolt" onClick={cvtOpenComebackPlanner}>
          PLAN COMEBACK
        </MainButton>
        <PlainButton onClick={openTimeline}>VIEW BREAK TIMELINE</PlainButton>
      </div>
    </>
  );
}
