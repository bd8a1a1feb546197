/*
 * Turns the finished draft into a song or an album in the player's state. Finalizing checks the
 * draft against the current roster, takes the payment, clears the draft and fills in missing
 * titles, then calls the handler for the draft's kind. The album and compilation handlers build
 * the project first, because that step reserves the ids under which the tracks are then created.
 * The records enter the state with the label's approval given and the label mates' approval
 * pending. Nothing waits here for an answer: the week in which it is due is stored with the
 * record.
 */
import { pay } from '../../../common/price';
import { typedOr } from '../../../core/blank';
import { whole } from '../../../core/chance';
import { listed } from '../../../core/format';
import { nextIds } from '../../../core/ids';
import { isDataImage } from '../../../core/images/picture';
import { orZero } from '../../../core/numbers';
import { showToast, updateUI } from '../../../core/page';
import type { LabelMate } from '../../../core/record/business';
import { makeProject, type Project } from '../../../core/record/project';
import { makeSong, type Song } from '../../../core/record/song';
import type { CollabEntry } from '../../../core/record/song-credits';
import { Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';
import { chartCover } from '../../../data/pictures';
import { sentence } from '../../../i18n/sentence';
import { changeRelation, changeScore, executiveName, relationWith, writeFromLabel } from '../standing';
import { type Draft, draft, ownerOf } from './draft';
import { weeksToAnswer } from './sign-off';

/** Pays for the record and adds it to the player's unreleased music. The label mates still have to approve it. */
export function finalizeCollabAndRelease(): void {
  const plan = draft.value;
  if (!plan) return;
  // Positions without a label mate are dropped here. That shortens the list or moves later mates
  // forward, so the comparison of names below notices it.
  const mates = plan.mates.flatMap((place) => state.label.mates[place] ?? []);
  // The draft stores positions, and a position can belong to somebody else once the roster
  // changes. Comparing the names in order keeps the player from paying for a record with the wrong
  // artist.
  if (!state.label.signed || plan.names.some((name, index) => mates[index]?.name !== name)) {
    throw new Refusal('Declined', 'The roster has changed. Ask them again.');
  }
  // Payment comes before the first change to the state. If it throws, the draft is still there and
  // no buzz has been added.
  pay(plan.price);
  // Clear the draft first, so that a second tap does nothing.
  draft.set(null);
  state.buzz = orZero(state.buzz) + plan.buzz;
  // Blank titles get a replacement here, so the handlers can use the texts as they are. A blank
  // third track becomes "Track 3".
  const named = {
    ...plan,
    title: typedOr(plan.title, plan.suggested),
    trackTitles: plan.trackTitles.map((title, track) => typedOr(title, `Track ${track + 1}`)),
    cover: plan.cover || chartCover(1),
  };
  RECORD[plan.kind](named, mates);
  updateUI();
}

/**
 * The record type demands a handler for each kind of draft. Songs and albums use only the first
 * label mate, while a compilation uses the whole list.
 */
const RECORD: Record<Draft['kind'], (plan: Draft, mates: readonly LabelMate[]) => void> = {
  song: ({ title, cover, quality, buzz }, [mate]) => {
    const { production, writing } = skills();
    // Skills give the base and the terms add their bonus. With production 50, writing 40 and a
    // bonus of 9, the result is 40 + 20 + 12 + 9 = 81. The sum stops at 100.
    const song = makeSong({
      ...approved(),
      title,
      artist: state.name,
      quality: Math.min(100, Math.floor(40 + 0.4 * production + 0.3 * writing) + quality),
      coverArt: cover,
      ...sharedWith(mate!),
    });
    // A larger buzz boost brings the two closer: 1,200 buzz gives 2 + 3 = 5 points. This happens
    // before the weeks are worked out below, so the answer time already reflects the better
    // relationship.
    changeRelation(mate!, Math.floor(buzz / 500) + 3);
    changeScore('relationship', 2);
    const weeks = weeksToAnswer(relationWith(mate));
    song._mateApprovalWeek = state.week + weeks;
    state.songs.unshift(song);
    const wait = sentence`"${title}" sent to ${mate!.name} for sign-off — check back in ${weeks} week(s).`;
    showToast('Feature Sent for Approval', wait, 'success');
  },

  album: (plan, [mate]) => {
    const { title } = plan;
    // Unlike for a song, the waiting time is taken before the relationship rises by 20 further
    // down. Moving that change up would alter the input to the waiting time.
    const weeks = weeksToAnswer(relationWith(mate));
    // Production 60 and a mate with 20,000 buzz give 50 + 30 + 4 = 84. The tracks below vary
    // around this value, each with its own random draw and a limit of 100.
    const quality = Math.floor(50 + 0.5 * skills().production + mate!.buzz / 5_000);
    const album = albumOf(plan, {
      type: 'Joint Album',
      quality,
      artistCredit: `${state.name} & ${mate!.name}`,
      royaltySplit: 0.5,
      _mateApprovalWeek: state.week + weeks,
      ...sharedWith(mate!),
    });
    record(album, plan, () => ({
      artist: state.name,
      quality: Math.min(100, quality + whole(0, 9) - 4),
      royaltySplit: 0.5,
      ...sharedWith(mate!),
    }));
    changeRelation(mate!, 20);
    pleaseLabel(8, 5);
    writeFromLabel(
      'A&R',
      sentence`Joint album "${title}" awaiting ${mate!.name}'s approval`,
      sentence`All ${plan.trackTitles.length} tracks are recorded, and the project went to ${mate!.name} for sign-off.\n\nExpect a response in ${weeks} week(s). You cannot release until they approve.\n\n— ${executiveName()}`,
    );
    const wait = sentence`"${title}" awaiting ${mate!.name}'s sign-off before you can release.`;
    showToast('Album Sent for Approval', wait, 'success');
  },

  compilation: (plan, mates) => {
    const { title, names, trackTitles } = plan;
    // Approvals are stored under the mates' names, each with its own week, because the answer time
    // depends on the single relationship. They are worked out before the relationships rise below.
    const album = albumOf(plan, {
      type: 'Label Compilation',
      quality: whole(50, 74),
      participatingArtists: [state.name, ...names],
      mateApprovals: Object.fromEntries(
        mates.map((mate) => [
          mate.name,
          { status: 'pending' as const, approvalWeek: state.week + weeksToAnswer(relationWith(mate)) },
        ]),
      ),
    });
    // The player stands at place 0, so the label mates start at 1. The rotation of guests below
    // depends on this order.
    const artists = [state.name, ...names];
    record(album, plan, (track) => {
      const mate = ownerOf(track, names);
      // Leaves out one artist in turn and takes the first two of the others. With the player, A
      // and B, track 0 features A and B, and track 1 features the player and B. The player is then
      // removed from the guests, which leaves only B on track 1.
      const featured = artists.filter((_, place) => place !== track % artists.length).slice(0, 2);
      const guests = featured.filter((name) => name !== state.name);
      return {
        artist: mate ? `${mate} ft. ${state.name}` : state.name,
        mainArtist: mate ?? state.name,
        quality: whole(50, 74),
        royaltySplit: 1 / artists.length,
        collabArtist: { name: mate ?? guests[0]! },
        collabs: guests.map((name) => ({ name, price: 0 })),
        // If a label mate is the main artist, the credits name them first.
        ...(mate
          ? { isFeature: true, mateApprovalName: mate, artistCredit: `${mate} ft. ${state.name}` }
          : { isFeature: false }),
      };
    });
    // Comes after the album is built, so that the gain doesn't affect the approval weeks stored in
    // it.
    for (const mate of mates) changeRelation(mate, 15);
    pleaseLabel(10, 6);
    writeFromLabel(
      'Marketing',
      sentence`Compilation "${title}" awaiting all artist approvals`,
      sentence`${artists.length} artists have recorded ${trackTitles.length} tracks. Approval requests went to ${listed(names)}.\n\nAll of them must agree before the album can be released. Check back in a few weeks.\n\n— ${executiveName()}`,
    );
    showToast(
      'Awaiting All Approvals',
      sentence`${names.length} artist(s) must approve before "${title}" can be released.`,
      'success',
    );
  },
};

const skills = () => ({
  production: orZero(state.skills.production),
  writing: orZero(state.skills.writing),
});

/** The label approves these records at once. Only the label mates still have to. */
const approved = () => ({
  genre: state.genre || 'Pop',
  createdWeek: state.week,
  approvalStatus: 'approved' as const,
  mateApprovalStatus: 'pending' as const,
  labelCollab: true,
});

/** An uploaded picture of the label mate isn't copied. */
function sharedWith({ name, img }: LabelMate): Pick<Song, 'collabArtist' | 'mateApprovalName'> & {
  collabs: CollabEntry[];
} {
  // A missing picture becomes an empty string as well. The same name and picture serve both as the
  // main partner and as the single entry in the list of collaborators, where the price is 0
  // because the fee was paid for the whole record.
  const artist = { name, img: isDataImage(img) ? '' : img || '' };
  return { mateApprovalName: name, collabArtist: artist, collabs: [{ ...artist, price: 0 }] };
}

/**
 * Accepts the list of collaborators only so that the shared fields of a mate can be spread in
 * whole. It is dropped before the project is made.
 */
type AlbumFields = Partial<Project> & Pick<Project, 'type'> & { collabs?: unknown };

function albumOf({ title, cover, trackTitles }: Draft, { collabs: _, ...fields }: AlbumFields): Project {
  // Takes one id more than there are tracks: 12 tracks need 13 ids. The first is the album's, and
  // the rest follow the track order, which is how the songs find their ids later.
  const [id, ...songs] = nextIds(trackTitles.length + 1);
  return makeProject({ ...approved(), ...fields, id: id!, songs, title, coverArt: cover, jointAlbum: true });
}

/** Adds the tracks in order. The career keeps the newest song first, so the last one is on top. */
function record(
  album: Project,
  { trackTitles }: Draft,
  credits: (track: number) => Pick<Song, 'artist' | 'quality'> & Partial<Song>,
): void {
  // Cover and genre come from the finished album, so its tracks match it.
  const { id: project, title: jointAlbumName, coverArt, genre } = album;
  for (const [track, title] of trackTitles.entries()) {
    // The credits are spread last and therefore win over the defaults above them, such as the one
    // that says the track is no feature.
    const song = makeSong({
      ...approved(),
      id: album.songs[track]!,
      title,
      project,
      trackNumber: track + 1,
      type: 'Album Track',
      coverArt,
      genre,
      isFeature: false,
      jointAlbum: true,
      jointAlbumName,
      // Leaves out an uploaded cover, because it is stored with the song already.
      jointAlbumCover: isDataImage(coverArt) ? undefined : (coverArt ?? undefined),
      ...credits(track),
    });
    state.songs.unshift(song);
  }
  state.projects.unshift(album);
}

/** The label likes joint records. They count towards the contract on the day they are recorded. */
function pleaseLabel(relationship: number, trust: number): void {
  // One album less is owed, but never fewer than zero, so extra joint records after the last one
  // owed leave the count alone.
  state.label.albumsLeft = Math.max(0, state.label.albumsLeft - 1);
  changeScore('relationship', relationship);
  changeScore('trust', trust);
}
