/*
 * Draws the round menu button and, while the shared studioActions flag is set, the menu beneath
 * it. The button sets the flag, and both the backdrop and the choice of an action clear it.
 * useLive turns each change into a new drawing, so the component holds no open state of its own.
 */
import { open } from '../../core/page';
import { LEVEL } from '../../shell/overlays/levels';
import { useDialog } from '../../shell/overlays/use-dialog';
import { Icon } from '../../ui/icon';
import { useLive } from '../../ui/use-live';
import { closeStudioActions, openStudioActions, studioActions } from './actions';

/**
 * The names also serve as keys of the drawn rows, so they must stay unique. Each act is a
 * function, so nothing opens until it is tapped.
 */
const ACTIONS: readonly [icon: string, name: string, act: () => void][] = [
  ['microphone-lines', 'Record a Song', () => open('openSongCreator', {})],
  ['compact-disc', 'New Project', () => open('openProjectCreator')],
  ['magnifying-glass', 'Auto Music', () => open('openAutoMusic')],
  ['graduation-cap', 'Skill Lab', () => open('skills')],
  ['fire', 'Market Forecast', () => open('openTrendingThemes')],
];

/** More actions, shown below the menu button. */
export function StudioActions() {
  const isOpen = useLive(studioActions);
  // Called on every drawing, open or not, because hooks must run in the same order each time. The
  // ref is attached only while the menu exists.
  const menu = useDialog<HTMLDivElement>(isOpen, LEVEL.sheet);
  return (
    <div class="relative ml-auto">
      <button
        type="button"
        aria-label="Studio actions"
        aria-expanded={isOpen}
        class="finger grid size-9 place-items-center rounded-full border border-line bg-stage text-ink-2"
        onClick={openStudioActions}
      >
        <Icon name="ellipsis" />
      </button>
      {isOpen && (
        <>
          <button
            type="button"
            aria-label="Close"
            tabIndex={-1}
            class="fixed inset-0 cursor-default"
            onClick={closeStudioActions}
          />
          <div
            ref={menu}
            id="studio-actions-menu"
            role="dialog"
            aria-modal="true"
            aria-label="Studio actions"
            tabIndex={-1}
            class="absolute top-[calc(100%+7px)] right-0 w-max min-w-56 max-w-[80vw] rounded-[18px] border border-line bg-riser py-1.5 shadow-[0_24px_60px_-12px_#000] outline-none"
          >
            {ACTIONS.map(([icon, name, act]) => (
              <button
                key={name}
                type="button"
                class="flex min-h-12 w-full items-center gap-3 px-4 py-1.5 text-left leading-tight font-[620] active:bg-track"
                onClick={() => {
                  // The menu is closed first, so its flag is already cleared when the chosen
                  // screen opens.
                  closeStudioActions();
                  act();
                }}
              >
                <Icon name={icon} class="w-5 text-center text-ink-2" />
                {name}
              </button>
            ))}
          </div>
        </>
      )}
    </div>
  );
}
