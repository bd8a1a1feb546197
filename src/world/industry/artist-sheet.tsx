/*
 * Draws the bottom sheet for editing one artist of the industry. The fields hold their own copy of
 * the name and figures, and each input passes the whole set on to liveCommitNPC. Leaving a field
 * goes through saveNPCStats, after which the fields are filled from the artist again. Deleting
 * asks first, then removes the artist and closes the sheet.
 */
import { useEffect, useState } from 'preact/hooks';
import { count } from '../../core/numbers';
import type { ChartArtist } from '../../core/record/chart';
import { sentence } from '../../i18n/sentence';
import { confirmSheet } from '../../shell/overlays/question';
import { closeBottomSheet, openSheet } from '../../shell/overlays/sheet';
import { displayRevision } from '../../shell/revision';
import { Avatar } from '../../ui/avatar';
import { Icon } from '../../ui/icon';
import { PlainButton } from '../../ui/plain-button';
import { useLive } from '../../ui/use-live';
import {
  artistWithId,
  confirmDeleteNPC,
  handleNPCPicUpload,
  hasNamesake,
  liveCommitNPC,
  saveNPCStats,
  settleName,
  type Typed,
} from './edit-artist';
import { Field, FigureField } from './field';
import css from './industry.module.css';

/**
 * Passes the id and not the artist, so the sheet looks the artist up at every draw and notices
 * when they are gone.
 */
export const openArtistSheet = (id: string): void => openSheet('Edit Artist', ArtistSheet, { id });

const asTyped = ({ name, buzz, totalFans }: ChartArtist): Typed => ({
  name,
  buzz: String(Math.floor(count(buzz))),
  fans: String(Math.floor(count(totalFans))),
});

/** An artist of the industry. Changes apply while the player types. */
function ArtistSheet({ id }: { id: string }) {
  // The returned value is not needed. The call is there to draw the sheet again, because artists
  // are plain objects that are changed in place.
  useLive(displayRevision);
  const artist = artistWithId(id);
  // Filled at the first draw only, so a later redraw does not overwrite what the player is typing.
  const [typed, setTyped] = useState(() => artist && asTyped(artist));
  // The sheet can close while the name field still has the focus, so finish renaming here, too.
  useEffect(() => () => settleName(artistWithId(id)), []);
  // This return must stay below the hooks, which have to run in the same order at every draw.
  if (!artist || !typed) return <p class="py-8 text-center text-ink-2">This artist has left the industry.</p>;

  const { name, pic } = artist;
  const type = (change: Partial<Typed>) => {
    // The commit takes all three values, so the changed one is merged with the other two.
    const next = { ...typed, ...change };
    setTyped(next);
    liveCommitNPC(id, next);
  };
  // Saving can throw a Refusal, for example for the player's own name. The fields are still reset,
  // and the error goes on to the caller.
  const leave = () => {
    try {
      saveNPCStats(id, typed);
    } finally {
      // Saving changes this same object, so the fields now show what was really stored.
      setTyped(asTyped(artist));
    }
  };
  return (
    <>
      <div class="flex items-center gap-4">
        <button
          type="button"
          aria-label="Change picture"
          class={css.portrait}
          onClick={() => handleNPCPicUpload(id)}
        >
          <Avatar name={name} picture={pic} size={88} />
          <Icon name="camera" />
        </button>
        <div class="min-w-0 flex-1">
          <Field label="Artist Name" value={typed.name} onInput={(name) => type({ name })} onLeave={leave} />
        </div>
      </div>
      {hasNamesake(id, name) && (
        <p role="status" class="small text-gold">
          Someone else already has this name. Only one of them can stay.
        </p>
      )}
      <div class="grid grid-cols-2 gap-2">
        <FigureField label="Buzz" value={typed.buzz} onInput={(buzz) => type({ buzz })} onLeave={leave} />
        <FigureField label="Fans" value={typed.fans} onInput={(fans) => type({ fans })} onLeave={leave} />
      </div>
      <div class="mt-2">
        <PlainButton danger icon="trash" onClick={() => askToDelete(id, name)}>
          Delete Artist
        </PlainButton>
      </div>
    </>
  );
}

function askToDelete(id: string, name: string): void {
  // Runs only after the player has confirmed.
  const remove = () => {
    confirmDeleteNPC(id);
    closeBottomSheet();
  };
  confirmSheet(sentence`${name} will be permanently removed from the world and all charts.`, remove, {
    title: 'Delete Artist?',
    yesLabel: 'Delete',
  });
}
