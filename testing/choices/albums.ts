/*
 * Prepares choices around albums: first for the draft in the album creator, then for the albums
 * that the career already has. Preparing a compilation does real work: it opens the draft, fills
 * it and walks through the steps, so that only the last tap is left and its price can be read from
 * the filled draft. That draft is shared, so one idea finds what another left in it. The remaining
 * ideas pick an album, keep its id for the tap and leave the rules to the called functions, whose
 * refusals count as a normal outcome.
 */
import { chance, pick, whole } from '../../src/core/chance';
import { state } from '../../src/core/state';
import { DISTRIBUTORS } from '../../src/data/distributors';
import { productionPrice } from '../../src/music/album-creator/costs';
import { changeDraft, creatorStep, draft } from '../../src/music/album-creator/draft';
import { kindOf } from '../../src/music/album-creator/format-kinds';
import { FORMAT_GROUPS, LABEL_FORMATS } from '../../src/music/album-creator/formats.data';
import {
  addCollabToProject,
  jointCandidates,
  jointFee,
  removeProjectCollab,
} from '../../src/music/album-creator/joint-artists';
import {
  laAutoFill,
  laToggleContributor,
  laToggleJoint,
} from '../../src/music/album-creator/label-album/contributions';
import { labelAlbumPrice } from '../../src/music/album-creator/label-album/costs';
import { laRequestPermission } from '../../src/music/album-creator/label-album/greenlight';
import { laAvailableLabels } from '../../src/music/album-creator/label-album/labels';
import {
  selectAlbumLeadSingle,
  selectFormat,
  songsOnOffer,
  toggleAlbumCreatorSong,
} from '../../src/music/album-creator/picks';
import { PROMO_CAMPAIGNS } from '../../src/music/album-creator/plans.data';
import { goOn, openProjectCreator } from '../../src/music/album-creator/visit';
import { addSongs, songsFor } from '../../src/music/album-page/add-songs';
import { deleteAlbum } from '../../src/music/album-page/delete-album';
import { editAlbum } from '../../src/music/album-page/edit-album';
import { getProjectConstraints } from '../../src/music/catalog/track-range';
import { EDITION_PRICE } from '../../src/music/editions/edition';
import { confirmCreateDeluxe, confirmCreateReissue } from '../../src/music/editions/editions';
import { confirmListeningParty, FILM, PARTY } from '../../src/music/promotion/rollout/album-events';
import { confirmAlbumMovie } from '../../src/music/promotion/rollout/album-film';
import { albumAhead, albumThatIsOut, anyAlbum, type Choice, type Ideas } from './choice';

/**
 * Label formats are in the same pool, so "compile the album" may draw one of them without asking
 * first whether a label is available.
 */
const FORMATS = [...FORMAT_GROUPS, LABEL_FORMATS].flatMap(({ formats }) => formats);

export const inTheAlbumCreator: Ideas = {
  'begin an album': () => ({ tap: openProjectCreator }),
  'pay an artist to share the album': () => {
    // Opening may leave no draft behind. The next line then gives a falsy artist and the idea has
    // nothing to offer.
    if (!draft.value) openProjectCreator();
    const artist = draft.value && pick(jointCandidates());
    if (!artist) return;
    return { on: artist.name, price: jointFee(artist), isOnce: true, tap: () => addCollabToProject(artist) };
  },
  'part with an artist who shares it': () => {
    const artist = pick(draft.value?.collabs ?? []);
    if (!artist) return;
    // What was paid for the artist must come back. For a price of 500, `take` works out 0 - 500 =
    // -500 as due, so cash has to rise by 500, and only once even if the player taps twice.
    return {
      on: artist.name,
      pays: artist.price,
      isOnce: true,
      tap: () => removeProjectCollab(artist.name),
    };
  },
  'compile the album': () => compiled(pick(FORMATS)!.name),
  'compile a short one': () => compiled('EP'),
  'compile one with the label': () => laAvailableLabels().length > 0 && compiled('Label Album'),
};

/** Goes through the creator up to its last tap. */
function compiled(format: string): Choice | undefined {
  // A draft that is already open is carried on, with its songs and guest artists, which is why the
  // count below starts from what it holds.
  if (!draft.value) openProjectCreator();
  if (!draft.value) return;
  selectFormat(format);
  const { max } = getProjectConstraints(format);
  // With a draw of 5 and three songs in the draft, two are missing. With a draw of 2 it would be
  // -1, and `slice(0, -1)` would take nearly the whole offer, so the slice below is held at zero
  // or more.
  const missing = whole(1, max) - draft.value.songs.length;
  for (const { id } of songsOnOffer(format).slice(0, Math.max(0, missing))) {
    // The tap on a song is a toggle: without this test, a song that is already in would be thrown
    // out. Such songs still use up a place in the slice, so the album may end up shorter than
    // drawn.
    if (!draft.value.songs.includes(id)) toggleAlbumCreatorSong(id);
  }
  const lead = pick(draft.value.songs);
  if (lead !== undefined) selectAlbumLeadSingle(lead);
  changeDraft({
    title: `${format} ${state.projects.length + 1}`,
    cover: 'assets/charts/charts(1).jpg',
    distributor: pick(DISTRIBUTORS).id,
    distribution: pick(['digital', 'physical', 'exclusive'] as const),
    releaseStrategy: pick(['standard', 'surprise', 'long'] as const),
    recordingBudget: chance(0.5) ? whole(0, 50_000) : 0,
    marketing: pick(PROMO_CAMPAIGNS)!.amount,
  });
  // Mates have to be invited before the price is read, because the label's price is worked out
  // from the draft as it stands.
  const isOfLabel = format === 'Label Album';
  if (isOfLabel) inviteLabelMates();
  // Stops at the last step, because the next `goOn` is the tap itself: from step 1 of 4 it runs
  // three times, and the player's tap is the fourth. Each call must move the step on or throw, or
  // the loop wouldn't end. A refusal on the way reaches `thinkOf`, which drops the choice.
  while (creatorStep.value < kindOf(format).steps.length) goOn();
  const price = isOfLabel ? labelAlbumPrice(draft.value) : productionPrice(draft.value);
  return { on: draft.value.title, price, isOnce: true, tap: goOn };
}

function inviteLabelMates(): void {
  const label = pick(laAvailableLabels());
  // Without a label or its permission the album simply goes on without mates. The draft can be
  // taken for granted below, since `compiled` has checked it before calling.
  if (!label || !laRequestPermission(label.id)) return;
  laAutoFill(draft.value!);
  const mate = pick(label.roster)?.name;
  if (!mate) return;
  laToggleContributor(draft.value!, mate);
  laToggleJoint(mate);
}

export const withAlbums: Ideas = {
  'add songs to an album': () => {
    const album = albumAhead();
    if (!album) return;
    // Takes the first few songs that fit, and the list may be empty. The choice names no price, so
    // whatever `addSongs` makes of it must cost nothing.
    const ids = songsFor(album)
      .slice(0, whole(1, 3))
      .map(({ id }) => id);
    return { on: album.title, tap: () => addSongs(album.id, ids) };
  },
  'rename an album': () => {
    const album = anyAlbum();
    const title = `Era ${whole(1, 99)}`;
    return album && { on: album.title, tap: () => editAlbum(album.id, { title, cover: null }) };
  },
  'delete an album': () => {
    // Offered in about three of ten asks, and only for albums that are neither out nor scrapped.
    const album = chance(0.3) && albumAhead();
    return album && { on: album.title, isOnce: true, tap: () => deleteAlbum(album.id) };
  },
  'make a deluxe edition': () => {
    const album = albumThatIsOut();
    const { deluxe: price } = EDITION_PRICE;
    return album && { on: album.title, price, isOnce: true, tap: () => confirmCreateDeluxe(album.id) };
  },
  'reissue an album': () => {
    const album = albumThatIsOut();
    const { reissue: price } = EDITION_PRICE;
    return album && { on: album.title, price, isOnce: true, tap: () => confirmCreateReissue(album.id) };
  },
  'hold a listening party': () => {
    // Takes albums in any status, even scrapped ones, so it is up to the called function to
    // refuse. `take` then checks that the refusal changed nothing.
    const album = anyAlbum();
    if (!album) return;
    const tap = () => confirmListeningParty(album.id);
    return { on: album.title, price: PARTY, isOnce: true, tap };
  },
  'film an album': () => {
    const album = anyAlbum();
    if (!album) return;
    const tap = () => confirmAlbumMovie(album.id);
    return { on: album.title, price: FILM, isOnce: true, tap };
  },
};
