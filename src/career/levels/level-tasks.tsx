import { Icon } from '../../ui/icon';
import { nextLevel } from './level-up';
import { taskLines } from './requirement-lines';

/** The short list of what the next level asks for, in the middle of the dashboard. */
export function LevelTasks() {
  const next = nextLevel();
  if (!next) return <p class="card mb-2 text-center font-bold">RETIRED LEGEND 👑</p>;
  return (
    <ul class="card mb-2 py-1.5">
      {taskLines(next).map(({ label, isMet, value }) => (
        <li key={label} class="flex items-center gap-3 py-2 text-[13px] font-semibold">
          <Icon name={isMet ? 'circle-check' : 'far fa-circle'} class={isMet ? 'text-up' : 'text-ink-3'} />
          <span class={`flex-1 ${isMet ? 'text-ink-3 line-through' : ''}`}>{label}</span>
          <span class={isMet ? 'text-up' : 'text-ink-2'}>{value}</span>
        </li>
      ))}
    </ul>
  );
}
