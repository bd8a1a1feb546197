/*
 * Turns the current save trouble into a notice with a title, a reason and, if some week is known
 * to be stored, a button to export a backup. The notice and the shield against stray taps both
 * follow `saveTrouble`, so they appear and go without being called.
 */
import { type Part, type SaveTrouble, saveTrouble } from '../../core/saving/trouble';
import { useKeyOf } from '../../shell/overlays/use-lingering';
import { useLive } from '../../ui/use-live';
import { exportSaveBackup } from '../backup/backups';

const TITLES: Record<Part, (since: number) => string> = {
  career: (since) => `Not saved since week ${since}`,
  charts: () => 'Charts not saved',
  pictures: () => 'Pictures not saved',
};

const REASONS: Record<SaveTrouble['reason'], string> = {
  full: 'This device is full. Free up some space and the game will save by itself.',
  closed: "This browser doesn't keep any data. When you close this page, your progress is gone.",
  newer: 'The careers here belong to a newer version of the game. Close the game and open it again.',
  slow: 'This device is taking too long to save.',
  left: 'The game is open in another tab, and these weeks are missing there.',
  unknown: "This device couldn't save everything. It may be full.",
};

/**
 * A trouble since week 5 with the career missing gives "Not saved since week 5" and its reason.
 * Without a week, nothing was stored: the title says so, except for a slow device, which gets its
 * own advice.
 */
function inWords({ since, missing, reason }: SaveTrouble): [title: string, text: string] {
  if (since !== null) return [TITLES[missing](since), REASONS[reason]];
  if (reason !== 'slow') return ['Nothing will be saved', REASONS[reason]];
  return ["This device doesn't answer", 'Close the game and open it again. Nothing is lost.'];
}

/** Shown above the game while the career can't be saved. It has its own space, so it never covers any buttons. */
export function SaveNotice() {
  const trouble = useLive(saveTrouble);
  if (!trouble) return null;
  const [title, text] = inWords(trouble);
  return (
    <div id="save-notice" role="alert" class="save-notice bar-text">
      <div class="min-w-0 flex-1">
        <p class="text-body leading-tight font-bold text-ink">{title}</p>
        <p class="mt-0.5 text-small leading-snug text-ink-2">{text}</p>
      </div>
      {trouble.since !== null && (
        <button type="button" class="main-button save-notice-button" onClick={() => void exportSaveBackup()}>
          Export a backup
        </button>
      )}
    </div>
  );
}

/** When the notice appears or goes, the whole game moves, and taps would hit the wrong button. */
export function RestAfterNotice() {
  // Only whether there is trouble counts here, so a change from one reason to another doesn't
  // raise the shield. A new key makes Preact build a new element, and at 0 there is none.
  const turn = useKeyOf(useLive(saveTrouble) !== null);
  return turn > 0 && <i key={turn} class="tap-shield save-notice-rest" />;
}
