import { inWeeks } from '../../../common/distance';
import { weeksOnSet } from '../../../common/filming';
import { capitalised, formatMoney } from '../../../core/format';
import { state } from '../../../core/state';
import { inSense } from '../../../i18n/in-language';
import { sentence } from '../../../i18n/sentence';
import { confirmSheet } from '../../../shell/overlays/question';
import { useLeaveIfGone } from '../../../shell/phone/app-pages';
import { FactList } from '../../../ui/fact-list';
import { FigureTile } from '../../../ui/figure-tile';
import { PlainButton } from '../../../ui/plain-button';
import { ProgressBar } from '../../../ui/progress-bar';
import { ScreenHeader } from '../../../ui/screen-header';
import { SectionTitle } from '../../../ui/section-title';
import { soundtrackOf } from '../results';
import { cinemaLeaveProductionNow } from '../shoot';
import { isLead, Marquee, Person } from './pieces';

export function ProductionPage() {
  const shoot = state.activeProduction;
  useLeaveIfGone(shoot);
  if (!shoot) return null;
  const { title, weeks, weeksDone, startedWeek, studio, director, salary, backend } = shoot;
  const { scriptQuality, productionQuality, billing, budget, marketingBudget, isOwnProduction } = shoot;
  const share = Math.min(1, weeksDone / Math.max(1, weeks));
  const left = weeksOnSet();
  return (
    <>
      <ScreenHeader title={<bdi>{title}</bdi>} line="Active production" />
      <Marquee film={shoot} isStar={isLead(shoot)}>
        <p class="figure text-[21px]">{sentence`Week ${weeksDone} of ${weeks}`}</p>
        <ProgressBar value={share} class="mt-3 w-[200px]" />
        <p class="small mt-2.5">{sentence`Wraps ${inWeeks(left)}`}</p>
      </Marquee>
      <div class="px-edge">
        <div class="mt-5 grid grid-cols-2 gap-2">
          <FigureTile label="Progress" figure={`${Math.round(100 * share)}%`} />
          <FigureTile label="Remaining" figure={left === 1 ? '1 week' : `${left} weeks`} />
          <FigureTile label={inSense('Script', 'of a film')} figure={`${Math.round(scriptQuality)}/100`} />
          <FigureTile
            label="Production"
            figure={productionQuality ? `${Math.round(productionQuality)}/100` : '—'}
          />
        </div>
        <SectionTitle title="Schedule" />
        <FactList
          facts={[
            ['Started', `Week ${startedWeek}`],
            ['Current shoot week', `${weeksDone} of ${weeks}`],
            ['Expected wrap', `Week ${state.week + left}`],
            ['Distribution', capitalised(shoot.distribution)],
          ]}
        />
        <SectionTitle title="Production Team" />
        <Person name={director} line="Director" />
        <FactList
          facts={[
            ['Your credit', shoot.roleName ?? shoot.role],
            ['Studio', studio],
            ['Soundtrack', soundtrackOf(shoot)?.title ?? 'Not connected'],
          ]}
        />
        <SectionTitle title="Contract" />
        <FactList
          facts={
            isOwnProduction
              ? [
                  ['Your part', `${Math.round(backend)}%`],
                  ['Billing', billing],
                  ['Production budget', formatMoney(budget)],
                  ['Marketing', formatMoney(marketingBudget ?? 0)],
                ]
              : [
                  ['Guaranteed salary', formatMoney(salary)],
                  ['Backend', `${backend}%`],
                  ['Billing', billing],
                  ['Production budget', formatMoney(budget)],
                ]
          }
        />
        <div class="mt-7">
          <PlainButton danger onClick={() => askToLeave(title)}>
            Leave production
          </PlainButton>
        </div>
      </div>
    </>
  );
}

const askToLeave = (title: string): void =>
  confirmSheet(
    sentence`Leaving ${<bdi class="font-bold">{title}</bdi>} ends this production immediately. Your existing buzz will not be reduced, but this film will never enter your filmography.`,
    cinemaLeaveProductionNow,
    { title: 'Leave Production?', yesLabel: 'Leave production', noLabel: 'Keep filming' },
  );
