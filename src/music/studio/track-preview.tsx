/*
 * Shows a card with the step, title, genres, format and length of the song, purely from its props.
 */
import { inLanguage } from '../../i18n/in-language';
import { Icon } from '../../ui/icon';
import type { Session } from './session';

interface TrackPreviewProps {
  made: Session;
  /** The current step as text. */
  progress: string;
}

/** A preview of the song so far. */
export function TrackPreview({ made: { title, genres, format, length }, progress }: TrackPreviewProps) {
  // An empty title is replaced by a translated placeholder. With `dir="auto"` the browser takes
  // the direction from the text itself, so a title in Arabic runs from right to left whatever the
  // language of the page.
  return (
    <section id="studio-track-preview" class="card flex items-center gap-3.5">
      <span class="grid size-12 shrink-0 place-items-center rounded-tile bg-violet-soft text-title text-violet-light">
        <Icon name="wave-square" />
      </span>
      <div class="min-w-0 flex-1">
        <p class="small">{progress}</p>
        <p dir="auto" class="title line-clamp-2 break-words py-0.5 text-[17px]">
          {title || inLanguage('Your next track')}
        </p>
        <p class="small truncate">
          {genres.join(' / ')} · {format} · {length}
        </p>
      </div>
    </section>
  );
}
