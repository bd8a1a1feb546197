import type { Song } from '../../core/record/song';
import { sentence } from '../../i18n/sentence';
import { usesUnclearedSample } from '../catalog/gone';

/** Says before the release which songs will soon be taken down, because that can't be undone. */
export function SampleWarning({ songs }: { songs: readonly Song[] }) {
  return songs.filter(usesUnclearedSample).map(({ id, title }) => (
    <p key={id} class="small my-1 break-words text-down">
      {sentence`You never cleared the sample in “${title}”. The song will probably be taken down within weeks, and you'll pay damages.`}
    </p>
  ));
}
