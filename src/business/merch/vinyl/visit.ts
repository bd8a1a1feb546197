import { checkPrice } from '../../../common/price';
import { open } from '../../../core/page';
import { isReleased } from '../../../core/record/is-it-out';
import type { Project } from '../../../core/record/project';
import { Refusal } from '../../../core/refusal';
import { projectWith } from '../../../music/catalog/find';
import { inSteps } from '../../../shell/making/in-steps';
import { stepOut } from '../../../shell/router/path';
import { switchView } from '../../../shell/router/switch-view';
import { albumFor, draft, newDraft } from './draft';
import { editionsOf } from './editions';
import { checkPressing, plan, pressingPrice, vinylManufacture } from './press';

export const STEPS = ['Edition', 'Tracklist', 'Manufacture'] as const;

export const studio = inSteps(draft, {
  steps: STEPS,
  check(made, step) {
    const album = albumFor(made);
    if (!album) throw new Refusal('Vinyl Studio', 'Album not found.');
    if (step < STEPS.length) return;
    const { copies } = plan(made, album);
    checkPressing(made, copies);
    checkPrice(pressingPrice(made, copies));
  },
  make: vinylManufacture,
  show: () => switchView('vinyl-studio'),
  leave(made) {
    stepOut();
    if (made) open('openVinylEdition', { id: made.id });
  },
});

/** Opens the records of an album. If there is none, the first one begins. */
export function pressVinylForProject(id: Project['id']): void {
  const album = releasedAlbum(id);
  if (editionsOf(album).length > 0) switchView('vinyl-editions', { id });
  else pressAnother(id);
}

export const pressAnother = (id: Project['id']): void => studio.begin(newDraft(releasedAlbum(id)));

function releasedAlbum(id: Project['id']): Project {
  const album = projectWith(id);
  if (!album) throw new Refusal('Vinyl Studio', 'Album not found.');
  if (!isReleased(album)) {
    throw new Refusal(
      'Vinyl Studio',
      'Release the project digitally before manufacturing physical editions.',
    );
  }
  return album;
}
