import { CAREER_BREAKS } from '../../../common/career-breaks.data';
import { formatCompact } from '../../../core/format';
import type { BreakType, CareerBreak } from '../../../core/record/career-evolution';
import { sentence } from '../../../i18n/sentence';
import { showModal } from '../../../shell/overlays/modal';
import { openSheet } from '../../../shell/overlays/sheet';
import { Figure } from '../../../ui/figure';
import { Icon } from '../../../ui/icon';
import { MainButton } from '../../../ui/main-button';
import { PlainButton } from '../../../ui/plain-button';
import { ProgressRing } from '../../../ui/progress-ring';
import { SectionTitle } from '../../../ui/section-title';
import { SheetRow } from '../../../ui/sheet-row';
import { canReturnEarly, weeksAway } from '../breaks/break';
import css from '../evolution.module.css';
import { cvtEnsureCareerEvolution } from '../record';
import { inPercent, weeksLong } from '../words';
import { BreakPlanner } from './break-planner';
import { BreakTimeline, EarlyReturn } from './break-sheets';
import { cvtOpenComebackPlanner } from './comeback-planner';
import { Restrictions } from './restrictions';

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

const Types = () => (
  <>
    <p class="small mb-3">
      Take some time off. Fewer people will listen while you're away, but they'll miss you and celebrate your
      comeback.
    </p>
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
            trailing={<span class="figure text-[14px]">{weeks} WEEKS</span>}
            onClick={() => cvtStartCareerBreak(type)}
          />
        );
      })}
    </div>
  </>
);

const cvtStartCareerBreak = (type: BreakType): void =>
  openSheet(CAREER_BREAKS[type].name, BreakPlanner, { type });

const openTimeline = (): void => showModal('Break Timeline', BreakTimeline);

function Running({ pause }: { pause: CareerBreak }) {
  const { name, colour } = CAREER_BREAKS[pause.type];
  const { remainingWeeks: left, frozenBuzz } = pause;
  const share = weeksAway(pause) / Math.max(1, pause.plannedWeeks);
  return (
    <>
      <section class={`card ${css.rest}`} style={{ '--rest': colour }}>
        <p class="label" style={{ color: colour }}>
          Active · {name}
        </p>
        <ProgressRing
          size={188}
          thickness={9}
          class="my-5"
          parts={[{ share: Math.max(0.02, share), colour }]}
          label={`${inPercent(share)} complete`}
        >
          <Icon name={ICONS[pause.type]} class="text-[17px] text-ink-3" />
          <Figure size={56} class="mx-auto my-1 w-[110px]">
            {left}
          </Figure>
          <span class="small">{left === 1 ? 'week' : 'weeks'} remaining</span>
        </ProgressRing>
        <p class="small">Your buzz stays at {formatCompact(frozenBuzz)} until you're back.</p>
      </section>
      <div class="mt-3 grid gap-2">
        <PlainButton onClick={openTimeline}>VIEW TIMELINE</PlainButton>
        <PlainButton
          obstacle={canReturnEarly(pause) ? null : 'You can return after the first week'}
          onClick={() => canReturnEarly(pause) && openSheet('Return Early', EarlyReturn)}
        >
          RETURN EARLY
        </PlainButton>
      </div>
      <SectionTitle title="What's on hold" />
      <Restrictions type={pause.type} />
    </>
  );
}

function Over({ pause }: { pause: CareerBreak }) {
  const { earlyReturn, completedWeeks = 1, earlyReturnMultiplier = 1, plannedWeeks, totalWeeks } = pause;
  return (
    <>
      <section class={`card ${css.comeback}`}>
        <p class="figure text-[24px] leading-tight">Time to come back</p>
        <p class="mt-2.5 text-[14px] text-ink-2">
          {earlyReturn
            ? sentence`You were only away for ${weeksLong(completedWeeks)}, so fans are ${inPercent(earlyReturnMultiplier)} as excited as they could be.`
            : sentence`You were away for ${weeksLong(plannedWeeks || totalWeeks)}, and everyone wants to know what's next.`}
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
