import { Cover } from '../../ui/cover';
import css from './now-playing.module.css';

interface NowPlayingProps {
  cover?: string | null;
  label: string;
  title?: string;
  line: string;
}

/** The song that the crowd hears. Each new one comes on: give it a `key`. */
export const NowPlaying = ({ cover, label, title, line }: NowPlayingProps) => (
  <div class={css.song}>
    <Cover src={cover} size="clamp(56px, 20cqh, 84px)" class={css.sleeve} />
    <div class="min-w-0">
      <p class="label">{label}</p>
      <h2 dir="auto" class="title line-clamp-2 break-words">
        {title}
      </h2>
      <p class="small">{line}</p>
    </div>
  </div>
);

/** What the crowd shouts back. */
export interface Shout {
  says: string;
  /** "+10 Hype", or what a song has earned. */
  brings?: string;
  isBad: boolean;
  /** Tells two alike apart. */
  id: number;
}

export const Shouts = ({ of }: { of: readonly Shout[] }) => (
  <div role="status" class={css.shouts}>
    {of.map(({ id, says, brings, isBad }, place) => (
      <p key={id} data-bad={isBad} style={{ '--place': place }}>
        {says} {brings && <b>{brings}</b>}
      </p>
    ))}
  </div>
);
