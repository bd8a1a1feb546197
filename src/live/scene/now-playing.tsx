import { Cover } from '../../ui/cover';
import css from './now-playing.module.css';

interface NowPlayingProps {
  cover?: string | null;
  label: string;
  title?: string;
  line: string;
}

/** The current song. Set a `key`, so that each new song slides in. */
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

/** A reaction of the audience. */
export interface Shout {
  says: string;
  /** The effect, such as "+10 Hype", or the pay for a song. */
  brings?: string;
  isBad: boolean;
  /** Tells apart two reactions with the same text. */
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
