import { useState } from 'preact/hooks';
import { open } from '../../core/page';
import { pickOriginalTitle } from '../../data/titles';
import { Cover } from '../../ui/cover';
import { GrowingField } from '../../ui/growing-field';
import { Icon } from '../../ui/icon';
import { catalogHasTitle } from '../catalog/title-in-catalog';
import { changeSession, type Session } from './session';
import css from './studio.module.css';

interface TrackPreviewProps {
  made: Session;
  /** Where in the session the player is. */
  progress: string;
  /** The name can be typed, and the cover chosen. */
  isTyped: boolean;
}

/** The song as it stands. */
export function TrackPreview({ made, progress, isTyped }: TrackPreviewProps) {
  const { title, cover, genres, format, length } = made;
  if (isTyped)
    return (
      <section class="flex gap-3.5">
        <CoverWell made={made} />
        <div class="min-w-0 flex-1">
          <p class="label truncate pt-0.5">{progress}</p>
          <TitleField title={title} />
        </div>
      </section>
    );
  return (
    <section class="flex items-center gap-3.5">
      {cover ? <Cover src={cover} size={64} /> : <NoCover />}
      <div class="min-w-0 flex-1">
        <p class="label truncate">{progress}</p>
        <p dir="auto" class="title truncate py-0.5">
          {title || 'Your next track'}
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

function CoverWell({ made: { title, cover } }: { made: Session }) {
  const choose = () => open('coverArtMenu', { title, use: (chosen) => changeSession({ cover: chosen }) });
  return (
    <button
      type="button"
      aria-label={cover ? 'Change the cover' : 'Add art'}
      class={css.cover}
      onClick={choose}
    >
      {cover ? (
        <Cover src={cover} size="100%" radius={14} />
      ) : (
        <>
          <Icon name="camera" class="text-title" />
          <span class="mt-2 text-[10px] font-bold tracking-[0.08em]">ADD ART</span>
        </>
      )}
    </button>
  );
}

function TitleField({ title }: { title: string }) {
  const [idea, setIdea] = useState('');
  const draw = () => {
    const drawn = pickOriginalTitle('song');
    setIdea(drawn);
    changeSession({ title: drawn });
  };
  const isTaken = idea !== '' && idea === title && catalogHasTitle(title, 'song');
  return (
    <>
      <GrowingField
        id="studio-title"
        class={css.title}
        style={{ fontSize: `${titleSize(title)}px` }}
        label="Track name"
        placeholder="Track Name"
        value={title}
        onChange={(typed) => changeSession({ title: typed })}
      />
      <p class="flex flex-wrap items-center gap-x-3 gap-y-1">
        <button type="button" class="finger small active:text-ink" onClick={draw}>
          <Icon name="dice" class="mr-1.5" />
          Another idea
        </button>
        {isTaken && <span class="small text-verdict-modest">Already in your catalog</span>}
      </p>
    </>
  );
}

/** In pixels: short titles are loud, long ones stay on few lines. */
export function titleSize(title: string): number {
  const { length } = [...title];
  if (length <= 14) return 27;
  if (length <= 28) return 22;
  return length <= 60 ? 18 : 15;
}
