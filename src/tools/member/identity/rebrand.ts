import { addPostToFeed } from '../../../common/posts';
import { pick } from '../../../core/chance';
import { showToast, updateUI } from '../../../core/page';
import { Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { renamePlayer } from '../../../world/industry/rename-player';
import { FIRST_WORDS, LAST_WORDS } from './stage-names.data';

/** Gives the artist another name everywhere, and announces it. */
export function executeRenameVIP(typed: string): void {
  const name = typed.trim();
  if (!name) throw new Refusal('Error', 'Name cannot be blank.');
  const isNew = name !== state.name;
  renamePlayer(name);
  if (isNew) addPostToFeed(name, sentence`New era. New name. It's officially ${name} now. 🚀`);
  updateUI();
  showToast('Rebranded', sentence`You are now known as ${name}.`, 'success');
}

/** A name that a rapper could have. */
export const randomStageName = (): string => `${pick(FIRST_WORDS)} ${pick(LAST_WORDS)}`;

/** Gives the artist that name without a word about it. */
export function autoChangeName(name: string): void {
  renamePlayer(name);
  updateUI();
  showToast('Rebranded', sentence`You are now known as ${name}`);
}
