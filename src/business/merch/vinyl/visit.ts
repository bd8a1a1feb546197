/*
 * Leads into the vinyl studio and out of it. An album id is checked, its older records are
 * adopted, and the way goes either to its editions or to a new draft in the studio. The steps
 * there work on that shared draft until it is pressed or closed.
 */
import { checkPrice } from '../../../common/price';
import { isReleased } from '../../../core/record/is-it-out';
import type { Project } from '../../../core/record/project';
import { Refusal } from '../../../core/refusal';
import { projectWith } from '../../../music/catalog/find';
import { inSteps } from '../../../shell/making/in-steps';
import { isView, path, stepOut } from '../../../shell/router/path';
import { switchView } from '../../../shell/router/switch-view';
import { albumFor, draft, newDraft } from './draft';
import { albumOf, type Edition, editionsOf, editionWith } from './editions';
import { adoptRecordsOf } from './older-records';
import { checkPressing, plan, pressingPrice, vinylManufacture } from './press';

export const STEPS = ['Edition', 'Tracklist', 'Manufacture'] as const;
export type Step = (typeof STEPS)[number];

export const studio = inSteps(draft, {
  steps: STEPS,
  // The album can vanish while the draft is open, so it is looked up at each check. Entries and
  // price matter only at the last step, when the number of copies is settled.
  check(made, step) {
    const album = albumFor(made);
    if (!album) throw new Refusal('Vinyl Studio', 'Album not found.');
    if (step !== 'Manufacture') return;
    checkPressing(made);
    checkPrice(pressingPrice(made, plan(made, album).copies));
  },
  make: vinylManufacture,
  finish: (made) => switchView('vinyl-editions', { id: albumOf(made)!.id }),
  close: closeStudio,
});

/**
 * Clears the draft before leaving, so nothing half made remains.
 */
export function closeStudio(): void {
  draft.set(null);
  stepOut();
}

/** Opens the records of an album. If there is none, the first one begins. */
export function pressVinylForProject(id: Project['id']): void {
  const album = releasedAlbum(id);
  if (editionsOf(album).length > 0) switchView('vinyl-editions', { id });
  else pressAnother(id);
}

export function pressAnother(id: Project['id']): void {
  draft.set(newDraft(releasedAlbum(id)));
  switchView('vinyl-studio');
}

function releasedAlbum(id: Project['id']): Project {
  const album = projectWith(id);
  if (!album) throw new Refusal('Vinyl Studio', 'Album not found.');
  if (!isReleased(album)) {
    throw new Refusal(
      'Vinyl Studio',
      'Release the project digitally before manufacturing physical editions.',
    );
  }
  // Must come before the caller counts editions; otherwise an album with only older records would
  // seem to have none.
  adoptRecordsOf(album);
  return album;
}

/** From the page of a record, the way leads to all records of its album. False if that is gone. */
export function leaveEdition(): boolean {
  // The last part of the path is the page being shown.
  const here = path.value.at(-1);
  const item = here && isView(here) ? editionWith((here.props as Pick<Edition, 'id'>).id) : undefined;
  const album = item && albumOf(item);
  if (album) switchView('vinyl-editions', { id: album.id });
  return album !== undefined;
}
