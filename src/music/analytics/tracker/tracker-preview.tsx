/*
 * Lays out a finished tracker card as HTML text instead of a painted picture. The figures come
 * ready from the card and are only formatted here, while the design decides on the colours, the
 * zoom and whether the cover is shown. The colours are set once on the outer element as custom
 * properties and inherited by everything inside.
 */
import type { CSSProperties } from 'preact';
import { formatNumber, withSign } from '../../../core/format';
import { coloursOf, type Tracked, type TrackerCard } from '../../../imaging/cards/album-tracker';
import { Cover } from '../../../ui/cover';
import { Figure } from '../../../ui/figure';
import { Growing } from '../../../ui/growing';
import { WholeWords } from '../../../ui/whole-words';
import type { TrackerDesign } from './design';
import css from './tracker-preview.module.css';

interface TrackerPreviewProps {
  /**
   * Has to be made for the same period as the design, because the heading follows the card's
   * isDaily and not design.period.
   */
  card: TrackerCard;
  design: TrackerDesign;
}

/**
 * Counted in UTF-16 units. A title of exactly 30 still gets the large type, and one of 31 gets the
 * small one.
 */
const LONG_TITLE = 30;

/** The tracker at a size that can be read on a phone. Only the exported picture has room for all columns. */
export function TrackerPreview({ card, design }: TrackerPreviewProps) {
  // The cover here is the picture's source. Whether it is shown at all is decided by design.cover.
  const { title, artist, cover, platform, when, isDaily, tracks, sum } = card;
  // Each track is coloured by the sign of its change, so a change of 0 counts as rising. The text
  // beside it may be a percentage or, when percent is null, a number of streams.
  return (
    <article id="cvt-report-canvas" class={css.print} style={lookOf(design)}>
      <p class={css.head}>
        <b>{platform}</b> <span>{when}</span>
      </p>
      <div class={css.album}>
        {design.cover && <Cover src={cover} size={92} radius={12} />}
        <div class="min-w-0 flex-1">
          <h2 class={`${css.title} ${title.length > LONG_TITLE ? 'text-[17px]' : 'text-[24px]'}`}>
            <WholeWords>{title || 'Album'}</WholeWords>
          </h2>
          <p dir="auto" class={css.faint}>
            {artist}
          </p>
        </div>
      </div>
      <dl class={css.sums}>
        <div class={css.now}>
          <dt>{isDaily ? 'Daily Streams' : 'Weekly Streams'}</dt>
          <dd>
            <Figure size={44}>{formatNumber(sum.now)}</Figure>
          </dd>
          <dd>{changeIn(sum)}</dd>
        </div>
        <div class={css.all}>
          <dt>Total Streams</dt>
          <dd>{formatNumber(sum.lifetime)}</dd>
        </div>
      </dl>
      <ol>
        <Growing onePhone={7}>
          {tracks.map((track, place) => (
            <li key={place} class={css.track}>
              <span>
                <b>
                  <WholeWords>{track.title}</WholeWords>
                </b>
                {track.line && (
                  <span dir="auto" class={css.faint}>
                    {track.line}
                  </span>
                )}
              </span>
              <span>
                <b class="block">{formatNumber(track.now)}</b>
                <span class={`${css.percent} ${track.change < 0 ? css.down : css.up}`}>
                  {changeIn(track)}
                </span>
              </span>
            </li>
          ))}
        </Growing>
      </ol>
    </article>
  );
}

/** The change in percent, or in streams if there were none before. */
const changeIn = ({ change, percent }: Tracked): string =>
  percent === null ? withSign(change, formatNumber) : withSign(percent, (share) => `${share.toFixed(1)}%`);

/**
 * Translates the palette that coloursOf derives from the design into the names used for styling.
 * The two sets of names differ, for example onAccent becomes --on-fill and up becomes --rising, so
 * a renamed colour has to be changed on both sides.
 */
function lookOf(design: TrackerDesign): CSSProperties {
  const { bg, panel, text, dim, rule, accent, fill, onAccent, up, down } = coloursOf(design);
  // CSS zoom also changes the space the element takes up, unlike a transform. A design.zoom of
  // 0.65 therefore makes the layout itself smaller.
  return {
    '--ground': bg,
    '--panel': panel,
    '--text': text,
    '--dim': dim,
    '--rule': rule,
    '--accent': accent,
    '--fill': fill,
    '--on-fill': onAccent,
    '--rising': up,
    '--falling': down,
    zoom: design.zoom,
  };
}
