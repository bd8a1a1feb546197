/*
 * Shows the way to the next level, as a short list on the dashboard and in full in a dialog that
 * the list's last row opens. Both take the next level from `level-up` and have its lines measured
 * against the career's current figures. At the highest level there is no next one, and each shows
 * a closing text instead.
 */
import { inSense } from '../../i18n/in-language';
import { sentence } from '../../i18n/sentence';
import { showModal } from '../../shell/overlays/modal';
import { Icon } from '../../ui/icon';
import { ProgressBar } from '../../ui/progress-bar';
import type { CareerLevel } from './career-levels.data';
import { checkCareerLevelUp, currentLevel, nextLevel } from './level-up';
import { overallShare, requirementLines, taskLines } from './requirement-lines';

/** Shows all requirements for the next level. */
export function openCareerProgressionModal(): void {
  const next = nextLevel();
  if (!next) {
    showModal('Career Status', HighestLevel);
    return;
  }
  // The dialog comes before the check, because the check may raise the level at once. The other
  // way round, the title could read "Level 3 → 3", as `next` was read earlier than the current
  // level.
  showModal(`Level ${currentLevel().level} → ${next.level}`, Progression, { next });
  checkCareerLevelUp();
}

const HighestLevel = () => (
  <div class="py-4 text-center">
    <p class="text-[44px]">👑</p>
    <p class="figure mt-2 text-title">Max Level Reached</p>
    <p class="mt-1 text-ink-2">{currentLevel().name}</p>
  </div>
);

/**
 * The level is handed in and not looked up here, so the dialog keeps describing the same one even
 * if the career climbs while it is open.
 */
function Progression({ next }: { next: CareerLevel }) {
  const lines = requirementLines(next);
  const share = overallShare(lines);
  // The rounded percentage can't tell this: shares of 1, 1 and 0.99 already round to 100%, with
  // one requirement still unmet.
  const isDone = lines.every(({ isMet }) => isMet);
  return (
    <div>
      <p class="label">Next Level</p>
      <div class="mt-1 mb-3 flex items-baseline justify-between gap-3">
        <p class="figure text-ink text-title">{next.name}</p>
        <p class={`figure text-title ${isDone ? 'text-up' : 'text-violet-light'}`}>{share}%</p>
      </div>
      <ProgressBar value={share / 100} colour={isDone ? 'var(--color-up)' : undefined} />
      <ul class="mt-4">
        {lines.map(({ label, isMet, value }) => (
          <li key={label} class="flex items-center gap-3 border-line border-b py-3 last:border-0">
            <span aria-hidden="true">{isMet ? '✅' : '⬜'}</span>
            <span class={`flex-1 ${isMet ? 'text-up line-through' : ''}`}>{inSense(label, 'won')}</span>
            <span class="text-small text-ink-2">{value}</span>
          </li>
        ))}
      </ul>
      {isDone && (
        <div class="mt-3 rounded-tile bg-riser p-4 text-center">
          <p>🎉 All requirements met!</p>
          <p class="mt-1 text-small text-ink-2">Level up will trigger automatically.</p>
        </div>
      )}
    </div>
  );
}

/** The most important requirements for the next level, on the dashboard. */
export function LevelTasks() {
  const next = nextLevel();
  if (!next) {
    return <p class="card mb-2 text-center font-bold">RETIRED LEGEND 👑</p>;
  }
  // The short list leaves out some kinds, such as cash, so the count in the last row is taken from
  // the full list. Both calls share one cached measurement.
  const all = requirementLines(next);
  const tasks = taskLines(next);
  return (
    <ul class="card mb-2 py-1.5">
      {tasks.map(({ label, isMet, value }) => (
        <li key={label} class="flex items-center gap-3 py-2 text-[13px] font-semibold">
          <Icon name={isMet ? 'circle-check' : 'far fa-circle'} class={isMet ? 'text-up' : 'text-ink-3'} />
          <span class={`flex-1 ${isMet ? 'text-ink-3 line-through' : ''}`}>{inSense(label, 'won')}</span>
          <span class={isMet ? 'text-up' : 'text-ink-2'}>{value}</span>
        </li>
      ))}
      <li>
        <button
          type="button"
          class="flex min-h-11 w-full items-center gap-3 text-left text-[13px] font-semibold text-violet-light"
          onClick={openCareerProgressionModal}
        >
          <span class="flex-1">All requirements</span>
          <span class="text-ink-2">
            {sentence`${all.filter(({ isMet }) => isMet).length} of ${all.length} met`}
          </span>
          <Icon name="chevron-right" class="text-ink-3" />
        </button>
      </li>
    </ul>
  );
}
