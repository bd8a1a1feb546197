import type { DesignedArt } from './designed-art';
import css from './designed-cover.module.css';

export function DesignedCover({ art: { base, accent, word, name, picture } }: { art: DesignedArt }) {
  // Two words such as "AFRO STATION" take two lines, and the longer word decides the size.
  const longest = Math.max(...word.split(' ').map(({ length }) => length));
  return (
    <span
      class={css.art}
      style={{ '--sfy-art-base': base, '--sfy-art-accent': accent, '--letters': Math.max(longest, 5) }}
    >
      <img class="fills-frame" src={picture} alt="" loading="lazy" decoding="async" draggable={false} />
      <span class={css.mark}>SOUNDIFY</span>
      <b>{word}</b>
      <small>
        <bdi>{name}</bdi>
      </small>
    </span>
  );
}
