import { handleOf } from '../../../common/accounts';
import { type Price, pay } from '../../../common/price';
import { typedOr } from '../../../core/blank';
import { formatNumber } from '../../../core/format';
import { keepInCareer } from '../../../core/keep-in-career';
import { showToast, updateUI } from '../../../core/page';
import { getPlayerPlatformName } from '../../../core/player-profile';
import { keepPicture } from '../../../core/saving/picture-intake';
import { state } from '../../../core/state';
import { inLanguage } from '../../../i18n/in-language';
import { sentence } from '../../../i18n/sentence';
import { percentOfFans } from '../../../shell/social/figures';

interface AccountFields {
  /** Missing until the player has saved their profile. */
  instaBio?: string;
  instaLink?: string;
  /** The player has bought the badge. */
  instapicVerified?: boolean;
  /** The app uses its light colours. */
  instapicWhiteMode?: boolean;
}

declare module '../../../core/record/career' {
  interface Career extends AccountFields {}
}

keepInCareer<AccountFields>({});

export const username = (): string => getPlayerPlatformName().replace(/\s/g, '_').toLowerCase();

/** The address of the default link. Nobody can register one with this ending, so it is no real person's page. */
const LINK_PAGE: string = import.meta.env.VITE_LINK_PAGE || 'corvanta.example';

export interface Profile {
  bio: string;
  link: string;
}

const inLines = (...texts: string[]): string => texts.map(inLanguage).join('\n');

/** The bio and link on the profile, with defaults if the player has not written any. */
export const profileShown = (): Profile => ({
  bio: state.instaBio ?? inLines(sentence`${state.genre} Artist 🎵`, 'New Music Out Now 💿'),
  link: state.instaLink || `${LINK_PAGE}/${handleOf(getPlayerPlatformName()).toLowerCase()}`,
});

/** The bio and link that the profile editor starts with. */
export const profileProposed = (): Profile => ({
  bio: state.instaBio ?? inLines(sentence`${state.genre} Artist`, 'New Music Out Now'),
  link: state.instaLink ?? `${LINK_PAGE}/${username()}`,
});

/** Makes a full address of a link, whether it was typed with "https://" or without. */
export const addressOf = (link: string): string => `https://${link.trim().replace(/^https?:\/\//i, '')}`;

/** Whether it is the default link, which leads to a page in the game. */
export const isOwnPage = (link: string): boolean => addressOf(link).startsWith(`https://${LINK_PAGE}/`);

/** Saves the profile. A new picture becomes the player's avatar in the whole game. */
export async function saveInstaProfile({ bio, link }: Profile, picture: string | null): Promise<void> {
  state.instaBio = typedOr(bio);
  state.instaLink = typedOr(link);
  if (picture) {
    state.avatar = picture;
    state.avatarMotion = false;
  }
  updateUI();
  if (!picture || (await keepPicture('avatar', picture))) return;
  showToast('Save Failed', "Your new picture isn't stored yet.", 'error');
}

const DOLLARS = 50_000;

/** The price of the badge, which has no other effect than being shown. */
export const BADGE: Price = {
  cash: DOLLARS,
  bookedAs: 'nowhere',
  tooPoor: [sentence`Not enough money — need $${formatNumber(DOLLARS)}`, ''],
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

/**
 * The number of followers. Before the first ones are counted, 80% of the fans are shown instead, because most fans have
 * found the account already.
 */
export const followersShown = (): number => state.instapicFollowers || percentOfFans(80);
