import { isOfficialName, refuseOfficialName } from '../../common/accounts';
import { isBlank } from '../../core/blank';
import { pick } from '../../core/chance';
import { CHART_DATA } from '../../core/chart-world';
import { nextId, sameId } from '../../core/ids';
import { npcKey } from '../../core/images/picture-places';
import { count } from '../../core/numbers';
import { pickImage, saveGame, showToast, updateUI } from '../../core/page';
import type { ChartArtist } from '../../core/record/chart';
import { Refusal } from '../../core/refusal';
import { keepPicture } from '../../core/saving/picture-intake';
import { persistChartDataNow } from '../../core/saving/save-game';
import { state } from '../../core/state';
import { careerMemory } from '../../core/this-career';
import { COUNTRY_DATA } from '../../data/countries';
import { sentence } from '../../i18n/sentence';
import { identityKey } from '../artists/artist-name';
import { editKey, personOf, recordNpcCreate, recordNpcDelete, recordNpcEdit } from '../artists/edits';
import { stockFace } from '../artists/faces';
import { ARTIST_POOL, replaceArtistPool } from '../artists/pool';
import { applyNpcEdits, syncNpcArtistUniverse } from '../artists/universe';
import { takeArtistOffCharts } from '../charts/artists-on-charts';
import { updateNameGlobally } from './rename-everywhere';

/** What stands in the fields for an artist. Figures are null while their field is empty. */
export interface Typed {
  name: string;
  buzz: number | null;
  fans: number | null;
}

const isNpc = (artist: ChartArtist): boolean => Boolean(artist?.name) && !artist.isPlayer;

/** All invented artists, the one with the most buzz first. */
export const industryArtists = (): ChartArtist[] =>
  CHART_DATA.artists.filter(isNpc).sort((one, other) => count(other.buzz) - count(one.buzz));

export const artistWithId = (id: unknown): ChartArtist | undefined =>
  CHART_DATA.artists.find((artist) => isNpc(artist) && sameId(artist.id, id));

/** The artist named in a row of a chart, however it is spelled. */
export const artistNamed = (name: string): ChartArtist | undefined =>
  CHART_DATA.artists.find((artist) => isNpc(artist) && identityKey(artist.name) === identityKey(name));

const isPlayersName = (name: string): boolean => identityKey(name) === identityKey(state.name);

function refuseTakenName(name: string): void {
  if (isPlayersName(name)) throw new Refusal('Error', "That's your own name.");
  refuseOfficialName(name);
}

/** The artists as the editor lists them. They keep their places while the player types. */
export const listedArtists = careerMemory<readonly ChartArtist[]>(() => []);

/** Updates the industry with all changes that the player has ever made, and lists its artists anew. */
export function refreshIndustry(): void {
  applyNpcEdits();
  syncNpcArtistUniverse();
  listedArtists.set(industryArtists());
}

/** Applies changes at every letter, so that they last if the phone closes the game. */
export function liveCommitNPC(id: unknown, { name, buzz, fans }: Typed): void {
  const artist = artistWithId(id);
  if (!artist) return;
  const isFree = !isBlank(name) && !isPlayersName(name) && !isOfficialName(name.trim());
  if (isFree) rename(artist, name.trim());
  artist.buzz = buzz ?? artist.buzz;
  artist.totalFans = fans ?? artist.totalFans;
  recordNpcEdit(artist);
  saveGame();
}

/** Called when a field loses the focus. Rounds the figures, and uses the new name instead of `oldName` everywhere. */
export function saveNPCStats(id: unknown, typed: Typed, oldName: string): void {
  const artist = artistWithId(id);
  if (!artist) return;
  liveCommitNPC(id, typed);
  artist.buzz = Math.trunc(typed.buzz ?? 0);
  artist.totalFans = Math.trunc(typed.fans ?? 0);
  updateNameGlobally(oldName, artist.name);
  recordNpcEdit(artist);
  persistChartDataNow();
  updateUI();
  if (typed.name.trim() !== artist.name) refuseTakenName(typed.name.trim());
  showToast('Saved', `${artist.name} updated.`, 'info');
}

function rename(artist: ChartArtist, name: string): void {
  artist._orig ||= artist.name;
  artist.name = name;
  artist._lastName = name;
  const person = personOf(artist);
  replaceArtistPool(
    ARTIST_POOL.map((each) => (personOf({ name: each.original }) === person ? { ...each, name } : each)),
  );
}

/** Call this first thing in the tap, because it opens the file chooser. */
export async function handleNPCPicUpload(id: unknown): Promise<void> {
  const picture = await pickImage({ longestEdge: 800, quality: 0.92 });
  const artist = artistWithId(id);
  if (!picture || !artist) return;
  artist.pic = picture;
  recordNpcEdit(artist);
  const charted = state.chartHistory.artists.at(-1)?.find(({ name }) => name === artist.name);
  if (charted) charted.pic = picture;
  updateUI();
  // The career goes first: if the page closes now, what waits behind the industry may never be written.
  const isKept = keepPicture(npcKey(editKey(artist)), picture);
  persistChartDataNow();
  if (await isKept) {
    showToast('Picture Updated', sentence`${artist.name} has a new look.`, 'success');
  } else {
    showToast('Save Failed', "The new picture isn't stored yet.", 'error');
  }
}

const USUAL_BUZZ = 1_000;

/** Creates an artist. If another one has the name, they are removed. */
export function addNewNPCArtist(typedName: string, typedBuzz: number | null): ChartArtist {
  const name = typedName.trim();
  if (isBlank(name)) throw new Refusal('Error', 'Enter a name');
  refuseTakenName(name);
  const buzz = Math.trunc(typedBuzz ?? 0) || USUAL_BUZZ;
  const artist = {
    id: `custom_${nextId()}`,
    name,
    pic: stockFace(name),
    isPlayer: false,
    country: pick(Object.keys(COUNTRY_DATA)),
    totalFans: 100 * buzz,
    buzz,
    weeklyStreams: 0,
    chartScore: 0,
    rank: null,
    lastRank: null,
    peakRank: 101,
    weeksOnChart: 0,
  };
  CHART_DATA.artists.unshift(artist);
  recordNpcCreate(artist);
  refreshIndustry();
  persistChartDataNow();
  updateUI();
  showToast('Created', sentence`${name} added to world.`, 'info');
  return artist;
}

/** Deletes an artist for good, also from all charts. */
export function confirmDeleteNPC(id: unknown): void {
  const artist = artistWithId(id);
  if (!artist) return;
  recordNpcDelete(editKey(artist), artist.name, artist);
  CHART_DATA.artists = CHART_DATA.artists.filter((each) => each !== artist);
  if (!artistNamed(artist.name)) takeArtistOffCharts(artist.name);
  refreshIndustry();
  persistChartDataNow();
  updateUI();
  showToast('Deleted', 'Artist removed.', 'info');
}
