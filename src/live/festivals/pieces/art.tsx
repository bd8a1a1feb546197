import css from './art.module.css';

interface FestivalArtProps {
  /** A festival that is no longer on the calendar has none. */
  festival: { id?: string; name: string; accent: string };
  /** A small square of it, for rows. */
  isThumb?: boolean;
  class?: string;
}

/** A festival's own scene, in a box of any shape. Without the picture its colour alone is a banner. */
export const FestivalArt = ({ festival, isThumb, class: box = '' }: FestivalArtProps) => (
  <span class={`${css.art} ${isThumb ? css.thumb : ''} ${box}`} style={{ '--accent': festival.accent }}>
    {festival.id && (
      <img
        src={`assets/festivals/${festival.id}.jpg`}
        alt={isThumb ? '' : festival.name}
        loading="lazy"
        decoding="async"
        draggable={false}
        onError={({ currentTarget }) => {
          currentTarget.hidden = true;
        }}
      />
    )}
  </span>
);

/** The name in the festival's own letters. */
export const Wordmark = ({ festival }: { festival: { id: string; name: string } }) => (
  <img
    class={css.wordmark}
    src={`assets/festivals/${festival.id}.svg`}
    alt={festival.name}
    draggable={false}
  />
);
