/*
 * Shows the cover draft as it will look. A plain cover is just a picture with lettering, while a
 * designed one is drawn on a canvas through `livePreview`, which keeps quick changes from piling
 * up.
 */
import { useEffect, useMemo, useRef } from 'preact/hooks';
import { drawPreview, emptySurface, forgetCoverPhoto } from '../../../imaging/magazine/render-cover';
import { IssueCover } from '../covers';
import { accentOf, type CoverDraft, designOf, photoOf } from '../draft';
import css from '../magazine.module.css';
import { publicationOf } from '../publications.data';
import { livePreview } from './preview';

export function CoverPreview({ cover }: { cover: CoverDraft }) {
  const { name } = publicationOf(cover.publication);
  return (
    <div class={css.table}>
      <div class={css.preview} role="img" aria-label={`Your ${name} cover`}>
        {cover.isPlain ? (
          <IssueCover issue={{ cover: photoOf(cover), publication: name }} />
        ) : (
          <DesignedCover cover={cover} />
        )}
      </div>
    </div>
  );
}

function DesignedCover({ cover }: { cover: CoverDraft }) {
  const canvas = useRef<HTMLCanvasElement>(null);
  // Made once for the life of the component, because it holds the pending wait and the count that
  // tells the newest drawing from older ones.
  const preview = useMemo(
    () =>
      livePreview(drawPreview, ({ surface }) => {
        const shown = canvas.current!;
        // Setting the size clears a canvas, so it has to come before the copy. The copy itself is
        // needed because `livePreview` releases the drawing right after this function.
        [shown.width, shown.height] = [surface.width, surface.height];
        shown.getContext('2d', { alpha: false })?.drawImage(surface, 0, 0);
      }),
    [],
  );
  const lastPhoto = useRef<string | null>(null);

  useEffect(() => {
    const design = designOf(cover);
    // The first drawing and each new photo take the idle route. Other changes, such as typing a
    // headline, wait for a short pause.
    preview.follow(design, design.photo !== lastPhoto.current);
    lastPhoto.current = design.photo;
  }, [cover]);
  useEffect(() => {
    // Held from the start, so that the cleanup does not depend on a ref that is cleared when the
    // canvas goes.
    const shown = canvas.current!;
    return () => {
      // Has to come first: a drawing still under way then no longer counts as the newest and
      // cannot paint on the emptied canvas.
      preview.end();
      emptySurface(shown);
      forgetCoverPhoto();
    };
  }, []);
  return <canvas ref={canvas} style={{ '--accent': accentOf(cover) }} />;
}
