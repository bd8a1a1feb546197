/*
 * Offers an automated player things to do in the album creator. Each idea looks at the current
 * state and returns a tap, often with the price or payment to expect, or nothing when it isn't
 * possible now. `compiled` does more than look: it fills in the draft and walks to the last step,
 * so that only the paying tap is left.
 */
import type { Choice, Ideas } from '../../../testing/choice';
import { picture } from '../../../testing/picture';
import { chance, pick, whole } from '../../core/chance';
import { state } from '../../core/state';
import { getProjectConstraints } from '../catalog/track-range';
import { productionPrice } from './costs';
import { DISTRIBUTORS } from './distributors';
import { changeDraft, draft } from './draft';
import { FORMAT_GROUPS, LABEL_FORMATS } from './formats.data';
import { addCollabToProject, jointCandidates, jointFee, removeProjectCollab } from './joint-artists';
import { laAutoFill, laToggleContributor, laToggleJoint } from './label-album/contributions';
import { labelAlbumPrice } from './label-album/costs';
import { laRequestPermission } from './label-album/greenlight';
import { laAvailableLabels } from './label-album/labels';
import { selectAlbumLeadSingle, selectFormat, songsOnOffer, toggleAlbumCreatorSong } from './picks';
import { PROMO_CAMPAIGNS } from './plans.data';
import { creator, goOn, openProjectCreator } from './visit';

const FORMATS = [...FORMAT_GROUPS, LABEL_FORMATS].flatMap(({ formats }) => formats);

/** Goes through all steps of the creator except the last tap. */
function compiled(format: string): Choice | undefined {
  // A draft that is already open is continued, with the songs and artists it has.
  if (!draft.value) openProjectCreator();
  if (!draft.value) return;
  selectFormat(format);
  const { max } = getProjectConstraints(format);
  const missing = whole(1, max) - draft.value.songs.length;
  // With 3 songs picked and a target of 2, `missing` is -1. Without the lower limit of 0, `slice`
  // would then take all songs but the last.
  for (const { id } of songsOnOffer(format).slice(0, Math.max(0, missing))) {
    // Picking is a toggle, so a song that is already in the album would be taken out.
    if (!draft.value.songs.includes(id)) toggleAlbumCreatorSong(id);
  }
  const lead = pick(draft.value.songs);
  if (lead !== undefined) selectAlbumLeadSingle(lead);
  changeDraft({
    title: `${format} ${state.projects.length + 1}`,
    cover: picture(),
    distributor: pick(DISTRIBUTORS).id,
    distribution: pick(['digital', 'physical', 'exclusive'] as const),
    releaseStrategy: pick(['standard', 'surprise', 'long'] as const),
    recordingBudget: chance(0.5) ? whole(0, 50_000) : 0,
    marketing: pick(PROMO_CAMPAIGNS)!.amount,
  });
  const isOfLabel = format === 'Label Album';
  // Has to happen before the first `goOn`, because a label album can't leave its first step
  // without the go-ahead.
  if (isOfLabel) inviteLabelMates();
  // `goOn` throws when a step lacks something, which also ends this loop.
  while (!creator.at(draft.value).isLast) goOn();
  // Calculated after the last change to the draft, so it matches what the final tap will charge.
  const price = isOfLabel ? labelAlbumPrice(draft.value) : productionPrice(draft.value);
  return { on: draft.value.title, price, isOnce: true, tap: goOn };
}

function inviteLabelMates(): void {
  const label = pick(laAvailableLabels());
  if (!label || !laRequestPermission(label.id)) return;
  laAutoFill(draft.value!);
  const mate = pick(label.roster)?.name;
  if (!mate) return;
  // The draft is read again for each call, because a change replaces the object instead of editing
  // it.
  laToggleContributor(draft.value!, mate);
  laToggleJoint(mate);
}

export const choices: Ideas = {
  'begin an album': () => ({ tap: openProjectCreator }),
  'pay an artist to share the album': () => {
    if (!draft.value) openProjectCreator();
    const artist = draft.value && pick(jointCandidates());
    if (!artist) return;
    return { on: artist.name, price: jointFee(artist), isOnce: true, tap: () => addCollabToProject(artist) };
  },
  'part with an artist who shares it': () => {
    const artist = pick(draft.value?.collabs ?? []);
    if (!artist) return;
    // The price stored with the artist is what was paid, and so what comes back.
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
