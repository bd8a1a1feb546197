/*
 * Plays the album creator through the calls its screens make, from typing a title to paying for
 * the finished album. Every test starts with $100,000, a buzz of 50 and a newly opened draft, so
 * the sums can be followed by hand. Picks and edits go into the shared `draft`, and compiling
 * turns it into a project, a payment and changed songs in `state`. Screens and messages that the
 * creator opens are read back from `page`.
 */
import { beforeEach, expect, it, test } from 'vitest';
import { career, type PageRecord, project, recordPage, song, useCareer } from '../../../testing/careers';
import { albumCredit } from '../../common/credits';
import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';
import { renamePlayer } from '../../world/industry/rename-player';
import { projectAllTracks } from '../catalog/tracks';
import { finalizeFullProject } from './compile';
import { changeDraft, draft, keepOpenAlbum, type ProjectDraft } from './draft';
import { subGenreGroups } from './genres.data';
import {
  addCollabToProject,
  creditJointArtists,
  hasRoomForCollab,
  removeProjectCollab,
} from './joint-artists';
import {
  moveAlbumTrack,
  pickedSongs,
  selectAlbumLeadSingle,
  selectFormat,
  songsOnOffer,
  toggleAlbumCreatorSong,
} from './picks';
import { calculateAlbumStrength } from './strength';
import { attemptClose, chooseCover, creator, goOn, openProjectCreator } from './visit';

let page: PageRecord;
beforeEach(() => {
  // The career has to be in place before the creator opens, because a new draft takes its genre
  // from `state`.
  page = recordPage();
  // 32 unreleased songs, 12 on a released album, and a guest feature.
  const vault = Array.from({ length: 32 }, (_, place) => song({ id: 100 + place, status: 'unreleased' }));
  // These songs carry a track number and a cover of their own, so a test can notice when a second
  // album overwrites them.
  const out = Array.from({ length: 12 }, (_, place) =>
    song({ id: 200 + place, project: 9, trackNumber: place + 1, coverArt: 'old.jpg' }),
  );
  const album = project({ id: 9, title: 'Debut', status: 'released', songs: out.map(({ id }) => id) });
  const verse = song({ id: 300, isFeature: true });
  useCareer(career({ cash: 100_000, buzz: 50, songs: [...vault, ...out, verse], projects: [album] }));
  openProjectCreator();
});

/**
 * Picking is a toggle, so a range that overlaps earlier picks would remove those songs again.
 */
const pick = (from: number, count: number) => {
  for (let id = from; id < from + count; id++) toggleAlbumCreatorSong(id);
};
const picks = () => draft.value!.songs;
/**
 * Makes a draft that can be compiled. Songs already picked are kept, the second one becomes the
 * lead single, and `fields` come last so that they can break any of this. They go in through
 * `changeDraft`, which checks nothing, so a test can also set 31 songs.
 */
const ready = (fields: Partial<ProjectDraft> = {}): ProjectDraft => {
  changeDraft({ title: ' Second ', cover: 'new.jpg' });
  if (picks().length === 0) pick(100, 8);
  selectAlbumLeadSingle(picks()[1]!);
  changeDraft(fields);
  return draft.value!;
};

// The spaces around the title are typed on purpose: the draft must hold the trimmed "Second" after
// the first step.
it('goes from the title to the album, and makes one of a double tap', () => {
  expect(goOn).toThrow(new Refusal('Missing title', 'Enter an album title.').at('pc-title'));
  changeDraft({ title: ' Second ' });
  expect(goOn).toThrow(new Refusal('Missing cover', 'Add album cover art.').at('pc-cover'));
  changeDraft({ cover: 'new.jpg' });
  goOn();
  pick(100, 7);
  expect(goOn).toThrow(new Refusal('More tracks needed', 'Select at least 8 tracks.'));
  pick(107, 1);
  expect(goOn).toThrow(new Refusal('Lead single', 'Choose a lead single.'));
  selectAlbumLeadSingle(102);
  goOn();
  // Stepping back from step 3 must keep the title and the 8 picks.
  creator.stepBack();
  expect([draft.value?.step, draft.value?.title, picks().length]).toEqual([2, 'Second', 8]);
  // From step 2, two taps reach step 4 and the third compiles. The last two find no draft and must
  // neither create nor charge for a second album.
  for (let tap = 0; tap < 5; tap++) goOn();

  // The base cost of 20,000 and the distributor's fee of 20 leave 79,980 of the 100,000. The new
  // album is put in front of the old one, so it is read at index 0.
  expect([state.projects.length, state.cash, draft.value]).toEqual([2, 79_980, null]);
  const { id } = state.projects[0]!;
  expect(page.opened.slice(-2)).toEqual([['songs'], ['showProjectDetails', { id }]]);
  expect(page.toasts.at(-1)?.message).toMatch(/^8 tracks compiled · Strength \d+\/100\.$/);
});

// The rows are in the order of the checks. Each of the first rows also breaks a later rule, so the
// message proves which check came first. In the last row 20,000 + 79,981 + 20 makes 100,001, one
// dollar more than there is.
test.each<[string, Partial<ProjectDraft>, string]>([
  ['the title first', { title: ' ', cover: null, songs: [], leadSingleId: null }, 'Enter an album title.'],
  ['then the cover', { cover: null, songs: [], leadSingleId: null }, 'Add album cover art.'],
  ['then too few tracks', { songs: [100], leadSingleId: null }, 'Select 8–30 tracks.'],
  ['or too many', { songs: Array.from({ length: 31 }, (_, place) => 100 + place) }, 'Select 8–30 tracks.'],
  ['then the lead single', { leadSingleId: null, recordingBudget: 1e9 }, 'Choose a lead single.'],
  ['and at last the money', { recordingBudget: 79_981 }, 'Need $100,001.'],
])('compiling misses %s, and changes nothing', (_, fields, message) => {
  const album = ready(fields);
  expect(() => finalizeFullProject(album)).toThrow(message);
  // A refusal has to come before the first change, or the player would lose money or songs without
  // getting an album.
  expect([state.projects.length, state.cash, state.transactions.length]).toEqual([1, 100_000, 0]);
  expect(state.songs.every(({ project }) => project === null || project === 9)).toBe(true);
});

test('songs move into the album, which remembers what was chosen and typed', () => {
  // An old lead single mark must not survive: song 100 is in the album, but 101 is its lead
  // single.
  state.songs[0]!.isLeadSingle = true;
  // The required buzz equals the player's buzz, so the limit itself is still enough.
  addCollabToProject({ name: 'Ida', price: 4_000, requiredBuzz: 50, pic: null });
  const typed = { mood: 'Dark', era: 'Y2K', concept: 'Tides', description: 'Water.' };
  // The first song has been deleted. The numbers of the others must not change.
  const album = ready({ ...typed, marketing: 5_000, distributor: 'virgin', recordingBudget: 71_000 });
  const made = finalizeFullProject({ ...album, songs: [999, ...album.songs] });

  // Ida takes 4,000 at once. The remaining 96,000 pay for 20,000 base, 71,000 recording and 5,000
  // marketing, as this distributor has no fee.
  expect(state.cash).toBe(0);
  expect(made).toMatchObject({
    title: 'Second',
    status: 'unreleased',
    isCompilation: false,
    jointArtists: ['Ida'],
    participatingArtists: [state.name, 'Ida'],
    albumMeta: typed,
    creationCost: 96_000,
    marketing: 5_000,
    marketingBoost: 0.12,
    distributorName: 'First Pressing',
    distributorBoost: 0.162,
    rolloutWeeks: 4,
    labelId: null,
  });
  // The missing song 999 still holds place 1, so song 100 becomes track 2 and song 101 track 3.
  const first = { project: made.id, trackNumber: 2, coverArt: 'new.jpg', isLeadSingle: false };
  expect(state.songs.slice(0, 2)).toMatchObject([first, { ...first, trackNumber: 3, isLeadSingle: true }]);
  expect(state.transactions[0]).toMatchObject({
    category: 'Album Production — Second',
    amount: -96_000,
    date: state.date.toLocaleDateString(),
  });
});

it('credits whoever is paid to share it, also where an older game did not', () => {
  // Measured without Ida, to show that paying a joint artist doesn't make the album stronger.
  const alone = calculateAlbumStrength(ready());
  addCollabToProject({ name: 'Ida', price: 40_000, requiredBuzz: 50, pic: null });
  const shared = finalizeFullProject(draft.value!);
  expect(shared.albumStrength).toBe(alone.strength);
  expect(albumCredit(shared)).toBe(`${state.name} & Ida`);

  // Emptied by hand to imitate an album that was stored without its credits. `creditJointArtists`
  // has to restore them.
  shared.participatingArtists = [];
  creditJointArtists();
  expect(albumCredit(shared)).toBe(`${state.name} & Ida`);
  renamePlayer('Vera');
  expect(albumCredit(shared)).toBe('Vera & Ida');
});

// A signed player releases through that label even when owning one. Both rows cost just the base
// of 20,000, because the fee of the distributor in the draft is not charged.
test.each([
  [true, 'Tidal Room', { distributor: 'label', distributorBoost: 0.14, labelName: 'Big', labelId: 'signed' }],
  [false, 'Tidal Room', { distributor: 'own-label', distributorBoost: 0.12, labelId: 'own' }],
])('signed: %s, with an own label', (signed, name, partner) => {
  Object.assign(state.label, { signed, name: 'Big' });
  state.ownedLabel = { name } as typeof state.ownedLabel;
  expect(finalizeFullProject(ready())).toMatchObject({ ...partner, creationCost: 20_000 });
});

test.each(['Compilation', 'Live Album'])('a %s takes no song from the album it is on', (albumType) => {
  // The copy is needed because compiling could change the song objects in place, and then they
  // would be compared with themselves.
  const before = structuredClone(state.songs.filter(({ project }) => project === 9));
  selectFormat(albumType);
  pick(200, 11);
  const made = finalizeFullProject(ready());
  expect(state.songs.filter(({ project }) => project === 9)).toEqual(before);
  // The 11 songs count as tracks of the new album, while the old one, now at index 1, still has
  // its 12.
  expect(projectAllTracks(made)).toHaveLength(11);
  expect(projectAllTracks(state.projects[1]!)).toHaveLength(12);
});

test('each format offers what it can be made of, and keeps as many songs as fit', () => {
  expect(songsOnOffer('Studio Album')).toHaveLength(32);
  // The offer follows the track order of the released album, and the guest feature is not part of
  // it.
  expect(songsOnOffer('Compilation').map(({ id }) => id)).toEqual(state.projects[0]!.songs);
  pick(100, 12);
  // Song 107 is the eighth pick. An EP keeps the first seven, 100 to 106, so the lead single is
  // cleared together with its song.
  selectAlbumLeadSingle(107);
  selectFormat('EP');
  expect([picks().length, draft.value?.leadSingleId]).toEqual([7, null]);
  selectAlbumLeadSingle(102);
  // A format with more room doesn't bring back the songs that were cut, but the lead single stays
  // because its song does.
  selectFormat('Mixtape');
  expect([picks().length, draft.value?.leadSingleId]).toEqual([7, 102]);
  // Songs stay that the new format wouldn't offer.
  selectFormat('Compilation');
  expect([picks().length, draft.value?.leadSingleId]).toEqual([7, 102]);
});

test('tracks are picked up to what fits, and moved within the list', () => {
  selectFormat('EP');
  pick(100, 7);
  expect(() => pick(107, 1)).toThrow(new Refusal('Track limit', 'Maximum 7 tracks for this format.'));
  // Song 107 was refused above, and a song that isn't picked can't become the lead single.
  selectAlbumLeadSingle(107);
  expect(draft.value?.leadSingleId).toBeNull();
  moveAlbumTrack(103, -1);
  // Moves past either end and moves of an unknown song change nothing.
  moveAlbumTrack(100, -1);
  moveAlbumTrack(106, 1);
  moveAlbumTrack(555, 1);
  // An endless distance stops at the last place. After 103 has changed places with 102, song 101
  // goes behind 106, which gives the order below.
  moveAlbumTrack(101, Number.POSITIVE_INFINITY);
  expect(pickedSongs(draft.value!).map(({ id }) => id)).toEqual([100, 103, 102, 104, 105, 106, 101]);
});

test('joint artists are paid when they come and paid back when they go', () => {
  const ida = { name: 'Ida', price: 50_000, requiredBuzz: 50, pic: null };
  addCollabToProject(ida);
  expect(() => addCollabToProject(ida)).toThrow('Ida is already on this project.');
  // One point of buzz or one dollar beyond what the player has is enough for a refusal, and
  // neither attempt may cost anything.
  expect(() => addCollabToProject({ ...ida, name: 'Bo', requiredBuzz: 51 })).toThrow('Your Buzz is too low');
  expect(() => addCollabToProject({ ...ida, name: 'Bo', price: 50_001 })).toThrow('Need $50.0K');
  expect(state.cash).toBe(50_000);
  for (const name of ['Bo', 'Cy', 'Di']) addCollabToProject({ ...ida, name, price: 1 });
  expect(hasRoomForCollab()).toBe(false);
  // Only 49,997 is left and Ed costs 50,000, so the message also shows that the limit is checked
  // before the money.
  expect(() => addCollabToProject({ ...ida, name: 'Ed' })).toThrow('Max 4 joint artists for a project.');
  removeProjectCollab('Ida');
  // The second call finds nobody and must not pay again: 49,997 + 50,000 makes 99,997.
  removeProjectCollab('Ida');
  expect(state.cash).toBe(99_997);
});

test('a cover that comes late belongs to the album it was chosen for', () => {
  chooseCover();
  // `use` is what the cover picker calls with the finished picture. The test keeps it and calls it
  // again after the album is gone.
  const [, request] = page.opened.at(-1) as [string, { use: (cover: string) => void }];
  request.use('first.jpg');
  expect(draft.value?.cover).toBe('first.jpg');
  attemptClose();
  expect([draft.value, page.opened.at(-1)]).toEqual([null, ['songs']]);
  request.use('late.jpg');
  expect(draft.value).toBeNull();
  openProjectCreator();
  // A draft is open again, but it belongs to a later visit, so the old request must not touch it.
  request.use('late.jpg');
  expect([draft.value?.cover, draft.value?.title]).toEqual([null, '']);
});

test('an album outlives the end of the game, with what was paid for it', () => {
  ready();
  goOn();
  addCollabToProject({ name: 'Ida', price: 30_000, requiredBuzz: 0, pic: null });
  // The draft lives outside `state`. It has to be stored there first, or the copy below would not
  // contain it.
  keepOpenAlbum();
  useCareer(structuredClone(state));
  // Song 101 is the lead single. It goes to another album while the creator is closed, so the
  // reopened draft loses both the pick and the lead single.
  state.songs.find(({ id }) => id === 101)!.project = 9;
  openProjectCreator();
  expect([draft.value?.title, draft.value?.step, picks().length]).toEqual(['Second', 2, 7]);
  expect(draft.value?.leadSingleId).toBeNull();
  // The 30,000 paid before the game ended is still known to the draft, so it can be paid back in
  // full.
  removeProjectCollab('Ida');
  expect(state.cash).toBe(100_000);

  // After an album has been created or thrown away, the next one starts empty.
  pick(120, 1);
  // The draft again needs 8 songs and a lead single, or the first `goOn` would refuse.
  selectAlbumLeadSingle(120);
  for (let step = 2; step <= 4; step++) goOn();
  openProjectCreator();
  expect(draft.value?.title).toBe('');
});

test('a break keeps the creator closed', () => {
  // The setup has already opened a draft, so it is removed to show that the refused call creates
  // none.
  draft.set(null);
  state.careerEvolution = {
    break: { active: true, type: 'short', remainingWeeks: 4 },
  } as typeof state.careerEvolution;
  expect(openProjectCreator).toThrow('This action unlocks in 4 weeks.');
  expect(draft.value).toBeNull();
});

// For Soul the R&B group moves from fourth place to the front, because it lists Soul among its
// sub-genres. The other groups keep their order.
test.each([
  ['Pop', 'Pop Hip-Hop Afrobeats Caribbean R&B Electronic'],
  ['Soul', 'R&B Hip-Hop Afrobeats Caribbean Pop Electronic'],
  ['Hip Hop', 'Hip-Hop Afrobeats Caribbean R&B Pop Electronic'],
  ['drill', 'Hip-Hop Afrobeats Caribbean R&B Pop Electronic'],
])('for %s the sub-genres begin with what is close', (genre, order) => {
  expect(
    subGenreGroups(genre)
      .map(({ name }) => name)
      .join(' '),
  ).toBe(order);
});
