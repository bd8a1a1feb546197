import { refuseOfficialName } from '../../../common/accounts';
import { addPostToFeed } from '../../../common/posts';
import { isBlank } from '../../../core/blank';
import { pick } from '../../../core/chance';
import { showToast, updateUI } from '../../../core/page';
import { Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';

/** Gives the artist another stage name, and announces it. What is in the records stays as it was written. */
export function executeRenameVIP(typed: string): void {
  const name = typed.trim();
  if (isBlank(name)) throw new Refusal('Error', 'Name cannot be blank.');
  takeName(name);
  addPostToFeed(name, sentence`New era. New name. It's officially ${name} now. 🚀`);
  updateUI();
  showToast('Rebranded', sentence`You are now known as ${name}.`, 'success');
}

/** A name that a rapper could have. */
export const randomStageName = (): string => `${pick(FIRST_WORDS)} ${pick(LAST_WORDS)}`;

/** Gives the artist that name without a word about it. */
export function autoChangeName(name: string): void {
  takeName(name);
  updateUI();
  showToast('Rebranded', sentence`You are now known as ${name}`);
}

function takeName(name: string): void {
  refuseOfficialName(name);
  // Joint albums tell the player from the partners by this list. With the old name, they'd be their own guest.
  for (const album of state.projects) {
    album.participatingArtists = album.participatingArtists.map((artist) =>
      artist === state.name ? name : artist,
    );
  }
  state.name = name;
}

/** Each first word goes with each last word. */
const FIRST_WORDS = ['Big', 'Lil', 'Young', 'King', 'Saint', 'Major', 'Grand'] as const;
const LAST_WORDS = ['Static', 'Lantern', 'Quartz', 'Almanac', 'Monsoon', 'Compass', 'Velour'] as const;
