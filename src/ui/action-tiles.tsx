import { Icon } from './icon';

export interface TileAction {
  icon: string;
  name: string;
  /** What it brings, or why it cannot be done. */
  line: string;
  /** What stands in the way, said in place of the line. */
  obstacle?: string | null;
  /** Without it the tile only tells. */
  run?: () => void;
}

/** What can be done next, each with a few words on it. Two stand side by side. */
export function ActionTiles({ actions }: { actions: readonly TileAction[] }) {
  return (
    <div class="grid grid-cols-2 gap-2">
      {actions.map(({ icon, name, line, obstacle, run }) => (
        <button
          key={name}
          type="button"
          disabled={!run}
          class="flex min-w-0 flex-col items-start rounded-tile border border-line bg-stage p-3 text-left active:bg-riser last:odd:col-span-2 disabled:opacity-45 disabled:active:bg-stage"
          onClick={run}
        >
          <Icon name={icon} class="mb-2.5 text-[17px] text-violet-light" />
          <b class="font-[680] text-[14px] leading-tight">{name}</b>
          <span
            dir="auto"
            class={`small mt-0.5 line-clamp-4 w-full break-words ${obstacle ? 'text-down' : ''}`}
          >
            {obstacle ?? line}
          </span>
        </button>
      ))}
    </div>
  );
}
