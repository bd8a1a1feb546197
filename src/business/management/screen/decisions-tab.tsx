/*
 * Lists the manager's pending tasks as cards that the player approves or declines, followed by the
 * tasks settled this week. Tasks come from pendingTasks and go back through answerTask by their
 * key. FoundCards filters the cards with the shared search, using the terms that termsOf collects
 * for a task. The settled list has no such terms and is left out while a search is active.
 */
import { state } from '../../../core/state';
import { eachTextOrName, inBothLanguages, inLanguage, inSense } from '../../../i18n/in-language';
import { Cover } from '../../../ui/cover';
import { EmptyState } from '../../../ui/empty-state';
import { Icon } from '../../../ui/icon';
import { PlainButton } from '../../../ui/plain-button';
import { SectionTitle } from '../../../ui/section-title';
import type { ManagerTask } from '../record';
import { ABILITIES, SOCIAL } from '../work/abilities';
import { targetWith } from '../work/campaign-target';
import { askForPlan } from '../work/plan';
import { prepared } from '../work/social-post';
import { answerTask, pendingTasks } from '../work/tasks';
import { FoundCards, WorkMark } from './pieces';
import { managementSearch } from './shown';
import { Answers } from './waiting';

/** The tasks that need a decision by the player, and this week's results below. */
export function DecisionsTab() {
  // One reading serves the count in the title, the cards and the choice of the "All caught up"
  // card, so the three agree within a drawing. That card has search terms too, and a search that
  // doesn't match them shows the message of FoundCards instead.
  const pending = pendingTasks();
  return (
    <>
      <SectionTitle title="Decisions" aside={`${pending.length} PENDING`} />
      <p class="small mb-3">
        Nothing is submitted or charged until you approve it, unless you selected Automatic.
      </p>
      <div class="mb-3">
        <PlainButton icon="wand-magic-sparkles" onClick={askForPlan}>
          Prepare current plan
        </PlainButton>
      </div>
      <FoundCards
        cards={[
          ...pending.map((task) => [termsOf(task), <TaskCard key={task.key} task={task} />] as const),
          ...(pending.length === 0 ? [['all caught up', <AllDone key="done" />] as const] : []),
        ]}
      />
      {!managementSearch.value && <ThisWeek />}
    </>
  );
}

/**
 * FoundCards hands a list of terms to isFound as it is and translates only plain strings word by
 * word. The translations must therefore be added here. The label and the error are given both as
 * stored and in the player's language, and a task without an error contributes an empty text in
 * its place.
 */
const termsOf = ({ label, category, error = '' }: ManagerTask): readonly string[] => [
  ...[label, error].flatMap((line) => [line, inLanguage(line)]),
  category,
  inBothLanguages(ABILITIES[category].label),
];

const AllDone = () => (
  <section class="card">
    <EmptyState icon="check" title="All caught up">
      No manager decisions are waiting for you.
    </EmptyState>
  </section>
);

/**
 * Both answers pass only the task's key and a yes or no, so the card changes nothing itself. An
 * error on a pending task replaces the note about entry fees and gets the warning colour. The
 * permission is read from the current modes, not from the task, so it follows a later change of
 * the setting.
 */
function TaskCard({ task }: { task: ManagerTask }) {
  const { key, category, label, week, error } = task;
  return (
    <section class="card">
      <div class="flex items-start gap-3">
        <WorkMark category={category} />
        <div class="min-w-0 flex-1">
          <h3 class="line-clamp-3 break-words font-[680] text-[16px] leading-tight">{label}</h3>
        </div>
        <span class="label shrink-0">PENDING</span>
      </div>
      <Preview task={task} />
      <p class={`mt-3 text-[13px] ${error ? 'text-down' : 'text-ink-2'}`}>
        {error ?? 'Included campaign work. Award submissions may have a separate entry fee.'}
      </p>
      <dl class="mt-3 grid grid-cols-3 gap-3">
        <Detail name="Game week" value={String(week)} />
        <Detail name="Task type" value={ABILITIES[category].label} />
        <Detail name="Permission" value={inSense(state.management.modes[category], 'a permission')} />
      </dl>
      <Answers
        answers={[
          { label: 'Approve', run: () => answerTask(key, true) },
          { label: 'Decline', run: () => answerTask(key, false) },
        ]}
      />
    </section>
  );
}

const Detail = ({ name, value }: { name: string; value: string }) => (
  <div class="min-w-0">
    <dt class="small text-[11px]">{name}</dt>
    <dd class="mt-0.5 break-words font-[640] text-[13px] leading-tight">{value}</dd>
  </div>
);

/** Shows the post that the player would approve. */
function Preview({ task }: { task: ManagerTask }) {
  // Not all kinds of task data have a target, hence the check with "in" before it is read. A
  // target that can't be found leaves this undefined.
  const target = 'target' in task.data ? targetWith(task.data.target) : undefined;
  // Besides a known target, the category must be one of the SOCIAL apps. Other tasks have no post
  // to show and get a card without a preview.
  if (!target || !SOCIAL.some((app) => app === task.category)) return null;
  // The cast holds because target is only set when task.data has a "target" field, which the type
  // checker can't conclude from the line above.
  const { caption, picture } = prepared(task.data as { target: string }, target);
  return (
    <div class="mt-3 flex items-center gap-3 rounded-tile bg-riser p-2.5">
      <Cover src={picture} size={52} />
      <p dir="auto" class="min-w-0 break-words text-[14px]">
        {eachTextOrName(caption)}
      </p>
    </div>
  );
}

/** What was decided or done since the last week. */
function ThisWeek() {
  const { tasks } = state.management;
  // The filter makes a new array, so reversing it leaves the order in the state alone. If A, B and
  // C are stored in this order and B is still pending, the list shows C, then A.
  const over = tasks.filter(({ status, week }) => status !== 'pending' && week === state.week).reverse();
  if (over.length === 0) return null;
  // A row prefers the task's result, then its error, and falls back on the status: "Declined" if
  // it was declined, otherwise "Expired". Only the status "done" gets the tick, so a row with a
  // result but another status still has the cross.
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
