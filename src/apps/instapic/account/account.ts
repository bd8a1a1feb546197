import { type Price, pay } from '../../../common/price';
import { formatNumber } from '../../../core/format';
import { showToast, updateUI } from '../../../core/page';
import { getPlayerPlatformName } from '../../../core/player-profile';
import { keepPicture } from '../../../core/saving/picture-intake';
import { state } from '../../../core/state';

/** The name of the artist as one word: each place in the app has its own way to join it. */
export const handleWith = (joint: '' | '_' | '.'): string =>
  getPlayerPlatformName().replace(/\s/g, joint).toLowerCase();

/** A page with the links of the artist. Nobody else can own an address that ends like this. */
const LINK_PAGE: string = import.meta.env.VITE_LINK_PAGE || 'corvanta.example';

export interface Profile {
  bio: string;
  link: string;
}

/** What visitors read. */
export const profileShown = (): Profile => ({
  bio: state.instaBio ?? `${state.genre} Artist 🎵\nNew Music Out Now 💿`,
  link: state.instaLink || `${LINK_PAGE}/${handleWith('')}`,
});

/** What the player finds in the form. */
export const profileProposed = (): Profile => ({
  bio: state.instaBio ?? `${state.genre} Artist\nNew Music Out Now`,
  link: state.instaLink ?? `${LINK_PAGE}/${handleWith('_')}`,
});

/** Links are typed with or without the beginning of an address. */
export const addressOf = (link: string): string => `https://${link.trim().replace(/^https?:\/\//i, '')}`;

/** The player's own page of links is no page of the world outside: it leads to the music. */
export const isOwnPage = (link: string): boolean => addressOf(link).startsWith(`https://${LINK_PAGE}/`);

/** A new picture is the artist's face in the whole game. */
export async function saveInstaProfile({ bio, link }: Profile, picture: string | null): Promise<void> {
  state.instaBio = bio.trim();
  state.instaLink = link.trim();
  if (picture) {
    state.avatar = picture;
    state.avatarMotion = false;
  }
  updateUI();
  if (!picture || (await keepPicture('avatar', picture))) return;
  showToast('Save Failed', 'Your picture has changed, but it could not be stored yet.', 'error');
}

const DOLLARS = 50_000;

/** Nothing but a sign beside the name. */
export const BADGE: Price = {
  cash: DOLLARS,
  bookedAs: 'Lifestyle',
  of: 'Instapic badge',
  tooPoor: [`Not enough money — need $${formatNumber(DOLLARS)}`, ''],
};

export const missingForBadge = (): number => Math.max(0, DOLLARS - Math.floor(state.cash));

export function buyBadge(): void {
  if (state.instapicVerified) return;
  pay(BADGE);
  state.instapicVerified = true;
  updateUI();
  showToast('✓ You are now verified on Instapic!');
}

export function toggleWhiteMode(): void {
  state.instapicWhiteMode = !state.instapicWhiteMode;
  updateUI();
}
