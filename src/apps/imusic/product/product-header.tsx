import type { ComponentChildren } from 'preact';
import { Cover } from '../../../ui/cover';
import { CoverGlow } from '../../../ui/cover-glow';
import { Figure } from '../../../ui/figure';
import { Icon } from '../../../ui/icon';
import { ScreenHeader } from '../../../ui/screen-header';
import { textSize } from '../../../ui/text-size';
import css from './product.module.css';

interface ProductHeaderProps {
  title: string;
  cover: string | null;
  artist: string;
  onArtist: () => void;
  /** "Pop", "Single · 3:21", "Released Mar 2025". */
  lines: readonly string[];
  /** Place, copies and price. */
  figures: readonly (readonly [figure: string, name: string])[];
  children?: ComponentChildren;
}

/** What is sold, for how much, and how often it was bought. */
export const ProductHeader = ({
  title,
  cover,
  artist,
  onArtist,
  lines,
  figures,
  children,
}: ProductHeaderProps) => (
  <>
    <CoverGlow src={cover} />
    <ScreenHeader title="iMusic" />
    <section class={css.product}>
      <Cover src={cover} size="100%" radius={8} class={css.cover} />
      <div class="min-w-0">
        <h2 dir="auto" class={css.title} style={{ fontSize: textSize([...title].length > 24 ? 21 : 27) }}>
          {title}
        </h2>
        <button type="button" class={`finger ${css.artist}`} onClick={onArtist}>
          <span class="inline-flex items-center gap-1">
            <bdi class="min-w-0">{artist}</bdi>
            <Icon name="chevron-right" class="text-[10px]" />
          </span>
        </button>
        {lines.map((line) => (
          <p key={line} class="small">
            {line}
          </p>
        ))}
        {children}
      </div>
    </section>
    <dl class={css.figures}>
      {figures.map(([figure, name]) => (
        <div key={name}>
          <dt class="small">{name}</dt>
          <dd>
            <Figure size={24}>{figure}</Figure>
          </dd>
        </div>
      ))}
    </dl>
  </>
);

/** Shown beside the tracks of everything that the store sells. */
export const DigitalMaster = () => (
  <p class={css.master}>
    <b>iMusic</b> Digital Master
  </p>
);

/** The last line of a product page. */
export const Rights = ({ artist }: { artist: string }) => (
  <p class="small px-edge pt-5 text-center">
    © <bdi>{artist}</bdi> · All rights reserved
  </p>
);
