/*
 * Draws the heading of a work's page, with the cover used twice: large as a glow behind, and small
 * in front.
 */
import type { ComponentChildren } from 'preact';
import { Cover } from '../../../ui/cover';
import css from './for-artists.module.css';

interface BannerProps {
  /**
   * Without a cover the glow is left out, but Cover is still drawn and receives the null.
   */
  cover: string | null;
  title: string;
  children: ComponentChildren;
}

/** A work in front of its blurred cover. */
export const Banner = ({ cover, title, children }: BannerProps) => (
  <div class={css.banner}>
    {cover && <img src={cover} alt="" draggable={false} class="picture-glow" />}
    <Cover src={cover} size={84} radius={6} class="relative" />
    <div class="relative min-w-0">
      <h2 dir="auto" class="line-clamp-3 break-words font-[780] text-[21px] leading-tight">
        {title}
      </h2>
      <p class="mt-1 text-[13px] text-white/80">{children}</p>
    </div>
  </div>
);
