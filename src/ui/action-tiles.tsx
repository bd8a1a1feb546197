import { textOrName } from '../i18n/in-language';
import { untilEnd } from './at-end';
import { Icon } from './icon';

export interface TileAction {
  icon: string;
  name: string;
  /** The effect of the action. */
  line: string;
  /** The reason why the action can't be done. It stands below `line`. */
  obstacle?: string | null;
  /** If it is missing, the tile is only information. */
  run?: () => void;
}

interface ActionTilesProps {
  actions: readonly TileAction[];
  /** Shows an arrow on each tile. */
  chevrons?: boolean;
}

/** Actions with a few words about each. Two stand side by side. */
export function ActionTiles({ actions, chevrons }: ActionTilesProps) {
  return (
    <div class="grid grid-cols-2 gap-2">
      {actions.map(({ icon, name, line, obstacle, run }) => (
        <button
          key={name}
          type="button"
          class="relative flex min-w-0 flex-col items-start rounded-tile border border-line bg-stage p-3 text-left active:bg-riser last:odd:col-span-2 aria-disabled:opacity-45 aria-disabled:active:bg-stage"
          {...untilEnd(!run, run)}
        >
          <Icon name={icon} class="mb-2.5 text-[17px] text-violet-light" />
          {chevrons && <Icon name="chevron-right" class="absolute top-4 right-3 text-ink-3 text-small" />}
          <b class="max-w-full font-[680] text-[14px] leading-tight">{name}</b>
          <span dir="auto" class="small mt-0.5 line-clamp-4 w-full break-words">
            {textOrName(line)}
          </span>
          {obstacle && <span class="small mt-0.5 w-full break-words text-down">{obstacle}</span>}
        </button>
      ))}
    </div>
  );
}
