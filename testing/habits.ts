import { publishXPost } from '../src/apps/chirp/compose/publish';
import { draft, newClip } from '../src/apps/cliptok/making/draft';
import { publishTikTok } from '../src/apps/cliptok/making/publish';
import { newPost } from '../src/apps/instapic/making/draft';
import { publishInstapicPost } from '../src/apps/instapic/making/publish';
import { submitPulsePitch } from '../src/apps/pulse/pitch/pitch';
import { PULSE_PLAYLISTS } from '../src/apps/pulse/playlists.data';
import { newVideo } from '../src/apps/vidtube/making/draft';
import { publishFullVideo } from '../src/apps/vidtube/making/publish';
import { pitchItemToLabel } from '../src/business/labels/review';
import { confirmRestockMerch } from '../src/business/merch/store/actions';
import { newDraft } from '../src/business/merch/studio/draft';
import { finalizeMerchCreation } from '../src/business/merch/studio/launch';
import { toggleAutoSubmit } from '../src/career/awards/auto-submit';
import { AWARD_SHOWS } from '../src/career/awards/award-shows.data';
import {
  _skipEntireCeremony,
  isNightAhead,
  leaveNight,
  nominationAt,
  startImmersiveCeremony,
} from '../src/career/awards/night/ceremony';
import {
  activeIntSession,
  answerInterview,
  isInterviewRunning,
  startInterview,
} from '../src/career/interviews/interview';
import { acceptInterview } from '../src/career/interviews/invitations';
import { pick } from '../src/core/chance';
import type { Project } from '../src/core/record/project';
import type { Song } from '../src/core/record/song';
import { whyNot } from '../src/core/refusal';
import { releasedSongs } from '../src/core/released-songs';
import { state } from '../src/core/state';
import { acceptJob, isEligible } from '../src/life/jobs/jobs';
import { trainSkill } from '../src/life/training/training';
import { exitConcertHub, nextSong, startConcertPerformance } from '../src/live/concerts/on-stage';
import { selectConcertVenue, toggleConcertSong } from '../src/live/concerts/plan';
import { finalizeFullProject } from '../src/music/album-creator/compile';
import { newDraft as newAlbum } from '../src/music/album-creator/draft';
import { launchDanceChallenge, newDance } from '../src/music/promotion/campaigns/dance';
import { dropBySurprise } from '../src/music/release/album/plan-album';
import { dropSingle } from '../src/music/release/plan-single';
import { creditOf, freshSession, ROSTERS } from '../src/music/studio/new-session';
import { createSongFull } from '../src/music/studio/record-song';
import type { CreditKind, Session } from '../src/music/studio/session';

/** What an artist does again and again. Whatever the game refuses is left for another week. */

/** Does this if the game allows it. Returns whether it did. */
const attempt = (act: () => unknown): boolean => whyNot(act) === null;

/** Keeps the best-paid legal job until the music pays more. */
export function work(): void {
  const [job] = state.availableJobs
    .filter((offer) => !state.job && !offer.isIllegal && isEligible(offer))
    .sort((one, other) => other.wage - one.wage);
  if (job && job.wage > (state.weeklyFinancials?.netIncome ?? 0)) attempt(() => acceptJob(job.id));
}

/** Enters the awards, goes to their nights, and gives the interviews that somebody asks for. */
export function beSeen(): void {
  if (!state.settings.autoSubmitAwards) toggleAutoSubmit(true);
  const show = AWARD_SHOWS.find((each) => isNightAhead(each) && nominationAt(each));
  if (show) {
    startImmersiveCeremony(show);
    _skipEntireCeremony();
    leaveNight();
  }
  const [invited] = state.interviews.requests;
  if (invited) attempt(() => acceptInterview(invited.id));
  const [agreed] = state.interviews.scheduled;
  if (agreed && attempt(() => startInterview(agreed.id))) {
    while (isInterviewRunning()) answerInterview(activeIntSession.value!.question.answers[0]);
  }
}

/** The people hired for a song may cost this part of the money in all. */
const PURSE = 5;

/** The best people that this artist can easily afford. */
function crew(): Session['credits'] {
  const each = state.cash / PURSE / 4;
  const hired = (kind: CreditKind) =>
    ROSTERS[kind]
      .filter(({ cost }) => cost <= each)
      .reduce((best, other) => (other.quality > best.quality ? other : best));
  const { credits } = freshSession();
  for (const kind of Object.keys(ROSTERS) as CreditKind[]) {
    const row = hired(kind);
    if (row.cost > 0) credits[kind] = [creditOf(row)];
  }
  return credits;
}

export const record = (): boolean =>
  attempt(() =>
    createSongFull({ ...freshSession(), title: `Song ${state.songs.length}`, credits: crew(), takes: 3 }),
  );

const isInVault = ({ status, project, isFeature }: Song): boolean =>
  status === 'unreleased' && !project && !isFeature;

/** Unreleased songs of the player, newest first. */
export const vault = (): Song[] => state.songs.filter(isInVault);

/** The label hears everything once before it comes out. */
function playToLabel(kind: 'song' | 'project', { id, approvalStatus = 'none' }: Song | Project): void {
  if (state.label.signed && approvalStatus === 'none') attempt(() => pitchItemToLabel(kind, id));
}

/** Releases the newest song that may come out. */
export function release(): void {
  for (const song of vault()) {
    playToLabel('song', song);
    if (attempt(() => dropSingle(song.id, { digital: true, physical: false }))) return;
  }
}

const FORMATS = [
  { albumType: 'Studio Album', fewest: 8 },
  { albumType: 'EP', fewest: 3 },
];

/** Makes an album or EP of all waiting songs, and releases the one that is finished. */
export function releaseAlbum(): void {
  const songs = vault();
  const [lead] = songs;
  const format = FORMATS.find(({ fewest }) => songs.length >= fewest);
  if (lead && format) {
    const { id: leadSingleId, title, coverArt: cover } = lead;
    const { albumType } = format;
    const chosen = { title, cover, albumType, leadSingleId, songs: songs.map(({ id }) => id) };
    attempt(() => finalizeFullProject({ ...newAlbum(), ...chosen }));
  }
  const made = state.projects.find(({ status }) => status === 'unreleased');
  if (!made) return;
  playToLabel('project', made);
  attempt(() => dropBySurprise(made.id));
}

/** Tells everybody about a song: on the phone, and on the playlists. */
export function promote(song: Song): void {
  const { id, title } = song;
  attempt(() => publishXPost({ text: `"${title}" is yours now`, tag: `song:${title}` }));
  attempt(() => publishInstapicPost({ ...newPost(), songId: id, images: ['assets/avatar.svg'] }));
  draft.set({ ...newClip(id), cover: 'assets/avatar.svg' });
  attempt(publishTikTok);
  attempt(() => submitPulsePitch(pick(PULSE_PLAYLISTS)!, id));
  attempt(() => launchDanceChallenge(newDance(song)));
  attempt(() =>
    publishFullVideo(newVideo({ songId: id, type: 'music_video', cover: 'assets/charts/charts(5).jpg' })),
  );
}

/** Plays one song in a bar. */
export function giveConcert(): void {
  const [song] = releasedSongs();
  if (!song) return;
  const isOnStage = attempt(() => {
    selectConcertVenue('dive');
    toggleConcertSong(song.id);
    startConcertPerformance();
  });
  if (isOnStage) nextSong();
  exitConcertHub();
}

/** Begins with some shirts, and has more made of whatever is sold out. */
export function sellShirts(): void {
  if (state.merch.length === 0) attempt(() => finalizeMerchCreation({ ...newDraft(), name: 'Tour Shirt' }));
  for (const { id, stock } of state.merch) {
    if (!stock) attempt(() => confirmRestockMerch(id, 100));
  }
}

export const train = (): boolean => attempt(() => trainSkill(pick(['vocals', 'writing', 'producing'])!));
