/*
 * Takes a chosen backup file from reading to the player's answer. The text is read and checked,
 * then the slot is examined to find out which career would be replaced and whether the player
 * could return to it. That result travels with the checked backup into the modal, where it decides
 * the wording, the warning and the kind of button. Only the Restore button calls restoreBackup;
 * Cancel just closes the modal. Failures before the question end as an error notice and aren't
 * passed on to the caller.
 */
import type { ComponentChildren } from 'preact';
import { counted } from '../../common/counted';
import { formatCompact, formatMoney } from '../../core/format';
import { slotPictures } from '../../core/images/stored-pictures';
import { readNumber } from '../../core/numbers';
import { Refusal } from '../../core/refusal';
import { lookForRoom } from '../../core/saving/room';
import { isOpenHere } from '../../core/saving/session';
import { isCareerRow, slotRegistry } from '../../core/saving/slot-registry';
import { isNearlyFull } from '../../core/saving/timeline';
import { SLOTS } from '../../core/slots/app-state';
import { sentence } from '../../i18n/sentence';
import type { JsonRecord } from '../../platform/store/json';
import { persistence } from '../../platform/store/store';
import { closeModal, showModal } from '../../shell/overlays/modal';
import { operationNotice } from '../../shell/overlays/operation-notice';
import { FigureTile } from '../../ui/figure-tile';
import { Icon } from '../../ui/icon';
import { MainButton } from '../../ui/main-button';
import { PlainButton } from '../../ui/plain-button';
import { isSameArtist } from '../same-artist';
import { countOf } from './backup-file';
import { working } from './progress';
import { type CheckedBackup, checkBackup, readBackupText } from './read-backup';
import { replacedCareer, restoreBackup } from './restore-backup';

/** Checks a file and asks the player whether to restore it into the slot. Nothing is written before they agree. */
export async function importBackup(file: File, slot: number): Promise<void> {
  try {
    await working('Reading Backup', `Opening ${file.name}…`);
    const text = await readBackupText(file);
    await working('Checking Backup', 'Validating the career data…');
    const backup = checkBackup(text);
    // Needs the checked career, because whether the old one is kept depends on both being the same
    // artist. It is awaited before the notice, so a failure here can't follow a message of
    // success.
    const replaced = await whatIsReplaced(slot, backup.career);
    operationNotice(
      'Confirm Restore',
      `Backup checked. Tap Restore to write it into slot ${slot}.`,
      'success',
    );
    askToRestore(backup, slot, replaced);
  } catch (error) {
    // A Refusal already carries the title and message for the player. Anything else is unexpected:
    // it goes to the console, and the player gets a general sentence.
    if (!(error instanceof Refusal)) console.warn('[BACKUP] import failed', error);
    const { title, message } =
      error instanceof Refusal ? error : new Refusal('Import Failed', 'That file is not a valid backup.');
    operationNotice(title, message, 'error');
  }
}

/** A name may have thousands of letters, and the buttons below it must stay in sight. */
const inSight = (name: unknown): string => String(name).slice(0, 120);

interface Replaced {
  name: string;
  week: number;
  /** The player can come back to it. */
  isKept: boolean;
}

async function whatIsReplaced(slot: number, by: JsonRecord): Promise<Replaced | null> {
  await lookForRoom();
  const found = await replacedCareer(slot);
  if (found) {
    const { name, week } = found.state;
    // All three must hold. The same artist with a nearly full timeline still gives false, and the
    // player is then warned of a deletion.
    const isKept = isSameArtist(found.state, by) && !missesPictures(slot) && !isNearlyFull();
    return { name: inSight(name), week: readNumber(week) ?? 1, isKept };
  }
  // No career was found, but the registry may still list one for this slot. It then counts as
  // lost, so the player is warned. Null means that neither knows of a career.
  const card = slotRegistry()[slot];
  return isCareerRow(card) ? { ...card, isKept: false } : null;
}

/** Some of the career's pictures couldn't be read when it was opened, and the backup may replace them. */
const missesPictures = (slot: number): boolean =>
  isOpenHere(slot) && !slotPictures(slot).isWhole && persistence.knowsWhatIsMissing();

const BADGES = {
  sealed: 'Verified career backup',
  reordered: 'Validated v5 career backup',
  legacy: 'Validated legacy backup',
} as const;

/** The slot was chosen together with the file. It doesn't change if the launcher shows another one by now. */
function askToRestore(backup: CheckedBackup, slot: number, replaced: Replaced | null): void {
  // Closes the modal first, so that a question asked again later isn't closed by this tap.
  const restore = () => {
    closeModal();
    // The same question, but now with the warning that the old career is deleted. restoreBackup
    // gets this way back only if the player was told that the career is kept. In the second
    // question isKept is false, so there can't be a third.
    const askAgain = () => askToRestore(backup, slot, replaced && { ...replaced, isKept: false });
    void restoreBackup(backup, slot, replaced?.isKept ? askAgain : undefined);
  };
  showModal('Restore Backup', RestoreQuestion, { backup, slot, replaced, onRestore: restore });
}

interface RestoreQuestionProps {
  backup: CheckedBackup;
  slot: number;
  replaced: Replaced | null;
  onRestore: () => void;
}

function RestoreQuestion({ backup, slot, replaced, onRestore }: RestoreQuestionProps) {
  const { career, missingArtwork, origin } = backup;
  const songs = countOf(career.songs);
  const albums = countOf(career.projects);
  // There are three cases. An empty slot gives null: no note and the main button. A kept career at
  // week 30 adds the sentence about coming back to week 30. A lost one shows the warning and the
  // danger button, and the hint about an empty slot only if the registry has one.
  const isLost = replaced !== null && !replaced.isKept;
  return (
    <div class="flex flex-col gap-4">
      <div>
        <p class="flex items-center gap-1.5 text-small font-semibold text-up">
          <Icon name="shield-halved" />
          {BADGES[origin]}
        </p>
        <p class="title mt-2 break-words text-ink">{inSight(career.name)}</p>
        <p class="mt-1 text-small text-ink-2">
          Week {readNumber(career.week)} · {counted(songs, 'song')} · {counted(albums, 'album')}
        </p>
      </div>
      <div class="grid grid-cols-2 gap-2 text-ink">
        <FigureTile label="Fans" figure={formatCompact(readNumber(career.fans) ?? 0)} />
        <FigureTile label="Cash" figure={formatMoney(readNumber(career.cash) ?? 0)} />
      </div>
      {missingArtwork > 0 && (
        <Warning>
          This older backup was exported without {missingArtwork} artwork image
          {missingArtwork === 1 ? '' : 's'}. Those images cannot be restored from this file.
        </Warning>
      )}
      <p class="text-small">
        {sentence`Restore into slot ${slot}?`}{' '}
        {replaced?.isKept &&
          sentence`You can still come back to week ${replaced.week}: open the Timeline, under Memberships.`}
      </p>
      {isLost && (
        <Warning>
          {sentence`This deletes ${<bdi>{replaced.name}</bdi>} from slot ${slot} for good.`}{' '}
          {SLOTS.some((each) => !isCareerRow(slotRegistry()[each])) &&
            'To keep both, open More in the main menu and choose an empty slot.'}
        </Warning>
      )}
      <div class="flex flex-wrap gap-2 *:min-w-fit *:flex-1">
        <PlainButton onClick={closeModal}>Cancel</PlainButton>
        {isLost ? (
          <PlainButton danger deletesCareer onClick={onRestore}>
            Restore
          </PlainButton>
        ) : (
          <MainButton onClick={onRestore}>Restore</MainButton>
        )}
      </div>
    </div>
  );
}

/**
 * It may stand below its use, because RestoreQuestion reads it only when rendered, after the
 * module has loaded.
 */
const Warning = ({ children }: { children: ComponentChildren }) => (
  <p class="flex gap-2.5 rounded-tile bg-riser p-3 text-small text-hype">
    <Icon name="triangle-exclamation" class="mt-0.5" />
    <span>{children}</span>
  </p>
);
