import { handleOf } from '../../common/accounts';
import { typedOr } from '../../core/blank';
import { keepInCareer } from '../../core/keep-in-career';
import { count } from '../../core/numbers';
import { showToast, updateUI } from '../../core/page';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { inLanguage } from '../../i18n/in-language';
import { sentence } from '../../i18n/sentence';
import { keepPosters } from '../../music/promotion/announcement/posts';

interface AccountFields {
  /** Undefined until the player writes one. An empty text counts as a bio, too. */
  tiktokBio?: string;
  /** The light look of the app. */
  cliptokLight?: boolean;
}

declare module '../../core/record/career' {
  interface Career extends AccountFields {}
}

keepInCareer<AccountFields>({});

export const LONGEST_BIO = 80;

export const bioOf = (): string =>
  state.tiktokBio ?? inLanguage(sentence`${state.genre || 'Music'} artist 🎵 New music out now 💿`);

export const handle = (): string => `@${handleOf(state.name).toLowerCase() || 'artist'}`;

/** The player gets a tick with a million fans and enough buzz. */
export const isVerified = (): boolean => count(state.fans) >= 1_000_000 && count(state.buzz) >= 1_000;

export const likesOfAll = (): number => state.tiktokVideos.reduce((sum, clip) => sum + count(clip?.likes), 0);

export function saveTikTokBio(text: string): void {
  state.tiktokBio = typedOr(text.replace(/\r\n?/g, '\n'));
  showToast('Profile Updated', 'Your bio has been saved.', 'info');
  updateUI();
}

export function toggleCliptokLight(): void {
  state.cliptokLight = !state.cliptokLight;
  updateUI();
}

/**
 * Estimates how many clips by anybody use a song. It returns a function for the single song, because going through all
 * clips again for each song in a long list would take too long.
 */
export function soundCounter(): (song: Song) => number {
  const sounds = state.tiktokVideos.flatMap((clip) => (clip?.sound ? [clip.sound.toLowerCase()] : []));
  return ({ title, streams }) => {
    const wanted = String(title).toLowerCase();
    const own = sounds.filter((sound) => sound.includes(wanted)).length;
    return own + Math.floor(count(streams) * 0.0008 + count(state.cliptokFollowers) * 0.002 + own * 12);
  };
}

/** Deletes the clips. The followers, fans and streams that they have brought stay. */
export function deleteAllClips(): void {
  keepPosters(state.tiktokVideos);
  state.tiktokVideos = [];
  showToast('ClipTok', 'All posts deleted', 'info');
  updateUI();
}
