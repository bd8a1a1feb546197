/*
 * Decides week by week whether label mates let joint records come out. `processMateApprovals`
 * finds what is due: a single song depends on one answer, a joint album is always approved, and a
 * compilation collects an answer from each artist. Refused tracks leave a compilation; if too few
 * remain it is blocked, and each later run tries again. The state lives on the songs and albums
 * themselves, in `mateApprovalStatus` and `mateApprovals`, and the player hears of the results by
 * mail.
 */
import { counted } from '../../../common/counted';
import { sendMail } from '../../../common/mail';
import { chance } from '../../../core/chance';
import { listed } from '../../../core/format';
import { sameId } from '../../../core/ids';
import type { LabelMate } from '../../../core/record/business';
import { canComeOut, isGone } from '../../../core/record/is-it-out';
import type { MateAnswer, Project } from '../../../core/record/project';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { projectWith } from '../../../music/catalog/find';
import { takeOffAlbum } from '../../../music/catalog/track-order';
import { trackRangeOf } from '../../../music/catalog/track-range';
import { ownSongsOf, projectTrackTotal } from '../../../music/catalog/tracks';
import { executiveName, mateNamed, relationWith, writeFromLabel } from '../standing';
import { goodbyeTo, praiseFor } from './opinions';

/** How many weeks a label mate needs to approve a record. */
export function weeksToAnswer(relation: number): number {
  // From 70 up it takes one week, from 40 up to 70 two, and below 40 three.
  if (relation >= 70) return 1;
  return relation >= 40 ? 2 : 3;
}

/** The chance in percent that they approve it. The relationship on the day of the answer counts. */
const signOffOdds = (relation: number): number => 0.85 * relation + 10;

/**
 * Label mates answer about joint records whose week has come. Albums that were blocked earlier come first, so that the
 * player always has a week to repair one.
 */
export function processMateApprovals(): void {
  for (const song of state.songs) {
    const { mateApprovalStatus, _mateApprovalWeek: week } = song;
    // A song that was already approved or refused isn't asked about again.
    if (mateApprovalStatus !== 'pending' || !canComeOut(song)) continue;
    // No week of its own means that the song waits for the answer about its album. A week that has
    // already passed still counts as due.
    if (week === undefined) freeIfAlbumIsGone(song);
    else if (week <= state.week) answerFeature(song);
  }
  // Filters afresh for each loop below. An album that `askAround` blocks in the last loop is
  // therefore first seen by the loop for rejected ones at the next run.
  const waiting = (status: Project['mateApprovalStatus']) =>
    state.projects.filter((album) => album.mateApprovalStatus === status && !isGone(album));
  for (const album of waiting('pending')) {
    // Without `mateApprovals` the album has one partner instead of a list of answers. A missing
    // week counts as 0 and so is due.
    if (!album.mateApprovals && (album._mateApprovalWeek ?? 0) <= state.week) answerJointAlbum(album);
  }
  for (const album of waiting('rejected')) if (album.mateApprovals) reconsider(album, album.mateApprovals);
  for (const album of waiting('pending')) if (album.mateApprovals) askAround(album, album.mateApprovals);
}

/** Label mates only answer about the whole album. If the player has deleted it, nobody would ever free its songs. */
function freeIfAlbumIsGone(song: Song): void {
  const album = song.project === null ? undefined : projectWith(song.project);
  // Covers a song on no album, an album that can't be found, and one that awaits no approval. Any
  // status on the album keeps the song as it is.
  if (!album?.mateApprovalStatus) song.mateApprovalStatus = 'approved';
}

/**
 * The odds are a percentage and `chance` takes a fraction: a relationship of 70 gives 0.85 × 70 +
 * 10 = 69.5, so 0.695. Even 100 only reaches 95%, and 0 still leaves 10%.
 */
const signsOff = (mate: LabelMate | undefined): boolean => chance(signOffOdds(relationWith(mate)) / 100);

/**
 * Adds the sender and the signature, so a body must come without them.
 */
function write(mate: string, kind: 'label_event' | 'warning', subject: string, body: string): void {
  sendMail(kind, { sender: `${mate} (Label Mate)`, subject, body: `${body}\n\n— ${mate}` });
}

function answerFeature(song: Song): void {
  const { title, mateApprovalName: name = 'Your collaborator' } = song;
  const mate = mateNamed(name);
  if (signsOff(mate)) {
    song.mateApprovalStatus = 'approved';
    const body = `I listened to "${title}" again. ${praiseFor(song)} I'm fine with it going out: release it whenever you're ready.`;
    write(name, 'label_event', `"${title}" — I'm in, let's drop it`, body);
  } else {
    song.mateApprovalStatus = 'rejected';
    const body = `I'd rather not put "${title}" out now. The timing doesn't feel right. Maybe another time.\n\n${goodbyeTo(song, relationWith(mate))}`;
    write(name, 'warning', `"${title}" — Not feeling this one`, body);
  }
}

/** Label mates always approve an album that they have made with the player. */
function answerJointAlbum(album: Project): void {
  const { title, mateApprovalName, collabArtist } = album;
  // An empty name is passed over like a missing one.
  const partner = mateApprovalName || collabArtist?.name || 'Your collaborator';
  album.mateApprovalStatus = 'approved';
  const songs = ownSongsOf(album);
  // Only tracks still pending are approved. One that was refused as a single song stays refused,
  // unlike in `clearTracks`.
  for (const song of songs) if (song.mateApprovalStatus === 'pending') song.mateApprovalStatus = 'approved';
  // The earlier song wins a tie: qualities of 80, 90 and 90 pick the second. An album without
  // songs gives null and the shorter verdict.
  const best = songs.reduce<Song | null>(
    (first, song) => (first && first.quality >= song.quality ? first : song),
    null,
  );
  const verdict = best
    ? `I listened to the whole album, and I'm proud of it. "${best.title}" is the one I keep going back to.`
    : "I listened to the whole album, and I'm proud of it.";
  write(
    partner,
    'label_event',
    `"${title}" — I'm in, let's release it`,
    `${verdict} Put it out whenever you're ready.`,
  );
}

/**
 * Answers are keyed by the artist's name, which also links them to the credits and to
 * `participatingArtists`.
 */
type Answers = Record<string, MateAnswer>;

const namesWith = (answers: Answers, status: MateAnswer['status']): string[] =>
  Object.keys(answers).filter((name) => answers[name]?.status === status);

/** Sends the label's news about an album. */
const writeAbout = (subject: string, body: string, kind?: 'warning'): void =>
  writeFromLabel('A&R', subject, `${body}\n\n— ${executiveName()}`, kind);

/** The album was blocked because tracks were refused and too few were left. The player may have added others since. */
function reconsider(album: Project, answers: Answers): void {
  // The refusals are still there, because `goOnWithout` leaves the answers alone when it blocks an
  // album.
  const declined = namesWith(answers, 'rejected');
  if (declined.length === 0) {
    clear(album);
    return;
  }
  // Catches tracks of the same artists that are on the album again by now.
  dropTracksOf(album, declined);
  // Stays blocked without another mail, and gets its next try at the following run.
  if (isShort(album)) return;
  clearWithout(album, answers, declined);
  // Counted by the mark on the songs, because most were taken off when the album was blocked and
  // the call above reports only those it removed just now.
  const dropped = state.songs.filter(({ removedFromCompilation: from }) => from && sameId(from, album.id));
  writeAbout(
    sentence`"${album.title}" — cleared for release`,
    `We've sorted out the hold on the album. ${listed(declined)} didn't sign, so ${counted(dropped.length, 'track')} came off the record. ${counted(projectTrackTotal(album), 'cleared track')} remain. It's ready to go.`,
  );
}

const isDue = (answer: MateAnswer | undefined): boolean => (answer?.approvalWeek ?? 0) <= state.week;

/** Asks every artist on the album. When all have answered, the tracks of those who refused are removed. */
function askAround(album: Project, answers: Answers): void {
  // Worked out before the loop, which changes the answers. With pending answers due in weeks 5 and
  // 6, week 5 isn't the last round, so whoever agrees then adds that the others are awaited.
  const isLast = namesWith(answers, 'pending').every((name) => isDue(answers[name]));
  for (const [name, answer] of Object.entries(answers)) {
    if (answer?.status !== 'pending' || !isDue(answer)) continue;
    answer.status = signsOff(mateNamed(name)) ? 'approved' : 'rejected';
    // A refusal sends no mail of its own; the label names everyone who refused once all answers
    // are in.
    if (answer.status === 'rejected') continue;
    const verdict = "I've listened to all the tracks, and I'm happy to let the project go out.";
    const body = isLast ? verdict : `${verdict} Now we wait for the others.`;
    write(name, 'label_event', `"${album.title}" — I'm in`, body);
  }
  // Nothing is removed or cleared while an answer is outstanding.
  if (namesWith(answers, 'pending').length > 0) return;
  const declined = namesWith(answers, 'rejected');
  if (declined.length > 0) {
    goOnWithout(album, answers, declined);
    return;
  }
  clear(album);
  writeAbout(
    sentence`"${album.title}" — All artists approved!`,
    "Everyone on the album has signed off on it. The compilation is cleared for release, whenever you're ready.",
  );
}

function goOnWithout(album: Project, answers: Answers, declined: readonly string[]): void {
  // The tracks have to go before the count, or `left` and the check for length would include them.
  const dropped = dropTracksOf(album, declined);
  const left = projectTrackTotal(album);
  if (isShort(album)) {
    // This status, with the answers kept, is what brings the album to `reconsider` later on.
    album.mateApprovalStatus = 'rejected';
    const { min } = trackRangeOf(album);
    writeAbout(
      sentence`"${album.title}" blocked — too few cleared tracks`,
      `${listed(declined)} didn't sign off. Without their tracks, ${counted(left, 'track')} remain, and a ${album.type} needs ${min} at least. Add more tracks, and it'll be cleared at the end of the week.`,
      'warning',
    );
    return;
  }
  clearWithout(album, answers, declined);
  writeAbout(
    sentence`"${album.title}" — trimmed and cleared for release`,
    `${listed(declined)} didn't sign off, so we pulled ${counted(dropped, 'track')} from the album. ${counted(left, 'track')} remain, and every artist on them has signed. You're clear to release.`,
  );
}

/**
 * Exactly the minimum is enough.
 */
const isShort = (album: Project): boolean => projectTrackTotal(album) < trackRangeOf(album).min;

function clearWithout(album: Project, answers: Answers, declined: readonly string[]): void {
  // `answers` is the album's own record, so the refusals vanish from the album too. Callers still
  // need `declined` for their mail, which is why it is a separate list.
  for (const name of declined) delete answers[name];
  album.participatingArtists = album.participatingArtists.filter((name) => !declined.includes(name));
  clear(album);
}

function clear(album: Project): void {
  album.mateApprovalStatus = 'approved';
  clearTracks(album);
}

function clearTracks(album: Project): void {
  // Overrides pending and refused alike, since the whole album is cleared. Songs that never needed
  // an approval stay without a status.
  for (const song of ownSongsOf(album)) if (song.mateApprovalStatus) song.mateApprovalStatus = 'approved';
}

/** Removes the tracks of these artists from an album. They stay in the career but can never be released. */
function dropTracksOf(album: Project, names: readonly string[]): number {
  // Collected before the loop below takes the songs off the album.
  const dropped = ownSongsOf(album).filter((song) => names.some((name) => isLedBy(song, name)));
  // The album's id stays on the song as a mark, by which `reconsider` later counts what was
  // removed.
  for (const song of dropped) Object.assign(song, { project: null, removedFromCompilation: album.id });
  takeOffAlbum(album, new Set(dropped.map(({ id }) => String(id))));
  return dropped.length;
}

/** Older songs have no main artist, so the full credit is compared. */
function isLedBy({ mainArtist, artist }: Song, name: string): boolean {
  // The player's own songs are kept even if a label mate has the same name.
  if (mainArtist === state.name) return false;
  // Where the main artist is the same as the whole credit, the start has to match up to "ft.":
  // "Nova" leads "Nova ft. Kit" but not "Nova Blue ft. Kit".
  return mainArtist === name || (mainArtist === artist && artist.startsWith(`${name} ft. `));
}
