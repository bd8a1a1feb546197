/*
 * Draws what a catalogue source tells about a real release: a pill naming its artist and date, and
 * a numbered list of its tracks. The two are independent, and each works from its props alone.
 */
import type { CatalogueSource } from '../../core/record/song-credits';
import { asNamed } from '../../i18n/in-language';
import { sentence } from '../../i18n/sentence';
import { Pill } from '../../ui/pill';
import { minutes } from './minutes';

/** Shows the real release from which a song or album was started. */
export function SourcePill({ source, id }: { source: CatalogueSource | undefined; id: string }) {
  // Without a source nothing is drawn, so callers need no check of their own. An empty date reads
  // "date unknown".
  if (!source) return null;
  return (
    <Pill id={id} icon="check" class="mt-2">
      {sentence`From ${asNamed(source.artist)} · ${source.date || 'date unknown'}`}
    </Pill>
  );
}

/** The track list of the real release. */
export function SourceTracks({ tracks }: Pick<CatalogueSource, 'tracks'>) {
  // The place is the key because titles can repeat on one release; it counts from 0, so the number
  // shown is one higher.
  return (
    <ol class="card py-1.5">
      {tracks.map(({ title, length }, place) => (
        <li key={place} class="flex items-baseline gap-3 py-2">
          <span class="small w-5 shrink-0 text-right">{place + 1}</span>
          <span dir="auto" class="min-w-0 flex-1 break-words font-[620] leading-tight">
            {title}
          </span>
          <span class="small shrink-0">{minutes(length)}</span>
        </li>
      ))}
    </ol>
  );
}
