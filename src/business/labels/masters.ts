import { wasReleased } from '../../core/record/is-it-out';
import { releaseWeekOf } from '../../core/record/release';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { isLedByPlayer } from '../../music/catalog/ownership';
import { releaseLabelOf } from '../../music/catalog/release-label';
import { writeFromLabel } from './standing';

/** All songs released since the player joined the label, including earlier contracts with it. */
function songsUnderContract(): Song[] {
  const { joinedWeek, signedWeek = 0 } = state.label;
  const since = joinedWeek ?? signedWeek;
  return state.songs.filter(
    (song) =>
      wasReleased(song) && releaseWeekOf(song) >= since && (isLedByPlayer(song) || Boolean(song.labelCollab)),
  );
}

/** The recordings that the label keeps if the player leaves. */
export const songsOfLabel = (): Song[] => (state.label.ownsMasters ? [] : songsUnderContract());

/** The label keeps its recordings, and pays nothing for them anymore. */
export function loseMasters(): void {
  const { id = '', name } = state.label;
  for (const song of songsOfLabel())
    Object.assign(song, { rightsLost: true, mastersWith: { id, name, royalty: 0 } });
}

/** The label keeps its recordings and goes on paying the player their royalties. */
export function leaveMastersBehind(): void {
  const { id = '', name, royaltyRate } = state.label;
  const songs = songsOfLabel().filter(({ rightsLost }) => !rightsLost);
  if (songs.length === 0) return;
  for (const song of songs) song.mastersWith = { id, name, royalty: royaltyRate };
  writeFromLabel(
    'Legal',
    'Your masters stay with us',
    `Your contract has ended, but we keep the masters you surrendered. ${keptInWords()}.\n\nEverything you record from now on is yours.\n\nLegal Affairs`,
  );
}

/** The label has kept this recording from an earlier contract with the player. */
const isKeptHere = (song: Song): boolean =>
  song.mastersWith
    ? song.mastersWith.id === state.label.id
    : Boolean(song.rightsLost) && ownerOf(song) === state.label.name;

/** Whether the label owns nothing of the player's, not even from an earlier contract. */
export const ownsAllMasters = (): boolean =>
  Boolean(state.label.ownsMasters) && !state.songs.some(isKeptHere);

/** The player owns all recordings, including those from earlier contracts with this label. */
export function takeMastersHome(): void {
  state.label.ownsMasters = true;
  for (const song of state.songs.filter(isKeptHere)) {
    delete song.mastersWith;
    delete song.rightsLost;
  }
}

/** Tells what the label keeps. Empty if that is nothing. */
export function keptInWords(): string {
  const { length } = songsOfLabel();
  const { name, royaltyRate } = state.label;
  if (length === 0) return '';
  const share = 100 - royaltyRate;
  return length === 1
    ? sentence`${name} owns 1 recording and keeps ${share}% of what it earns, for good`
    : sentence`${name} owns ${length} recordings and keeps ${share}% of what they earn, for good`;
}

/** Former labels with the number of recordings that they own. */
export function formerOwners(): [name: string, recordings: number][] {
  const owners = new Map<string, number>();
  for (const song of state.songs) {
    const owner = ownerOf(song);
    if (owner) owners.set(owner, (owners.get(owner) ?? 0) + 1);
  }
  return [...owners];
}

/** The former label that owns the recording. Older careers didn't store it for those who had bought themselves out. */
const ownerOf = (song: Song): string | undefined =>
  song.mastersWith?.name ?? (song.rightsLost ? song.releaseLabelName || releaseLabelOf(song) : undefined);
