/*
 * Draws the parts that pages of the app are put together from: the bar on top, titled sections,
 * rows, cards, lists of facts and the foot. They keep no state; what they show comes in through
 * props, and taps go out through the handlers they are given. The one tie to navigation is the
 * back arrow, which falls back on `way`. Rows and facts pass their second text through
 * `textOrName`, while titles are drawn as they come.
 */
import type { ComponentChildren } from 'preact';
import { textOrName } from '../../i18n/in-language';
import { Cover } from '../../ui/cover';
import { Icon } from '../../ui/icon';
import { RowText } from '../../ui/row-text';
import { SignButton } from '../../ui/sign-button';
import css from './pieces.module.css';
import look from './tixdal.module.css';
import { way } from './way';

interface TopBarProps {
  icon?: 'chevron-left' | 'chevron-down';
  children: ComponentChildren;
  /** The button at the other end, which only belongs to the look of such apps. */
  end: readonly [label: string, icon: string];
  /** Otherwise the arrow leads to the artist page. */
  onBack?: () => void;
}

/**
 * `end` holds the label first and the icon second, as in `['More', 'ellipsis']`. A given `onBack`
 * replaces the way to the artist page, it doesn't run in addition to it.
 */
export const TopBar = ({ icon = 'chevron-left', children, end, onBack }: TopBarProps) => (
  <div class={`bar-text ${css.bar}`}>
    <SignButton
      icon={icon}
      label="Back"
      class="text-[16px]"
      onClick={onBack ?? (() => way.returnTo('artist'))}
    />
    <span class={look.print}>{children}</span>
    <SignButton icon={end[1]} label={end[0]} class="text-[16px]" />
  </div>
);

export const Section = ({ title, children }: { title: string; children: ComponentChildren }) => (
  <section class={css.section}>
    <h2 class={look.thin}>{title}</h2>
    {children}
  </section>
);

/** For `LongList`. */
export const ROWS = { rowHeight: 72, grows: 0.9 };

/**
 * Parts that are left out take no room in the row. `place` and `cover` are compared with
 * undefined, so a place of 0 is still drawn; `tag` and `figure` are tested for truth, so an empty
 * string counts as left out.
 */
interface RowProps {
  place?: number;
  title: string;
  line: string;
  /**
   * Null and undefined differ: null still draws a `Cover`, which keeps the text in line with other
   * rows, while undefined draws none.
   */
  cover?: string | null;
  isExplicit?: boolean;
  tag?: string;
  /** Stands at the end. The line names the artist then, and the sign for explicit songs follows the name. */
  figure?: string;
  /** Three dots at the end. They belong to the row and do the same. */
  hasDots?: boolean;
  onClick?: () => void;
}

/**
 * `figure` decides where the sign for explicit songs stands. Without one it comes before the line;
 * with a figure such as '1.2M' it comes after the line, and the figure itself stands outside the
 * text. The two conditions exclude each other, so the sign never appears twice.
 */
export const Row = ({ place, title, line, cover, isExplicit, tag, figure, hasDots, onClick }: RowProps) => (
  <div class={css.row}>
    {place !== undefined && <span class={css.place}>{place}</span>}
    {cover !== undefined && <Cover src={cover} size={48} radius={2} />}
    <RowText onClick={onClick}>
      <span dir="auto" class="block truncate font-[480] text-[16px] leading-[1.35]">
        {title}
      </span>
      <span class="flex items-center gap-1.5 text-[13px] text-ink-2">
        {isExplicit && !figure && <Explicit />}
        <span dir="auto" class="truncate">
          {textOrName(line)}
        </span>
        {isExplicit && figure && <Explicit />}
      </span>
    </RowText>
    {tag && <span class={look.tag}>{tag}</span>}
    {figure && <span class="row-end text-[13px] text-ink-2">{figure}</span>}
    {hasDots && <Icon name="ellipsis-vertical" class="text-ink-2" />}
  </div>
);

/**
 * The role and label let screen readers say "Explicit" instead of the bare letter.
 */
const Explicit = () => (
  <span role="img" aria-label="Explicit" class={css.explicit}>
    E
  </span>
);

/**
 * Nothing is optional here, unlike in a row: a card without a picture has to say so with a `cover`
 * of null.
 */
interface CardProps {
  title: string;
  line: string;
  cover: string | null;
  tag: string;
  onClick: () => void;
}

/**
 * The whole card is one button. Its parts are spans with block classes, because a button may not
 * contain block elements such as `div` or `p`.
 */
export const Card = ({ title, line, cover, tag, onClick }: CardProps) => (
  <button type="button" class={css.card} onClick={onClick}>
    <span class="relative block">
      <Cover src={cover} size="100%" radius={2} />
      <span class={`absolute top-2 left-2 bg-night ${look.tag}`}>{tag}</span>
    </span>
    <span dir="auto" class="mt-2.5 line-clamp-2 break-words font-[480] text-[15px] leading-snug">
      {title}
    </span>
    <span class="mt-0.5 block text-[12px] text-ink-2">{line}</span>
  </button>
);

/**
 * The name is also the key, so a list may not hold the same name twice. Order is kept as given.
 * Each pair is wrapped in a `div`, which a `dl` allows, so that name and value can be laid out
 * together.
 */
export const Facts = ({ facts }: { facts: readonly (readonly [name: string, value: string])[] }) => (
  <dl class={css.facts}>
    {facts.map(([name, value]) => (
      <div key={name}>
        <dt>{name}</dt>
        <dd dir="auto">{textOrName(value)}</dd>
      </div>
    ))}
  </dl>
);

/**
 * Each line serves as its own key, so the lines have to differ from each other.
 */
export const Foot = ({ lines }: { lines: readonly string[] }) => (
  <footer class={`${look.print} ${css.foot}`}>
    {lines.map((line) => (
      <p key={line}>{line}</p>
    ))}
  </footer>
);
