import { titleCover } from '../../core/letter-picture';
import { open } from '../../core/page';
import { careerMemory } from '../../core/this-career';
import { getRandomLocalCover } from '../../data/pictures';
import { inLanguage } from '../../i18n/in-language';
import { Cover } from '../../ui/cover';
import { Icon } from '../../ui/icon';
import { SourcePill } from '../catalog/import-source';
import { TitleField } from '../catalog/title-field';
import { changeSession, isWorthKeeping, type Session, session } from './session';
import css from './studio.module.css';

interface TrackPreviewProps {
  made: Session;
  /** The current step as text. */
  progress: string;
  /** Lets the player type the title and choose a cover. */
  isTyped: boolean;
}

/** A preview of the song so far. */
export function TrackPreview({ made, progress, isTyped }: TrackPreviewProps) {
  const { title, genres, format, length } = made;
  const sleeve = sleeveOf(made);
  if (isTyped)
    return (
      <section class="flex gap-3.5">
        <CoverWell made={made} />
        <div class="min-w-0 flex-1">
          <p class="label pt-0.5">{progress}</p>
          <TitleField
            work="song"
            id="studio-title"
            label="Track Name"
            placeholder="Track Name"
            title={title}
            onChange={(typed) => changeSession({ title: typed })}
            onIdea={proposeCover}
            onRealOne={isWorthKeeping(made) ? undefined : () => open('openAutoMusic', { kind: 'song' })}
          />
          <SourcePill id="am-song-source" source={made.autoMusicSource} />
        </div>
      </section>
    );
  return (
    <section class="flex items-center gap-3.5">
      {sleeve ? <Cover src={sleeve} size={64} /> : <NoCover />}
      <div class="min-w-0 flex-1">
        <p class="label">{progress}</p>
        <p dir="auto" class="title line-clamp-3 break-words py-0.5">
          {title || inLanguage('Your next track')}
        </p>
        <p class="small truncate">
          {genres.join(' / ')} · {format} · {length}
        </p>
      </div>
    </section>
  );
}

function NoCover() {
  return (
    <span class="grid size-16 shrink-0 place-items-center rounded-[10px] bg-riser text-title text-ink-3">
      <Icon name="wave-square" />
    </span>
  );
}

/** The chosen cover, or one with the first letter of the title. */
const sleeveOf = ({ cover, title }: Session): string | null =>
  cover ?? (title.trim() ? titleCover(title.trim()) : null);

/**
 * The last cover from a suggestion. The next suggestion may replace it, but never a cover that the player has chosen.
 */
const proposed = careerMemory<string | null>(() => null);

function proposeCover(): void {
  const cover = session.value?.cover ?? null;
  if (cover !== null && cover !== proposed.value) return;
  proposed.set(getRandomLocalCover());
  changeSession({ cover: proposed.value });
}

function CoverWell({ made }: { made: Session }) {
  const { title, cover } = made;
  const choose = () => open('coverArtMenu', { title, use: (chosen) => changeSession({ cover: chosen }) });
  return (
    <button
      type="button"
      aria-label={cover ? 'Change the cover' : 'Add art'}
      class={css.cover}
      onClick={choose}
    >
      {cover || title.trim() ? (
        <>
          <Cover src={sleeveOf(made)} size="100%" radius={14} />
          <span class={css.camera}>
            <Icon name="camera" />
          </span>
        </>
      ) : (
        <>
          <Icon name="camera" class="text-title" />
          <span class="bar-text mt-2 text-[10px] font-bold tracking-[0.08em]">ADD ART</span>
        </>
      )}
    </button>
  );
}
