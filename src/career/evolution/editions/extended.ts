/*
 * Creates album editions and song versions for Career Evolution on top of the shared music code,
 * with refusal texts of its own. Both actions look the work up by its id, refuse what can't be
 * done and pass a reworded price on to the shared function. The toast comes after that function
 * has returned, so a throw on the way leaves no message of success.
 */
import { checkPrice, type Price } from '../../../common/price';
import { formatCompact } from '../../../core/format';
import { showToast } from '../../../core/page';
import { isReleased } from '../../../core/record/is-it-out';
import type { Project } from '../../../core/record/project';
import type { Song } from '../../../core/record/song';
import { Refusal } from '../../../core/refusal';
import { sentence } from '../../../i18n/sentence';
import { projectWith, songWith } from '../../../music/catalog/find';
import { deluxeOf, reissueOf } from '../../../music/editions/deluxe-state';
import { createEdition, EDITION_PRICE, type EditionKind } from '../../../music/editions/edition';
import { releaseVersion, VERSIONS, type VersionKind } from '../../../music/editions/versions';

/**
 * Title and text for a Refusal. The spread into its constructor needs the fixed pair that "as
 * const" gives.
 */
const LOST = ['Not found', 'That release is no longer in this save.'] as const;

/** What the Studio asks for, too, with the refusals of this screen. The ledger leaves it out. */
const inWordsOfTheHub = ({ cash = 0, energy }: Price): Price => ({
  cash,
  energy,
  bookedAs: 'nowhere',
  tooPoor: ['Not enough cash', sentence`You need $${formatCompact(cash)}.`],
  tooTired: ['Low energy', sentence`You need ${energy ?? 0} energy.`],
});

export const extensionPrice = (kind: EditionKind): Price => inWordsOfTheHub(EDITION_PRICE[kind]);

/** A reissue can always be asked for, and is refused if there is one. */
export const hasExtension = (kind: EditionKind, album: Project): boolean =>
  (kind === 'deluxe' ? deluxeOf : reissueOf)(album) !== undefined;

function checkExtension(kind: EditionKind, album: Project): void {
  // The price comes first, so a player who is short of cash hears of that even if the edition
  // exists already.
  checkPrice(extensionPrice(kind));
  if (hasExtension(kind, album)) {
    throw new Refusal('Already created', 'This album already has that edition.', 'warning');
  }
}

/** Creates an edition to which the player adds new songs. The original stays. */
export function extendAlbum(kind: EditionKind, id: number | string): Project {
  const album = projectWith(id);
  if (!album) throw new Refusal(...LOST);
  checkExtension(kind, album);
  // Nothing is paid in this method itself: the price goes along to createEdition.
  const edition = createEdition(kind, album, extensionPrice(kind));
  showToast(
    kind === 'deluxe' ? 'Deluxe created' : 'Reissue created',
    'The new edition is ready in your Studio without leaving Career Evolution.',
    'success',
  );
  return edition;
}

/** A version can't have versions of its own. */
export const canHaveVersions = (song: Song): boolean =>
  isReleased(song) && !song.isRemix && !song.isAnniversaryTrack;

export function releaseAnotherVersion(id: number | string, type: VersionKind['type']): Song {
  const original = songWith(id);
  const kind = VERSIONS.find((each) => each.type === type);
  // One refusal covers a missing song, an unknown type and a song that can't have versions.
  if (!original || !kind || !canHaveVersions(original)) throw new Refusal(...LOST);
  // The copy swaps the price and leaves the shared entry in VERSIONS as it is.
  const version = releaseVersion(original, { ...kind, price: inWordsOfTheHub(kind.price) });
  showToast('Version released', sentence`${version.title} is now live.`, 'success');
  return version;
}
