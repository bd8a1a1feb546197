import { state } from './state';

/** The player's name as every app shows it. */
export function getPlayerPlatformName(): string {
  return state.name || 'Artist';
}

/** The player's picture as every app shows it. Empty if there is none: apps then show the initials. */
export function getPlayerPlatformAvatar(): string {
  return state.avatar || '';
}
