import { refuseOnBreak } from '../../common/career-guard';
import { open, updateUI } from '../../core/page';
import type { Career } from '../../core/record/career';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { inSteps } from '../../shell/making/in-steps';
import { confirmSheet } from '../../shell/overlays/question';
import { changeDraft, creatorVisit, draft, newDraft, onDraftDropped } from './draft';
import { kindOf } from './format-kinds';
import { paidForCollabs } from './joint-artists';
import { dropTakenSongs } from './picks';

type KeptAlbum = NonNullable<Career['projectCreationDraft']>;

/** Opens the creator with the unfinished album from last time, or with a new one. */
export function openProjectCreator(): void {
  const kept = state.projectCreationDraft;
  if (!kept) onDraftDropped.run();
  refuseOnBreak('studio');
  const { staged = [], ...album }: KeptAlbum = kept ?? { step: 1, ...newDraft() };
  state.songs.unshift(...staged.map((song) => ({ ...song, coverArt: song.coverArt ?? album.cover })));
  delete kept?.staged;
  draft.set(album);
  creatorVisit.set(creatorVisit.value + 1);
  if (kept) dropTakenSongs();
  open('project-creator');
}

/** Throws the stored album away. The fees for its joint artists are lost. */
export function dropKeptAlbum(): void {
  delete state.projectCreationDraft;
}

/** The picture may take a while. It is only used if the player is still working on the same album. */
export function chooseCover(): void {
  const asked = creatorVisit.value;
  const use = (cover: string) => {
    if (creatorVisit.value === asked) changeDraft({ cover });
  };
  open('coverArtMenu', { title: draft.value?.title, use });
}

export const creator = inSteps(draft, {
  steps: ({ albumType }) => kindOf(albumType).steps,
  check: (album, step) => kindOf(album.albumType).checks[step]?.(album),
  make: (album) => kindOf(album.albumType).compile(album),
  keptAs: 'projectCreationDraft',
  finish({ id }) {
    // Going back from the new album should lead to the studio, not to the creator.
    open('songs');
    open('showProjectDetails', { id });
  },
  close: attemptClose,
});

/** Goes to the next step. After the last one, creates the album and shows it. */
export function goOn(): void {
  if (draft.value) changeDraft({ title: draft.value.title.trim() });
  creator.goOn();
}

/** Asks before money is thrown away. */
export function attemptClose(): void {
  const paid = draft.value ? paidForCollabs() : null;
  if (!paid) {
    closeCreator();
    return;
  }
  confirmSheet(sentence`You'll lose the ${paid} you paid for joint artists.`, closeCreator, {
    title: 'Leave this project?',
    yesLabel: 'Leave',
    noLabel: 'Stay',
  });
}

function closeCreator(): void {
  onDraftDropped.run();
  dropKeptAlbum();
  draft.set(null);
  open('songs');
  updateUI();
}
