import { useEffect } from 'preact/hooks';
import { flushCareerAlone, flushSaveNow } from '../core/saving/save-game';
import { type SaveTrouble, saveTrouble } from '../core/saving/trouble';
import { state } from '../core/state';
import { wait } from '../core/wait';
import { sentence } from '../i18n/sentence';
import { closeModal, showModal } from '../shell/overlays/modal';
import { MainButton } from '../ui/main-button';
import { PlainButton } from '../ui/plain-button';
import { exportSaveBackup } from './backup/backups';

const KNOWN_TROUBLE_MS = 3_000;

/**
 * Saves the running career before it is left. If not all of it is stored, `saveTrouble` says what would be lost, or is null
 * if the career has failed for the first time. If that is known to fail, waits only for a short time.
 */
export function saveForLeaving(): Promise<boolean> {
  const saved = saveAll().catch(() => false);
  const isFailing = saveTrouble.value?.missing === 'career';
  return isFailing ? Promise.race([saved, wait(KNOWN_TROUBLE_MS).then(() => false)]) : saved;
}

async function saveAll(): Promise<boolean> {
  // They share one save.
  const [isWhole, isStored] = await Promise.all([flushSaveNow(), flushCareerAlone()]);
  // If charts or a picture find no room for the first time, only the next save shows whether they are missing.
  return isWhole || (isStored && !saveTrouble.value && flushSaveNow());
}

/** Warns that the career has unsaved changes. True if the player accepts losing them. */
export const mayBeLost = (trouble: SaveTrouble): Promise<boolean> =>
  new Promise((resolve) => {
    showModal('Not Saved', LeaveQuestion, { name: state.name, trouble, onAnswer: resolve });
  });

interface LeaveQuestionProps {
  name: string;
  trouble: SaveTrouble;
  /** Can be called several times. Only the first answer counts. */
  onAnswer: (mayBeLost: boolean) => void;
}

function LeaveQuestion({ name, trouble: { since, missing }, onAnswer }: LeaveQuestionProps) {
  // Closing the card in any other way counts as "no".
  useEffect(() => () => onAnswer(false), []);
  const leave = () => {
    onAnswer(true);
    closeModal();
  };
  const artist = (
    <b dir="auto" class="text-ink">
      {name}
    </b>
  );
  return (
    <div class="flex flex-col gap-4">
      {missing === 'career' ? (
        <p class="break-words">
          {since === null
            ? sentence`${artist}'s career hasn't been saved.`
            : sentence`${artist}'s career hasn't been saved since week ${since}.`}{' '}
          If you open another career now, it'll be lost.
        </p>
      ) : (
        <p class="break-words">
          {missing === 'charts'
            ? sentence`${artist}'s latest charts haven't been saved. If you open another career now, they'll be lost.`
            : sentence`${artist}'s new pictures haven't been saved. If you open another career now, they'll be lost.`}
        </p>
      )}
      <div class="flex flex-col gap-2">
        <MainButton onClick={closeModal}>Keep this career</MainButton>
        <PlainButton onClick={() => void exportSaveBackup()}>Export a backup</PlainButton>
        <PlainButton danger deletesCareer onClick={leave}>
          Open it anyway
        </PlainButton>
      </div>
    </div>
  );
}
