import { formatCompact } from '../../../core/format';
import { sameId } from '../../../core/ids';
import type { Song } from '../../../core/record/song';
import { OneSong } from '../../../music/catalog/pick-song';
import { closeBottomSheet, openSheet } from '../../../shell/overlays/sheet';
import { Cover } from '../../../ui/cover';
import { MainButton } from '../../../ui/main-button';
import { PlainButton } from '../../../ui/plain-button';
import { SheetRow } from '../../../ui/sheet-row';
import { soundtrackSongs } from '../audition';

interface SoundtrackRowProps {
  chosen: Song['id'] | string | null;
  onChoose: (id: Song['id'] | null) => void;
}

/** Lets the player put one of their songs into a film. */
export function SoundtrackRow({ chosen, onChoose }: SoundtrackRowProps) {
  const songs = soundtrackSongs();
  const song = songs.find(({ id }) => sameId(id, chosen));
  const hasSongs = songs.length > 0;
  return (
    <SheetRow
      icon={song ? undefined : 'music'}
      picture={song && <Cover src={song.coverArt} size={44} />}
      value={song ? <bdi>{song.title}</bdi> : 'No soundtrack placement'}
      line={
        song
          ? 'People who see the film will play it.'
          : hasSongs
            ? 'Put one of your songs in the film.'
            : 'You need a released song that no film has used.'
      }
      chevron={hasSongs}
      onClick={hasSongs ? () => openSheet('Soundtrack', Songs, { onChoose }) : undefined}
    />
  );
}

function Songs({ onChoose }: Pick<SoundtrackRowProps, 'onChoose'>) {
  const take = (id: Song['id'] | null) => {
    onChoose(id);
    closeBottomSheet();
  };
  return (
    <OneSong songs={soundtrackSongs()} line={({ streams }) => `${formatCompact(streams)} streams`}>
      {(song) => (
        <div class="flex flex-col gap-2">
          <MainButton disabled={!song} onClick={() => take(song?.id ?? null)}>
            Use this song
          </MainButton>
          <PlainButton onClick={() => take(null)}>No soundtrack placement</PlainButton>
        </div>
      )}
    </OneSong>
  );
}
