import { managerQuestions } from '../../../common/manager-questions';
import { inDollars, inOneLine } from '../../../common/price';
import type { ManagerTask } from '../../../core/record/manager';
import { state } from '../../../core/state';
import { asSearched } from '../../../i18n/in-language';
import { Cover } from '../../../ui/cover';
import { EmptyState } from '../../../ui/empty-state';
import { Icon } from '../../../ui/icon';
import { PlainButton } from '../../../ui/plain-button';
import { SectionTitle } from '../../../ui/section-title';
import { hired } from '../manager';
import { ABILITIES, SOCIAL } from '../work/abilities';
import { campaignForecast } from '../work/campaign';
import { targetWith } from '../work/campaign-target';
import { askForPlan } from '../work/plan';
import { prepared } from '../work/social-post';
import { answerTask, pendingTasks } from '../work/tasks';
import { MODE_NAMES } from './look';
import { FoundCards, WorkMark } from './pieces';
import { managementSearch } from './shown';
import { Answers, matterCards } from './waiting';

/** Everything that needs a decision by the player, and this week's results below. */
export function DecisionsTab() {
  const count = managerQuestions();
  return (
    <>
      <SectionTitle title="Decisions" aside={`${count} PENDING`} />
      <p class="small mb-3">
        Nothing is submitted or charged until you approve it, unless you selected Automatic.
      </p>
      <FoundCards
        cards={[
          ...matterCards(),
          ...pendingTasks().map((task) => [termsOf(task), <TaskCard key={task.key} task={task} />] as const),
          ...(count === 0 ? [['all caught up', <AllDone key="done" />] as const] : []),
        ]}
      />
      <div class="mt-3">
        <PlainButton icon="wand-magic-sparkles" onClick={askForPlan}>
          Prepare current plan
        </PlainButton>
      </div>
      {!managementSearch.value && <ThisWeek />}
    </>
  );
}

const termsOf = ({ label, category, error = '' }: ManagerTask): string =>
  [label, category, error].map(asSearched).join(' ');

const AllDone = () => (
  <section class="card">
    <EmptyState icon="check" title="All caught up">
      No manager decisions are waiting for you.
    </EmptyState>
  </section>
);

function TaskCard({ task }: { task: ManagerTask }) {
  const { key, category, label, week, error } = task;
  const price = ABILITIES[category].price?.(task as never) ?? 0;
  return (
    <section class="card">
      <div class="flex items-start gap-3">
        <WorkMark category={category} />
        <div class="min-w-0 flex-1">
          <p class="small flex justify-between gap-3">
            {ABILITIES[category].label}
            <span class="label self-center">PENDING</span>
          </p>
          <h3 class="mt-0.5 line-clamp-3 break-words font-[680] text-[16px] leading-tight">{label}</h3>
        </div>
      </div>
      <Preview task={task} />
      <p class={`mt-3 text-[13px] ${error ? 'text-down' : 'text-ink-2'}`}>
        {error ?? 'Included campaign work. Award submissions may have a separate entry fee.'}
      </p>
      <dl class="small mt-2 flex flex-wrap gap-x-3 gap-y-1">
        <Detail name="Game week" value={week} />
        <Detail name="Permission" value={MODE_NAMES[state.management.modes[category]]} />
      </dl>
      <Answers
        answers={[
          {
            label: inOneLine('Approve', price > 0 ? inDollars({ cash: price }) : ''),
            run: () => answerTask(key, true),
          },
          { label: 'Decline', run: () => answerTask(key, false) },
        ]}
      />
    </section>
  );
}

const Detail = ({ name, value }: { name: string; value: string | number }) => (
  <div class="flex gap-1.5">
    <dt class="text-ink-3">{name}</dt>
    <dd>{value}</dd>
  </div>
);

/** Shows what the player would approve. */
function Preview({ task }: { task: ManagerTask }) {
  const manager = hired();
  const target = 'target' in task.data ? targetWith(task.data.target) : undefined;
  if (!manager || !target) return null;
  if (task.category === 'promotion') {
    return <p class="mt-3 text-[14px]">{campaignForecast(target, manager)}</p>;
  }
  if (!SOCIAL.some((app) => app === task.category)) return null;
  const { caption, picture } = prepared(task.data as { target: string }, target);
  return (
    <div class="mt-3 flex items-center gap-3 rounded-tile bg-riser p-2.5">
      <Cover src={picture} size={52} />
      <p dir="auto" class="min-w-0 break-words text-[14px]">
        {caption}
      </p>
    </div>
  );
}

/** What was decided or done since the last week. */
function ThisWeek() {
  const { tasks } = state.management;
  const over = tasks.filter(({ status, week }) => status !== 'pending' && week === state.week).reverse();
  if (over.length === 0) return null;
  return (
    <>
      <SectionTitle title="This week" aside={`${over.length} settled`} />
      <ul class="card grid gap-3.5">
        {over.map(({ key, label, status, result, error }) => (
          <li key={key} class="flex gap-3">
            <Icon
              name={status === 'done' ? 'circle-check' : 'circle-xmark'}
              class={`pt-0.5 ${status === 'done' ? 'text-up' : 'text-ink-3'}`}
            />
            <div class="min-w-0 text-[14px]">
              <b class="block break-words font-[640] leading-tight">{label}</b>
              <span class="small">{result ?? error ?? (status === 'declined' ? 'Declined' : 'Expired')}</span>
            </div>
          </li>
        ))}
      </ul>
    </>
  );
}
