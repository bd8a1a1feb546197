/*
 * Draws the choice of a song for a film, and translates between song ids and the strings that the
 * options hold.
 */
import type { Song } from '../../../core/record/song';
import { asNamed } from '../../../i18n/in-language';
import { SelectField } from '../../../ui/select-field';

interface SoundtrackFieldProps {
  id: string;
  songs: readonly Song[];
  chosen: Song['id'] | string | null;
  onChoose: (id: Song['id'] | null) => void;
}

/** Lets the player put one of their songs into a film. */
export function SoundtrackField({ id, songs, chosen, onChoose }: SoundtrackFieldProps) {
  // Ids are compared as strings, but `onChoose` gets the song's own id: the option "7" gives back
  // the number 7 if the id was a number. A value that matches no song becomes null.
  return (
    <SelectField
      id={id}
      label="Soundtrack Connection"
      options={[
        ['', 'No soundtrack placement'],
        ...songs.map((song) => [String(song.id), asNamed(song.title) || 'Untitled'] as const),
      ]}
      value={String(chosen ?? '')}
      onChange={(value) => onChoose(songs.find((song) => String(song.id) === value)?.id ?? null)}
    />
  );
}
