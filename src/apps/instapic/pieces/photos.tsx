import { useEffect, useRef, useState } from 'preact/hooks';
import { within } from '../../../core/numbers';
import { Cover } from '../../../ui/cover';
import { Growing } from '../../../ui/growing';
import { holdPage } from '../../../ui/hold-page';
import { Icon } from '../../../ui/icon';
import { SignButton } from '../../../ui/sign-button';
import css from './print.module.css';

interface PhotosProps {
  photos: readonly string[];
  /** Shows the whole photo instead of filling the frame. */
  isWhole?: boolean;
  /**
   * In the feed, all photos are cut to this width, divided by their height. Elsewhere the frame takes the shape of the
   * first photo.
   */
  cut?: number;
  /** Adds a button to each photo that removes it. */
  onRemove?: (place: number) => void;
}

/** Width to height of the frame: from the tallest to the widest one. */
const SHAPES = [3 / 4, 16 / 9] as const;
/** The shape in which photos are usually cropped, until the first one has loaded. */
const UPRIGHT = 4 / 5;

/** In pixels. A finger that moves less than this was only resting on the photo. */
const SWIPE = 30;

/** The photos of a post. Every swipe turns to the next one, however fast it was. */
export function Photos({ photos: all, isWhole, cut, onRemove }: PhotosProps) {
  // Without a photo, the fallback cover is shown.
  const photos = all.length > 0 ? all : [''];
  const strip = useRef<HTMLDivElement>(null);
  const [here, setHere] = useState(0);
  const count = photos.length;
  const isSeveral = count > 1;
  // Returns to the first photo when one was added or removed. A new strip is there anyway.
  useEffect(() => {
    if (here === 0) return;
    setHere(0);
    strip.current!.scrollLeft = 0;
  }, [count]);

  const follow = ({ currentTarget: { scrollLeft, clientWidth } }: { currentTarget: HTMLElement }) =>
    setHere(Math.min(count - 1, Math.round(scrollLeft / clientWidth)));
  const start = useRef({ x: 0, y: 0 });
  // A finger that moves up or down scrolls the page.
  const hold = (event: TouchEvent) => {
    const { x, y } = start.current;
    const { clientX, clientY } = event.touches[0]!;
    if (Math.abs(clientX - x) > Math.abs(clientY - y)) holdPage(event, start.current);
  };
  const swipe = ({ clientX }: PointerEvent) => {
    const way = start.current.x - clientX;
    if (Math.abs(way) < SWIPE) return;
    const { clientWidth } = strip.current!;
    strip.current!.scrollTo({ left: (here + Math.sign(way)) * clientWidth, behavior: 'smooth' });
  };

  // Covers are square. Other pictures give the frame the shape of the first one.
  const isCover = !photos[0]!.startsWith('data:');
  const [loadedShape, setShape] = useState(UPRIGHT);
  const fit = ({ target }: Event) => {
    const photo = target as HTMLImageElement;
    if (photo !== strip.current?.querySelector('img') || !photo.naturalHeight) return;
    setShape(within(SHAPES[0], photo.naturalWidth / photo.naturalHeight, SHAPES[1]));
  };
  return (
    <div
      class={`${css.frame} ${isWhole ? css.whole : ''}`}
      style={{ '--shape': cut ?? (isCover ? 1 : loadedShape) }}
    >
      <div
        ref={strip}
        class={css.strip}
        onLoadCapture={fit}
        tabIndex={isSeveral ? 0 : undefined}
        onScroll={isSeveral ? follow : undefined}
        onPointerDown={({ clientX, clientY }) => {
          start.current = { x: clientX, y: clientY };
        }}
        onTouchMove={isSeveral ? hold : undefined}
        onPointerUp={swipe}
      >
        <Growing onePhone={1}>
          {photos.map((photo, place) => (
            <div key={place} class={css.photo}>
              <Cover src={photo} size="100%" radius={0} alt="Post photo" />
              {onRemove && (
                <SignButton
                  // The second half of a double tap must not remove the next photo.
                  key={count}
                  icon="xmark"
                  label="Remove photo"
                  class={`rests-first ${css.remove}`}
                  onClick={() => onRemove(place)}
                />
              )}
            </div>
          ))}
        </Growing>
      </div>
      {(isSeveral || onRemove) && (
        <>
          <span class={css.place}>
            {cut && <Icon name="layer-group" />} {here + 1} / {count}
          </span>
          <span class={css.dots} aria-hidden="true">
            {photos.map((_, place) => (
              <i key={place} class={place === here ? css.here : ''} />
            ))}
          </span>
        </>
      )}
      {cut && !isSeveral && (
        <span class={css.muted} aria-hidden="true">
          <Icon name="volume-xmark" />
        </span>
      )}
    </div>
  );
}
