/*
 * Plays through everything the player can do with label mates: asking for terms, naming and
 * recording, waiting for answers, releasing, befriending and scouting. Most tests build a career
 * with `signed`, record through a draft, and let weeks pass with `weekWith`, which fixes the luck
 * of each answer. Draws are numbers from 0 to 1, and low ones favour the player.
 */
import { afterEach, beforeEach, describe, expect, it, test } from 'vitest';
import { career, type PageRecord, project, recordPage, song, useCareer } from '../../../../testing/careers';
import { titleWithGuests } from '../../../common/credits';
import { setChance } from '../../../core/chance';
import type { LabelDeal, LabelMate } from '../../../core/record/business';
import type { Career } from '../../../core/record/career';
import { isGone } from '../../../core/record/is-it-out';
import { state } from '../../../core/state';
import { addSongs } from '../../../music/album-page/add-songs';
import { deleteAlbum } from '../../../music/album-page/edit-album';
import { discography, partnersOf } from '../../../music/catalog/discography/discography';
import { repairPlayerOwnership } from '../../../music/catalog/ownership';
import { artistOf, guestLine } from '../../../music/catalog/song-facts';
import { projectTrackTotal } from '../../../music/catalog/tracks';
import { confirmReleaseProject } from '../../../music/release/album/release-album';
import { dropSingle } from '../../../music/release/plan-single';
import { playersShareOf } from '../../../sim/week/songs/revenue';
import { becomeIndependent } from '../renewal';
import { praiseMate, sendLabelMateGift, startBeefWithMate } from './befriend';
import { addTrack, beginDraft, draft, nameTrack } from './draft';
import { featureTerms, jointAlbumTerms, proposeCompilation } from './offers';
import { finalizeCollabAndRelease } from './record-together';
import { confirmScoutArtist, findCandidate, scoutingOdds, scoutingRest } from './scouting';
import { processMateApprovals } from './sign-off';

let page: PageRecord;
beforeEach(() => {
  page = recordPage();
  setChance(() => 0.5);
});
// The source of chance is shared state, so a fixed one would otherwise stay in place after the
// test.
afterEach(() => setChance(Math.random));

const mate = (name: string, rel: number, buzz = 1_500): LabelMate => ({ name, rel, buzz, img: '' });

function signed(mates: LabelMate[], deal: Partial<LabelDeal> = {}, fields: Partial<Career> = {}): void {
  const label = { ...career().label, signed: true, name: 'Harbor', tier: 3, albumsLeft: 2, trust: 50, mates };
  const skills = { ...career().skills, production: 40, writing: 40 };
  // `label` is written after `fields`, so a label passed in `fields` would be lost. Changes to the
  // contract belong in `deal`.
  useCareer(
    career({ week: 10, cash: 10_000_000, buzz: 2_000, skills, ...fields, label: { ...label, ...deal } }),
  );
}

/**
 * Moves on by one week and runs only the mates' answers, not the whole weekly simulation. The
 * numbers are used in turn and start over at the end, so a single number decides every draw.
 */
function weekWith(...luck: number[]): void {
  let place = 0;
  setChance(() => luck[place++ % luck.length]!);
  state.week += 1;
  processMateApprovals();
}

const subjects = () => state.emails.map(({ subject }) => subject);

describe('what label mates are asked for', () => {
  it('costs and brings more, the more they are known', () => {
    signed([mate('Ada Moss', 50), mate('Bo', 60)]);
    expect(featureTerms(0)).toMatchObject({ price: { cash: 14_400 }, buzz: 280, quality: 11 });
    expect(jointAlbumTerms(1)).toMatchObject({ price: { cash: 45_000 }, buzz: 630, tracks: 11 });
    // The player's fame counts, too. With 98,000 more buzz a feature brings 4,900 more, or 5
    // percent of it, and an album 17,640 more, or 18 percent.
    state.buzz = 100_000;
    expect([featureTerms(0).buzz, jointAlbumTerms(1).buzz]).toEqual([5_180, 18_270]);
  });

  // Both limits are inclusive: a song needs a relation of 30, and an album 60.
  test.each([
    [29, 'Declined', 'Declined'],
    [30, null, 'Declined'],
    [59, null, 'Declined'],
    [60, null, null],
  ])('at %i: a song %s, an album %s', (rel, song, album) => {
    signed([mate('Ada', rel)]);
    const refusal = (ask: (place: number) => unknown) => {
      try {
        ask(0);
        return null;
      } catch (thrown) {
        return (thrown as { title: string }).title;
      }
    };
    expect([refusal(featureTerms), refusal(jointAlbumTerms)]).toEqual([song, album]);
  });
});

it('an album goes on without the track that somebody has said no to', () => {
  const tracks = [1, 2, 3, 4].map((id) =>
    song({ id, status: 'unreleased', project: 9, mateApprovalStatus: id === 4 ? 'rejected' : undefined }),
  );
  signed([], {}, { songs: tracks, projects: [project({ id: 9, type: 'EP', approvalStatus: 'approved' })] });
  expect(projectTrackTotal(state.projects[0]!)).toBe(3);
  confirmReleaseProject(9);
  expect(tracks.map(({ status }) => status)).toEqual(['released', 'released', 'released', 'unreleased']);
});

describe('a feature', () => {
  function recorded(rel = 65): void {
    signed([mate('Ada Moss', rel, 20_000)]);
    beginDraft(featureTerms(0));
    draft.change({ title: 'Two Keys' });
    finalizeCollabAndRelease();
  }

  it('is paid for once, and waits for the word of its guest', () => {
    recorded();
    const [first] = state.songs;
    // A second tap must neither charge the 192,000 again nor add another song.
    finalizeCollabAndRelease();
    expect(state.songs).toHaveLength(1);
    expect(state.cash).toBe(10_000_000 - 192_000);
    expect(first).toMatchObject({
      title: 'Two Keys',
      quality: 80,
      approvalStatus: 'approved',
      _mateApprovalWeek: 11,
    });
    expect([state.label.mates[0]!.rel, state.label.relationship, state.buzz]).toEqual([73, 52, 4_500]);
    // The guest has to keep the credit when ownership is repaired, and the song has to stay the
    // player's.
    repairPlayerOwnership();
    expect(first).toMatchObject({ artist: state.name, artistCredit: `${state.name} feat. Ada Moss` });
    expect(() => dropSingle(first!.id, { digital: true, physical: false })).toThrow('waiting for Ada Moss');
  });

  it('comes out after a yes, and never after a no', () => {
    recorded();
    // Recording has raised the relation from 65 to 73, and the limit for a yes now lies between
    // this draw and the 0.73 below.
    weekWith(0.71);
    expect(state.songs[0]!.mateApprovalStatus).toBe('approved');
    expect(subjects()).toEqual([`"Two Keys" — I'm in, let's drop it`]);
    dropSingle(state.songs[0]!.id, { digital: true, physical: false });
    expect(state.songs[0]!.status).toBe('released');

    // Starts a new career, so the songs and emails from above are gone.
    recorded();
    weekWith(0.73);
    expect(subjects()).toEqual(['"Two Keys" — Not feeling this one']);
    expect(isGone(state.songs[0]!)).toBe(true);
    expect(() => dropSingle(state.songs[0]!.id, { digital: true, physical: false })).toThrow('declined');
  });
});

it('an album of two is always signed off, and counts for the contract when it is recorded', () => {
  signed([mate('Ada Moss', 65)]);
  beginDraft(jointAlbumTerms(0));
  expect(draft.value).toMatchObject({ title: 'Vera x Ada', names: ['Ada Moss'] });
  // The album starts with 11 tracks and stops at 14, so the last two taps do nothing. The price
  // stays the same.
  for (let tap = 0; tap < 5; tap++) addTrack();
  expect(draft.value!.price.cash).toBe(45_000);
  // A blank title is replaced by the track's number when the album is recorded.
  nameTrack(1, ' ');
  expect(draft.value!.trackTitles).toHaveLength(14);
  finalizeCollabAndRelease();
  const [album] = state.projects;
  expect(album).toMatchObject({ type: 'Joint Album', quality: 70, _mateApprovalWeek: 12 });
  expect(album!.songs).toEqual(Array.from({ length: 14 }, (_, track) => album!.id + 1 + track));
  expect(state.songs.find(({ id }) => id === album!.songs[1])!.title).toBe('Track 2');
  expect(state.songs.map(playersShareOf)).toEqual(Array(14).fill(0.5));
  expect(state.label).toMatchObject({ albumsLeft: 1, relationship: 58, trust: 55 });

  // The answer is due in week 12, and this is only week 11. A week later even a draw of 0.99 is a
  // yes, which would have lost a feature.
  weekWith(0.99);
  expect(() => confirmReleaseProject(album!.id)).toThrow('Still waiting on: Ada Moss');
  weekWith(0.99);
  confirmReleaseProject(album!.id);
  expect(album!.status).toBe('released');
  // The release brings 15 points of goodwill, but doesn't count for the contract a second time.
  expect(state.label).toMatchObject({ albumsLeft: 1, relationship: 73 });
});

describe('a compilation', () => {
  /** All label mates agree to join, and answer in the first week. */
  function recorded(...names: string[]): void {
    signed(
      names.map((name) => mate(name, 100)),
      { tier: 1 },
      { songs: [song({ id: 1 }), song({ id: 2 })] },
    );
    beginDraft(proposeCompilation());
    finalizeCollabAndRelease();
    repairPlayerOwnership();
  }
  const album = () => state.projects[0]!;

  it('needs friends', () => {
    signed([mate('Ada', 39), mate('Bo', 30)]);
    // Even the best luck brings in nobody at 39 or below. That gives an empty list, while a roster
    // with a single mate throws.
    setChance(() => 0);
    expect(proposeCompilation().mates).toEqual([]);
    signed([mate('Ada', 100)]);
    expect(proposeCompilation).toThrow('at least 2');
  });

  it('goes out as it is when all have signed', () => {
    recorded('Ada', 'Ada Moss', 'Cy', 'Di', 'Eve');
    expect(state.cash).toBe(10_000_000 - 96_000);
    const leads = album().songs.map((id) => state.songs.find((each) => each.id === id)!.mainArtist);
    // One full round of `ownerOf`: track 0 is the player's, tracks 1 to 5 go to the mates in
    // order, and track 6 would be the player's again.
    expect(leads.slice(0, 6)).toEqual([state.name, 'Ada', 'Ada Moss', 'Cy', 'Di', 'Eve']);
    weekWith(0.5);
    expect(subjects()[0]).toContain('— All artists approved!');
    // Not compared with "approved", because the two solo songs are in this list as well and wait
    // for nobody.
    expect(state.songs.every(({ mateApprovalStatus }) => mateApprovalStatus !== 'pending')).toBe(true);
  });

  it('names each artist once, and whoever leads a track first', () => {
    recorded('Ada', 'Bo');
    const [mine, adas] = album().songs.map((id) => state.songs.find((each) => each.id === id)!);
    expect([artistOf(mine!), guestLine(mine!), partnersOf(mine!)]).toEqual([
      state.name,
      'Ada, Bo',
      'Ada, Bo',
    ]);
    expect([artistOf(adas!), guestLine(adas!), partnersOf(adas!)]).toEqual([
      'Ada',
      `${state.name}, Bo`,
      'Ada',
    ]);
    const inStore = [mine!, adas!].map((track) => titleWithGuests({ ...track, title: 'Salt' }));
    expect(inStore).toEqual(['Salt (feat. Ada, Bo)', `Salt (feat. ${state.name}, Bo)`]);
    // Set by hand, because only the grouping by partner matters here, not the way to a release.
    for (const each of state.songs) each.status = 'released';
    expect(discography().jointAlbums.map(({ partner }) => partner)).toEqual(['Ada, Bo']);
  });

  it('is cleared even when the player has left the label', () => {
    recorded('Ada', 'Bo', 'Cy', 'Di', 'Eve');
    becomeIndependent();
    weekWith(0);
    // The newest email comes first, so the summary stands above the answer of Eve, who was the
    // last to reply.
    expect(state.emails[0]).toMatchObject({
      sender: 'Independent — A&R',
      subject: expect.stringContaining('All artists'),
    });
    expect(state.emails[1]!.sender).toBe('Eve (Label Mate)');
    confirmReleaseProject(album().id);
    expect(album().status).toBe('released');
  });

  it('goes out without those who said no, and keeps the tracks of their namesakes', () => {
    recorded('Ada', 'Ada Moss', 'Cy', 'Di', 'Eve');
    // One draw for each mate, in order: only Ada says no. Her two tracks go, which leaves 10 of
    // 12. Ada Moss must keep hers, so names have to match in full and not just at the start.
    weekWith(0.96, 0, 0, 0, 0);
    expect(subjects()[0]).toContain('— trimmed and cleared for release');
    expect(projectTrackTotal(album())).toBe(10);
    expect(album().participatingArtists).toEqual([state.name, 'Ada Moss', 'Cy', 'Di', 'Eve']);
    const dropped = state.songs.filter(({ removedFromCompilation }) => removedFromCompilation);
    expect(dropped.map(({ mainArtist, project }) => [mainArtist, project])).toEqual([
      ['Ada', null],
      ['Ada', null],
    ]);
    expect(dropped.every(isGone)).toBe(true);
  });

  it('is blocked when it becomes too short, until the player adds songs', () => {
    recorded('Ada', 'Bo', 'Cy', 'Di');
    weekWith(0.96, 0, 0, 0);
    expect(subjects()[0]).toContain('blocked — too few cleared tracks');
    expect(() => confirmReleaseProject(album().id)).toThrow('Add 2 more');
    // Another week changes nothing by itself. The album stays blocked until songs are added.
    weekWith(0);
    expect(album().mateApprovalStatus).toBe('rejected');
    // The two solo songs fill the gap that Ada's two tracks have left, and the next weekly round
    // clears the album.
    addSongs(album().id, [1, 2]);
    weekWith(0);
    expect(subjects()[0]).toContain('— cleared for release');
    expect(state.emails[0]!.body).toContain('2 tracks came off');
    confirmReleaseProject(album().id);
    expect(album().status).toBe('released');
  });
});

it('nobody has to agree to what was deleted', () => {
  signed([mate('Ada', 80)]);
  beginDraft(jointAlbumTerms(0));
  finalizeCollabAndRelease();
  deleteAlbum(state.projects[0]!.id);
  // One week is enough here, although the answer to an album of two is otherwise due after two.
  weekWith(0);
  expect(state.songs.every(({ mateApprovalStatus }) => mateApprovalStatus === 'approved')).toBe(true);
});

it('answers of people who have left are still given', () => {
  // Due since week 3, from somebody who isn't on the roster, and the album has no week at all.
  // Neither may stay pending forever.
  const waiting = { mateApprovalStatus: 'pending', mateApprovalName: 'Gone', _mateApprovalWeek: 3 } as const;
  const songs = [song({ status: 'unreleased', ...waiting })];
  const projects = [project({ mateApprovalStatus: 'pending', collabArtist: { name: 'Gone' } })];
  useCareer(career({ week: 10, songs, projects }));
  weekWith(0.52);
  expect([songs[0]!.mateApprovalStatus, projects[0]!.mateApprovalStatus]).toEqual(['approved', 'approved']);
});

it('gifts and kind words bring people closer, a beef does not', () => {
  signed([mate('Ada', 90), mate('Bo', 30)], { relationship: 3 }, { cash: 3_500 });
  sendLabelMateGift(0);
  praiseMate(0);
  startBeefWithMate(1);
  // Relations stay between 0 and 100: 90 + 12 + 15 ends at 100, and 30 - 40 at 0. The label's
  // goodwill stops at 0, too.
  expect(state.label.mates.map(({ rel }) => rel)).toEqual([100, 0]);
  expect([state.cash, state.buzz, state.label.relationship]).toEqual([0, 2_051, 0]);
  expect(() => sendLabelMateGift(1)).toThrow('Need $3.5K');
  state.cash = 3_500;
  sendLabelMateGift(0);
  state.chirpAutoPostOff = true;
  startBeefWithMate(1);
  // Still two posts, one for the praise and one for the first beef. With automatic posts off, the
  // second beef brings its 50 buzz without a post.
  expect([state.cash, state.buzz, state.posts.length]).toEqual([0, 2_101, 2]);
});

it('whoever refers talent pays for the hearing, and waits two weeks', () => {
  signed([], { relationship: 60, trust: 0, tier: 1 }, { cash: 40_000 });
  const candidate = findCandidate();
  expect([scoutingOdds(), candidate.buzz]).toEqual([33, 1_500]);
  // Just under the odds of 33 percent, so the label signs the candidate.
  setChance(() => 0.32);
  confirmScoutArtist(candidate);
  // The second try falls into the rest period, so it costs nothing and adds nobody: 15,000 is paid
  // once.
  confirmScoutArtist(candidate);
  expect(state.label.mates).toMatchObject([{ name: candidate.name, rel: 45 }]);
  expect([state.cash, state.label.relationship, scoutingRest()]).toEqual([25_000, 65, { since: 0, left: 2 }]);
  state.week += 2;
  setChance(() => 0.99);
  confirmScoutArtist(candidate);
  // A rejected candidate costs 3 points of goodwill, from 65 to 62.
  expect([state.label.mates.length, state.label.relationship]).toEqual([1, 62]);
  expect(page.toasts.at(-1)).toMatchObject({ title: 'Rejected by A&R', kind: 'error' });
});
