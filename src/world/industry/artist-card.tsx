/*
 * Edits one artist of the industry in a sheet. While the player types, a draft is held in the card
 * and each change is also committed live; leaving a field saves the draft together with the name
 * from before the edit. When focus moves out, the draft is dropped and the fields show the stored
 * artist again.
 */
import { useState } from 'preact/hooks';
import { orZero } from '../../core/numbers';
import type { ChartArtist } from '../../core/record/chart';
import { drawn, sentence } from '../../i18n/sentence';
import { confirmSheet } from '../../shell/overlays/question';
import { closeBottomSheet, openSheet } from '../../shell/overlays/sheet';
import { displayRevision } from '../../shell/revision';
import { Avatar } from '../../ui/avatar';
import { Icon } from '../../ui/icon';
import { SignButton } from '../../ui/sign-button';
import { useLive } from '../../ui/use-live';
import {
  artistWithId,
  confirmDeleteNPC,
  handleNPCPicUpload,
  liveCommitNPC,
  saveNPCStats,
  type Typed,
} from './edit-artist';
import { FigureField, NameField } from './field';
import css from './industry.module.css';

/**
 * Only the id is passed on, so the card looks the artist up afresh each time it draws.
 */
export const openArtistSheet = (id: string): void => openSheet('Edit Artist', ArtistCard, { id });

/**
 * The fields show whole numbers: 12.7 becomes 12, and a missing figure becomes 0.
 */
const asTyped = ({ name, buzz, totalFans }: ChartArtist): Typed => ({
  name,
  buzz: Math.floor(orZero(buzz)),
  fans: Math.floor(orZero(totalFans)),
});

/** An artist of the industry. Changes apply while the player types. */
export function ArtistCard({ id }: { id: string }) {
  // Both hooks come before the early return, since they must run in the same order on each draw.
  useLive(displayRevision);
  const artist = artistWithId(id);
  // Only while the player types. Otherwise the fields follow the artist, whoever else changes the name.
  const [edit, setEdit] = useState<{ typed: Typed; oldName: string } | null>(null);
  if (!artist) return <p class="py-8 text-center text-ink-2">This artist has left the industry.</p>;

  const { name, pic } = artist;
  const typed = edit?.typed ?? asTyped(artist);
  // The name that the rest of the career still uses.
  const oldName = edit?.oldName ?? name;
  // Sends the whole draft, not just the changed field. `oldName` is fixed at the first change,
  // because the artist's own name may already be the new one on the next draw.
  const type = (change: Partial<Typed>) => {
    const next = { ...typed, ...change };
    setEdit({ typed: next, oldName });
    liveCommitNPC(id, next);
  };
  // Uses the draft and old name of this draw, so clearing `edit` on leaving doesn't take them away
  // from a save.
  const save = () => saveNPCStats(id, typed, oldName);
  return (
    <div class={css.artist} onFocusOut={() => setEdit(null)}>
      <button
        type="button"
        aria-label={drawn`Change picture of ${name}`}
        class={css.portrait}
        onClick={() => handleNPCPicUpload(id)}
      >
        <Avatar name={name} picture={pic} size={64} />
        <Icon name="camera" />
      </button>
      <NameField label="Artist Name" value={typed.name} onInput={(name) => type({ name })} onLeave={save} />
      <div class={css.figures}>
        <FigureField label="Buzz" value={typed.buzz} onInput={(buzz) => type({ buzz })} onLeave={save} />
        <FigureField label="Fans" value={typed.fans} onInput={(fans) => type({ fans })} onLeave={save} />
        <SignButton
          icon="trash"
          label={drawn`Delete ${name}`}
          class="text-down active:opacity-60"
          onClick={() => askToDelete(id, name)}
        />
      </div>
    </div>
  );
}

function askToDelete(id: string, name: string): void {
  // Runs only once the player confirms. The sheet closes too, as its artist is gone.
  const remove = () => {
    confirmDeleteNPC(id);
    closeBottomSheet();
  };
  confirmSheet(sentence`${name} will be permanently removed from the world and all charts.`, remove, {
    title: 'Delete artist?',
    yesLabel: 'Delete',
  });
}
