import { formatCompact } from '../../core/format';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { showModal } from '../../shell/overlays/modal';
import { getLevelCeilings } from '../../sim/model/level-ceilings';
import { Icon } from '../../ui/icon';
import { ProgressBar } from '../../ui/progress-bar';
import type { CareerLevel } from './career-levels.data';
import { isLevelFixed } from './fixed-level';
import { checkCareerLevelUp, currentLevel, nextLevel } from './level-up';
import { overallShare, requirementLines, taskLines } from './requirement-lines';

/** Shows all requirements for the next level. */
export function openCareerProgressionModal(): void {
  const next = nextLevel();
  if (!next) {
    showModal('Career Status', HighestLevel);
    return;
  }
  showModal(`Level ${currentLevel().level} → ${next.level}`, Progression, { next });
  if (requirementLines(next).every(({ isMet }) => isMet)) checkCareerLevelUp();
}

const HighestLevel = () => (
  <div class="py-4 text-center">
    <p class="text-[44px]">👑</p>
    <p class="figure mt-2 text-title">{isLevelFixed() ? 'Set by you' : 'Max Level Reached'}</p>
    <p class="mt-1 text-ink-2">{currentLevel().name}</p>
  </div>
);

function Progression({ next }: { next: CareerLevel }) {
  const lines = requirementLines(next);
  const share = overallShare(lines);
  const isDone = lines.every(({ isMet }) => isMet);
  return (
    <div>
      <p class="label">Next Level</p>
      <div class="mt-1 mb-3 flex items-baseline justify-between gap-3">
        <p class="figure text-ink text-title">{next.name}</p>
        <p class={`figure text-title ${isDone ? 'text-up' : 'text-violet-light'}`}>{share}%</p>
      </div>
      <ProgressBar value={share / 100} />
      <ul class="mt-4">
        {lines.map(({ label, isMet, value }) => (
          <li key={label} class="flex items-center gap-3 border-line border-b py-3 last:border-0">
            <span aria-hidden="true">{isMet ? '✅' : '⬜'}</span>
            <span class={`flex-1 ${isMet ? 'text-up line-through' : ''}`}>{label}</span>
            <span class="text-small text-ink-2">{value}</span>
          </li>
        ))}
      </ul>
      <h3 class="label mt-4">Your new limits</h3>
      <ul>
        {openings().map(([name, now, then]) => (
          <li key={name} class="flex items-center gap-3 border-line border-b py-3 last:border-0">
            <span class="flex-1">{name}</span>
            <span class="whitespace-nowrap text-small text-ink-2">
              {now} → <b class="text-ink">{then}</b>
            </span>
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

/** The limits that the next level raises, now and then. */
function openings(): (readonly [name: string, now: string, then: string])[] {
  const [now, then] = [getLevelCeilings(), getLevelCeilings(state.careerLevel + 1)];
  const limits = [
    ['Weekly streams of a song', formatCompact(now.streamPerSong), formatCompact(then.streamPerSong)],
    ['Fans', formatCompact(now.fansHard), formatCompact(then.fansHard)],
  ] as const;
  return limits.filter(([, before, after]) => before !== after);
}

/** The most important requirements for the next level, on the dashboard. */
export function LevelTasks() {
  const next = nextLevel();
  if (!next) {
    const status = isLevelFixed() ? 'You keep your career at this level.' : 'RETIRED LEGEND 👑';
    return <p class="card mb-2 text-center font-bold">{status}</p>;
  }
  const all = requirementLines(next);
  const tasks = taskLines(next);
  // If all visible requirements are met but a hidden one isn't, show that. Otherwise, the player wouldn't know why
  // nothing happens.
  const hidden = tasks.every(({ isMet }) => isMet) && all.find(({ isMet }) => !isMet);
  return (
    <ul class="card mb-2 py-1.5">
      {tasks.map(({ label, isMet, value }) => (
        <li key={label} class="flex items-center gap-3 py-2 text-[13px] font-semibold">
          <Icon name={isMet ? 'circle-check' : 'far fa-circle'} class={isMet ? 'text-up' : 'text-ink-3'} />
          <span class={`flex-1 ${isMet ? 'text-ink-3 line-through' : ''}`}>{label}</span>
          <span class={isMet ? 'text-up' : 'text-ink-2'}>{value}</span>
        </li>
      ))}
      <li>
        <button
          type="button"
          class="flex min-h-11 w-full items-center gap-3 text-left text-[13px] font-semibold text-violet-light"
          onClick={openCareerProgressionModal}
        >
          <span class="flex-1">{hidden ? `Still missing: ${hidden.label}` : 'All requirements'}</span>
          <span class="text-ink-2">
            {hidden
              ? hidden.value
              : sentence`${all.filter(({ isMet }) => isMet).length} of ${all.length} met`}
          </span>
          <Icon name="chevron-right" class="text-ink-3" />
        </button>
      </li>
    </ul>
  );
}
