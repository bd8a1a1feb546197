/*
 * Brings the award part of a stored career into the shape that the other award code reads. The
 * order matters: the maps come first because later steps write to them, and seasons are completed
 * before their nominations are copied into the history. The history rows then supply the pictures
 * for missing trophies and, at the very end, the nomination count. Cleared season flags leave it
 * to openAwardSeasons to repeat those steps.
 */
import { awardSeasonYear } from '../../core/award-year';
import { nextId } from '../../core/ids';
import { getPlayerPlatformAvatar, getPlayerPlatformName } from '../../core/player-profile';
import type { AwardedWork, AwardHistoryEntry, Nomination } from '../../core/record/stage';
import { state } from '../../core/state';
import { isRecord, type JsonRecord } from '../../platform/store/json';
import { _logAwardHistory, getAwardTotals, seasonNominations } from './award-history';
import { AWARD_SHOWS } from './award-shows.data';
import { filmedSongs, videoGenre } from './contender';
import { entriesAt } from './entries';
import { _awardFeeKey } from './record';

/** Repairs the award data of older careers. Repeating it changes nothing. */
export function repairAwardSaveData(): void {
  // completeEntry sets a key in awardEntryFees and reopenSeason deletes from awardSeasonFlags, and
  // both would throw on undefined.
  for (const map of ['awardSeason', 'awardEntryFees', 'awardCampaigns', 'awardSeasonFlags'] as const) {
    if (!isRecord(state[map])) state[map] = {};
  }
  completeSeasons();
  const songOf = filmedSongs();
  state.videos = state.videos.map((video) =>
    video.genre ? video : { ...video, genre: videoGenre(video, songOf(video)) },
  );
  for (const entry of state.activeNominations) completeEntry(entry);
  // The spread takes the whole list first, so nothing written in the loop can change which
  // nominations it visits.
  for (const { show, year, category, nominee, hasWon } of [...seasonNominations()]) {
    const title = nominee.title || getPlayerPlatformName();
    const what = { showId: show.id, category: category.name, title, year };
    const row = _logAwardHistory({ ...what, img: nominee.img, result: hasWon ? 'won' : 'nominated' });
    // Must run before keepTrophy, because the trophy gets a copy of row.img.
    restoreCover(row, category.type);
    if (hasWon) keepTrophy({ ...what, img: row.img }, category.type);
  }
  for (const show of AWARD_SHOWS) reopenSeason(show.id);
  state.nominationsCount = getAwardTotals().nominations;
}

/** Adds missing lists and fields, because rules and screens rely on them. */
function completeSeasons(): void {
  for (const [key, season] of Object.entries<unknown>(state.awardSeason)) {
    const lists = Object.entries(isRecord(season) ? season : {}).flatMap(([category, list]) => {
      const nominees = Array.isArray(list) ? list.filter(isRecord).map(completeNominee) : [];
      return nominees.length > 0 ? [[category, nominees]] : [];
    });
    // A season without nominees has to go: generateNominations assigns with ??= and would take an
    // empty object for a finished draw. For example, { roty: [{ name: 'Ada Lind' }], soty: [] }
    // keeps roty alone.
    if (lists.length > 0) state.awardSeason[key] = Object.fromEntries(lists);
    else delete state.awardSeason[key];
  }
}

const NOBODY = { title: '', img: '', isPlayer: false, winner: false };
const completeNominee = (nominee: JsonRecord) => ({
  ...NOBODY,
  ...nominee,
  artist: nominee.artist || nominee.name || '',
});

/**
 * Fills gaps in place. With ??= a stored false survives, while ||= also replaces an empty string
 * or 0. The year has to be set before the keys below are built from it.
 */
function completeEntry(entry: Nomination): void {
  entry.submitted ??= true;
  entry.isPlayer ??= true;
  entry.year ||= awardSeasonYear();
  const { awardId, catId, year } = entry;
  const category = AWARD_SHOWS.find(({ id }) => id === awardId)?.categories.find(
    ({ id }) => id === `${catId}`,
  );
  if (category) {
    entry.catName ||= category.name;
    entry.workType ||= category.type;
  }
  entry.key ||= `${awardId}_${catId}_${year}`;
  state.awardEntryFees[_awardFeeKey({ id: awardId }, year)] = true;
  if (entry.status !== 'nominated') return;
  const { catName, title, img } = entry;
  _logAwardHistory({ showId: awardId, category: catName || catId, result: 'nominated', title, img, year });
}

/** Older versions replaced the covers of nominated works with the artist's portrait at every start. */
function restoreCover(row: AwardHistoryEntry, type: AwardedWork): void {
  // An artist award keeps its portrait, and a picture other than the player's current portrait is
  // taken for a real cover.
  if (type === 'artist' || (row.img && row.img !== getPlayerPlatformAvatar())) return;
  const named = ({ title }: { title: string }) => title === row.title;
  const cover = type === 'video' ? state.videos.find(named)?.cover : state[`${type}s`].find(named)?.coverArt;
  row.img = cover || row.img;
}

type Trophy = { showId: string; category: string; title: string; img: string; year: number };

function keepTrophy({ showId, ...win }: Trophy, workType: AwardedWork): void {
  const { year, category } = win;
  // The title isn't compared, so a show, year and category get one trophy at most from here.
  // Number() lets a year stored as '2030' match 2030.
  const isKept = state.myAwards.some(
    (each) => each.id === showId && Number(each.year) === year && each.category === category,
  );
  if (isKept) return;
  state.myAwards.unshift({ id: showId, uniqueId: nextId(), ...win, workId: null, workType });
}

/** Removes marks for steps that hadn't really been done, so that they are repeated. */
function reopenSeason(showId: string): void {
  const year = awardSeasonYear();
  const entries = entriesAt({ id: showId }, year);
  // Without entries, the automatic submission has to be able to try again while the show is open.
  if (entries.length === 0) delete state.awardSeasonFlags[`${showId}_${year}_auto`];
  // A pending entry still waits for the jury, and judge skips a season that carries this mark.
  if (entries.some(({ status }) => status === 'pending'))
    delete state.awardSeasonFlags[`${showId}_${year}_noms`];
}
