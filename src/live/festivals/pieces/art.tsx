import css from './art.module.css';

interface FestivalArtProps {
  /** Festivals that no longer exist have no id. */
  festival: { id?: string; name: string; accent: string };
  /** A small square version for lists. */
  isThumb?: boolean;
  class?: string;
}

/** The picture of a festival beside its name, cropped to any shape. Without a picture, only its colour is shown. */
export const FestivalArt = ({ festival, isThumb, class: box = '' }: FestivalArtProps) => (
  <span class={`${css.art} ${isThumb ? css.thumb : ''} ${box}`} style={{ '--accent': festival.accent }}>
    {festival.id && (
      <img
        src={`assets/festivals/${festival.id}.jpg`}
        alt=""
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

/** The logo of the festival, beside its name. */
export const Wordmark = ({ festival: { id } }: { festival: { id: string } }) => (
  <img class={css.wordmark} src={`assets/festivals/${id}.svg`} alt="" draggable={false} />
);
