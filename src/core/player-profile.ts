import { state } from './state';

/** The player's name as every app shows it. */
export function getPlayerPlatformName(): string {
  return state.name || 'Artist';
}

/** The player's picture as every app shows it; empty where the initials stand in its place. */
export function getPlayerPlatformAvatar(): string {
  return state.avatar || '';
}
