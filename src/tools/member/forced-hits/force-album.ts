/*
 * Releases a vault album together with all its tracks and plans a hit for each track. The album
 * comes out first, then the openings are worked out for all tracks at once, because they share a
 * limit, and then each track is released with its own opening. The gifts come last.
 * `checkForceAlbum` explains to the player why nothing can be forced, while `executeForceHitAlbum`
 * quietly returns if the album is no longer unreleased.
 */
import { receive } from '../../../common/price';
import { dateText } from '../../../core/calendar';
import { sameId } from '../../../core/ids';
import { open, updateUI } from '../../../core/page';
import { isReleased } from '../../../core/record/is-it-out';
import type { Project } from '../../../core/record/project';
import type { Song } from '../../../core/record/song';
import { Refusal, refuseUnread } from '../../../core/refusal';
import { state } from '../../../core/state';
import { projectWith } from '../../../music/catalog/find';
import { ownSongsOf } from '../../../music/catalog/tracks';
import { certify } from '../../../music/certifications/check-certifications';
import { raiseHype } from '../../../music/promotion/hype';
import { onWorkReleased } from '../../../music/release/moments';
import { invalidateRegionalChartCache } from '../../../world/charts/country-charts';
import { calculateForceHitDebut, prepareForceHitDebut } from './momentum';
import { getForceHitLevelRange } from './range';

export const ALBUM_GIFTS = { buzz: 5_000, fans: 1_000_000, cash: 5_000_000 };
const COPIES = 1_000_000;
/** The first week of a track, however many there are. */
const LEAST = 2_500_000;
/** The share of a single's first week that each track gets. */
const SCALES = [1, 0.78, 0.68];
const LATER_TRACKS = 0.58;

export const albumsToForce = (): Project[] => state.projects.filter(({ status }) => status === 'unreleased');

export function checkForceAlbum(): void {
  if (albumsToForce().length === 0) {
    throw new Refusal('No Albums', 'You need an unreleased album/EP in the vault first.');
  }
}

/** Releases an album as a platinum blockbuster, and makes a hit of every track. */
export function executeForceHitAlbum(id: number | string): void {
  const album = projectWith(id);
  // A second tap finds the album released and stops here, so the gifts are paid once.
  if (album?.status !== 'unreleased') return;
  refuseUnread();
  // The order decides the scale: the lead single gets the full share, the next two get 0.78 and
  // 0.68, and the rest 0.58.
  const songs = leadFirst(album, ownSongsOf(album));
  // Must run before `openingsOf`, which reads the quality and the promotion of the songs.
  for (const song of songs) {
    song.quality = 100;
    raiseHype(song, 50_000);
  }
  const day = { releaseDate: dateText(state.date), releaseYear: state.date.getFullYear() };
  bringOut(album, day);

  const openings = openingsOf(songs);
  songs.forEach((song, place) => {
    // Has to be read before the next line sets the status, or a new track could no longer be told
    // from a single that was already out. A single with streams keeps its date and its totals.
    const wasOut = isReleased(song) && song.streams > 0;
    Object.assign(song, { status: 'released', physicalOnly: false, approvalStatus: 'approved' });
    if (!wasOut) Object.assign(song, day, { releasedWeek: state.week });
    // Whoever was asked has no say any more.
    if (song.mateApprovalStatus) song.mateApprovalStatus = 'approved';
    onWorkReleased.run(song);
    prepareForceHitDebut(song, openings[place]!, 'album', wasOut);
  });
  album.projectedFirstWeekStreams = openings.reduce((sum, streams) => sum + streams, 0);
  invalidateRegionalChartCache();

  state.buzz += ALBUM_GIFTS.buzz;
  state.fans += ALBUM_GIFTS.fans;
  receive({ cash: ALBUM_GIFTS.cash, bookedAs: 'exchange' });
  updateUI();
  open('forcedAlbum', { id: album.id });
}

function bringOut(album: Project, day: { releaseDate: string; releaseYear: number }): void {
  // Runs before the gift of fans is added, so the album records the audience it really came out
  // to. A figure that is already there stays.
  album.artistFansAtRelease ??= Math.max(0, state.fans);
  const { week } = state;
  Object.assign(album, day, {
    status: 'released',
    approvalStatus: 'approved',
    releaseWeek: week,
    releasedWeek: week,
  });
  onWorkReleased.run(album);
  album.chartPeak = 1;
  album.physicalSales = Math.max(album.physicalSales, COPIES);
  album.certDate ||= day.releaseDate;
  certify(album, COPIES);
  // The set keeps 'Platinum' from being listed twice if it is already there.
  album.certifications = [...new Set([...album.certifications, 'Platinum'])];
}

/**
 * Without a lead single no song matches, and the album's own order remains.
 */
const leadFirst = ({ leadSingleId }: Project, songs: Song[]): Song[] => {
  const isLead = ({ id }: Song) => leadSingleId != null && sameId(id, leadSingleId);
  return [...songs.filter(isLead), ...songs.filter((song) => !isLead(song))];
};

/** The first weeks of all tracks. Together they stay below a limit, so that long albums aren't worth more and more. */
function openingsOf(songs: readonly Song[]): number[] {
  const openings = songs.map((song, place) => calculateForceHitDebut(song, SCALES[place] ?? LATER_TRACKS));
  // Ten tracks may reach 2.2 + 3.2 = 5.4 times the top of the level's range. From 16 tracks on the
  // factor stays at 7.32.
  const most = Math.floor((2.2 + 0.32 * Math.min(16, songs.length)) * getForceHitLevelRange().max);
  const sum = openings.reduce((all, streams) => all + streams, 0);
  if (sum <= most) return openings;
  // Shrinks all tracks by the same factor. With a range up to 30,000,000 and 20 tracks, the limit
  // is 219,600,000; if they add up to 366,000,000, the factor is 0.6 and a track of 17,000,000
  // gets 10,200,000.
  return openings.map((streams) => Math.max(LEAST, Math.floor((streams * most) / sum)));
}
