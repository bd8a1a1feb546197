/*
 * Draws a record beside its sleeve with a caption, from values the caller passes in. It reads no
 * draft or store state, so the same picture serves a finished edition and a list of them.
 */
import { drawn } from '../../../i18n/sentence';
import { editionNamed, VINYL_EDITION_STYLES } from '../../../imaging/products/edition-face';
import { Cover } from '../../../ui/cover';
import { StudioDisc, type StudioDiscProps } from './studio-disc';
import css from './vinyl.module.css';

/**
 * The disc's art is left out because the cover fills both the sleeve and the disc.
 */
interface DiscPreviewProps extends Omit<StudioDiscProps, 'art' | 'isSmall'> {
  cover: string | null;
  name: string;
}

/** The record halfway out of its sleeve. */
export function DiscPreview({ cover, name, ...disc }: DiscPreviewProps) {
  // A type without a known edition still gets a disc, and the caption falls back to a general
  // line.
  const edition = editionNamed(disc.type);
  return (
    <figure aria-label="Vinyl preview" class={css.preview}>
      <div class={css.disc}>
        <StudioDisc {...disc} art={cover} />
      </div>
      <div class={css.sleeve}>
        <Cover src={cover} size="100%" radius={3} alt={drawn`${name} cover`} />
      </div>
      <figcaption class="text-center">
        <span class="small block">
          {edition ? `${VINYL_EDITION_STYLES[edition].short} pressing` : 'Live pressing preview'}
        </span>
        <b dir="auto" class="block break-words">
          {name}
        </b>
      </figcaption>
    </figure>
  );
}
