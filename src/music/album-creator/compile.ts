/*
 * Turns a draft into a project in the shared state. finalizeFullProject checks the draft, takes
 * the money, builds the record from the draft and the plan tables, assigns the songs, and only
 * then tells the listeners of onAlbumCompiled. Problems are reported by throwing a Refusal, so the
 * checks have to come before the first change. plannedProject only gathers values, while
 * takeSongsOver writes to the songs.
 */
import { checkPrice, pay } from '../../common/price';
import { isBlank } from '../../core/blank';
import { sameId } from '../../core/ids';
import { showToast, updateUI } from '../../core/page';
import { makeProject, type Project } from '../../core/record/project';
import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { onlyLists } from '../../sim/model/album-songs';
import { getProjectConstraints } from '../catalog/track-range';
import { productionCosts, productionPrice } from './costs';
import { onAlbumCompiled, type ProjectDraft } from './draft';
import { sharedWith } from './joint-artists';
import { pickedSongs } from './picks';
import { DISTRIBUTIONS, PROMO_CAMPAIGNS, ROLLOUTS } from './plans.data';
import { releasePartner } from './release-partner';
import { calculateAlbumStrength } from './strength';

/** Pays for the album and creates it from the chosen songs. If it refuses, nothing has changed. */
export function finalizeFullProject(album: ProjectDraft): Project {
  // Throws if anything is wrong, so that no money is taken for an album that cannot be made.
  checkAlbum(album);
  pay(productionPrice(album));

  // Must run before takeSongsOver: usesOtherAlbums looks for songs that already have a project,
  // and the takeover sets just that field.
  const project = makeProject(plannedProject(album));
  takeSongsOver(project);
  state.projects.unshift(project);
  // Listeners run once the project is in the state and its songs are assigned.
  onAlbumCompiled.run(project);
  const { strength } = project.performanceProfile!;
  showToast(
    'Album created',
    sentence`${album.songs.length} tracks compiled · Strength ${strength}/100.`,
    'success',
  );
  updateUI();
  return project;
}

/** Every album needs a title and a cover. */
export function checkInfo({ title, cover }: ProjectDraft): void {
  // The id given to at ties the refusal to the input field concerned.
  if (isBlank(title)) throw new Refusal('Missing title', 'Enter an album title.').at('pc-title');
  if (!cover) throw new Refusal('Missing cover', 'Add album cover art.').at('pc-cover');
}

function checkAlbum(album: ProjectDraft): void {
  const { albumType, songs, leadSingleId } = album;
  const { min, max } = getProjectConstraints(albumType);
  checkInfo(album);
  // Both limits are allowed values, and they depend on the type of the album.
  if (songs.length < min || songs.length > max) {
    throw new Refusal('Tracklist', sentence`Select ${min}–${max} tracks.`);
  }
  // Compared with null, so that an id of 0 would still count as a choice.
  if (leadSingleId === null) throw new Refusal('Lead single', 'Choose a lead single.');
  checkPrice(productionPrice(album));
}

function plannedProject(album: ProjectDraft) {
  const { albumType, genre, subGenre, mood, description, era, concept, autoMusicSource } = album;
  const rollout = ROLLOUTS[album.releaseStrategy];
  const distribution = DISTRIBUTIONS[album.distribution];
  // The fee is taken out here because the rest of the partner is spread into the project below.
  const { fee, ...partner } = releasePartner(album.distributor);
  const profile = calculateAlbumStrength(album);
  const { recordingBudget, marketing } = album;
  return {
    title: album.title.trim(),
    type: albumType,
    coverArt: album.cover,
    genre,
    subGenre,
    explicit: album.explicit,
    songs: [...album.songs],
    leadSingleId: album.leadSingleId,
    isCompilation: onlyLists({ type: albumType }) || usesOtherAlbums(album),
    ...sharedWith(album.collabs),
    createdWeek: state.week,
    albumMeta: {
      genre,
      albumType,
      budget: recordingBudget,
      label: state.label.signed ? partner.distributorName : 'Independent',
      description,
      mood,
      era,
      concept,
      autoMusicSource,
    },

    creationCost: productionCosts(album).total,
    recordingBudget,
    budget: recordingBudget,
    marketing,
    marketingCost: marketing,
    marketingBoost: marketingBoost(marketing),
    ...partner,
    distribution: album.distribution,
    distributionName: distribution.name,
    distributionReachMultiplier: distribution.reach,
    revenueMultiplier: distribution.revenue,
    hasPhysical: distribution.physical,
    releaseStrategy: album.releaseStrategy,
    rolloutName: rollout.name,
    rolloutWeeks: rollout.weeks,
    rolloutBoost: rollout.boost,
    rolloutBuzzBoost: rollout.buzz,

    performanceProfile: profile,
    albumStrength: profile.strength,
    averageQuality: profile.averageQuality,
    genreCohesion: profile.cohesion,
  };
}

/** Songs that are on another album stay there, and are only listed here. */
export const usesOtherAlbums = (album: ProjectDraft): boolean =>
  pickedSongs(album).some(({ project }) => project !== null);

/**
 * Finds the last campaign that the amount reaches, so PROMO_CAMPAIGNS must be sorted by rising
 * amount. Less than the smallest one gives no boost.
 */
const marketingBoost = (dollars: number): number =>
  PROMO_CAMPAIGNS.findLast(({ amount }) => dollars >= amount)?.boost ?? 0;

/** Assigns the songs to the album, except for those that only appear in a compilation or belong to another album. */
export function takeSongsOver(album: Project): void {
  if (onlyLists(album)) return;
  const { id, songs, coverArt, leadSingleId } = album;
  // Track numbers start at 1. The keys are texts, so that ids match whether they are numbers or
  // strings.
  const places = new Map(songs.map((songId, place) => [String(songId), place + 1]));
  for (const song of state.songs) {
    const trackNumber = places.get(String(song.id));
    // A skipped song still takes up its place: if the second of three belongs to another album,
    // the others become tracks 1 and 3.
    if (trackNumber === undefined || song.project !== null) continue;
    Object.assign(song, { project: id, trackNumber, coverArt, isLeadSingle: sameId(song.id, leadSingleId) });
  }
}
