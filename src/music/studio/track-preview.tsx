import { open } from '../../core/page';
import { Cover } from '../../ui/cover';
import { Icon } from '../../ui/icon';
import { SourcePill } from '../catalog/import-source';
import { TitleField } from '../catalog/title-field';
import { changeSession, isWorthKeeping, type Session } from './session';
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
          <p class="label pt-0.5">{progress}</p>
          <TitleField
            work="song"
            id="studio-title"
            label="Track name"
            placeholder="Track Name"
            title={title}
            onChange={(typed) => changeSession({ title: typed })}
            onRealOne={isWorthKeeping(made) ? undefined : () => open('openAutoMusic', { kind: 'song' })}
          />
          <SourcePill id="am-song-source" source={made.autoMusicSource} />
        </div>
      </section>
    );
  return (
    <section class="flex items-center gap-3.5">
      {cover ? <Cover src={cover} size={64} /> : <NoCover />}
      <div class="min-w-0 flex-1">
        <p class="label">{progress}</p>
        <p dir="auto" class="title line-clamp-3 break-words py-0.5">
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
