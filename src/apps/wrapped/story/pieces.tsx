import type { ComponentChildren } from 'preact';
import { useLayoutEffect, useRef } from 'preact/hooks';
import { formatCompact, formatNumber } from '../../../core/format';
import { asNamed, inLanguage } from '../../../i18n/in-language';
import { Cover } from '../../../ui/cover';
import { Icon } from '../../../ui/icon';
import { WholeWords } from '../../../ui/whole-words';
import type { KeptWork, WrapSnapshot } from '../wrap';
import css from './story.module.css';

export interface CardProps {
  wrap: WrapSnapshot;
}

type Tone = 'intro' | 'coral' | 'yellow' | 'violet' | 'lime' | 'dark' | 'blue' | 'red' | 'black';

interface PosterProps {
  tone: Tone;
  /** The line at the top. */
  tag: string;
  /** The year of the Wrap, or the years of a life. */
  year: number | string;
  class?: string;
  children: ComponentChildren;
}

/** One card: what it is about at the top, its own picture, and the year at its foot. */
export const Poster = ({ tone, tag, year, class: classes = '', children }: PosterProps) => (
  <article class={`${css.card} ${css[tone]} ${classes}`}>
    <p class={css.tag}>{tag}</p>
    {children}
    <footer class={css.foot}>
      <b>
        <Icon name="compact-disc" /> soundify
      </b>
      <span>{typeof year === 'string' ? year : `WRAP ${shownYear(year)}`}</span>
    </footer>
  </article>
);

export const shownYear = (year: number): string => (year ? String(year) : 'Your year');

/** A heading of one to three short lines, each as wide as the card allows. */
export const Heading = ({ text, size }: { text: string; size: number }) => {
  const lines = linesInLanguage(text);
  const longest = Math.max(...lines.map(widthOf));
  return (
    <h1 class={css.heading} style={{ '--size': Math.min(size, 94 / longest) }}>
      {lines.map((line, place) => (
        <span key={place} translate={false} style={{ '--turn': place }}>
          {line}{' '}
        </span>
      ))}
    </h1>
  );
};

/** In wide Latin letters. Those of East Asia are wider still. */
const widthOf = (line: string): number =>
  line.length +
  0.2 * (line.match(/[\u3000-\u9fff\uac00-\ud7af]/g)?.length ?? 0) -
  0.5 * (line.match(/[ IJ.,'’!¡]/g)?.length ?? 0);

/** Other languages have longer words and break elsewhere, but the heading keeps its height. */
function linesInLanguage(text: string): string[] {
  const lines = text.split('\n');
  const english = lines.join(' ');
  const found = inLanguage(english);
  if (found === english) return lines;
  const enough = found.length / lines.length - 1;
  return found.split(' ').reduce<string[]>((made, word) => {
    const last = made.at(-1);
    if (last !== undefined && (last.length < enough || made.length === lines.length))
      made[made.length - 1] = `${last} ${word}`;
    else made.push(word);
    return made;
  }, []);
}

/** The largest size of a title on a poster, in hundredths of the card's width. Long titles need several lines. */
export const titleSize = (title: string): number =>
  [17, 14.5, 11.5, 9, 7.5][Math.min(4, Math.floor(title.length / 12))]!;

interface FittedProps {
  /** The text at its full width, which decides the size. */
  text: string;
  /** The largest size, in hundredths of the card's width. */
  most: number;
  children?: ComponentChildren;
}

/** One line of letters, as large as its room allows in whatever font the player has chosen. */
export function Fitted({ text, most, children }: FittedProps) {
  const line = useRef<HTMLSpanElement>(null);
  useLayoutEffect(() => {
    const { current } = line;
    if (!current) return;
    const measure = () => {
      current.style.removeProperty('--fits');
      const room = current.parentElement!.clientWidth;
      const width = current.scrollWidth;
      if (width > room) current.style.setProperty('--fits', String(room / width));
    };
    measure();
    void document.fonts.ready.then(measure);
  }, [text, most]);
  return (
    <span class={css.fitted}>
      <span ref={line} class={css.fitting} style={{ '--size': most }}>
        {children && (
          <span aria-hidden="true" class={css.full}>
            {text}
          </span>
        )}
        {children ?? text}
      </span>
    </span>
  );
}

/** The picture of a song, album or video. Videos keep theirs under another name. */
export const pictureOf = (work: KeptWork | undefined): string | null =>
  [work?.coverArt, work?.thumbnail, work?.cover].find((picture) => typeof picture === 'string' && picture) as
    | string
    | null;

export const Art = ({ of }: { of: KeptWork | undefined }) => (
  <Cover src={pictureOf(of)} size="100%" radius={0} />
);

/** "Untitled" is a word of the game, a title isn't. */
function titleOf({ title, name }: KeptWork): string {
  const given = title || name;
  return given ? asNamed(String(given)) : inLanguage('Untitled');
}

interface RankProps {
  place: number;
  work: KeptWork;
  line: string;
  class?: string;
  /** The size of the cover in hundredths of the card's width, for rows that differ in size. */
  large?: number;
}

/** A row of a ranked list. */
export const Rank = ({ place, work, line, class: classes = '', large }: RankProps) => (
  <li class={`${css.rank} ${classes}`} style={{ '--turn': place, '--large': large }}>
    <b class={css.place}>{place + 1}</b>
    <span class={css.cover}>
      <Art of={work} />
    </span>
    <p class={css.about}>
      <b dir="auto" class={css.what}>
        {large ? <WholeWords>{titleOf(work)}</WholeWords> : titleOf(work)}
      </b>
      {line}
    </p>
  </li>
);

/** A figure with what it counts below it. */
export const Metric = ({ figure, children }: { figure: string; children: string }) => (
  <div class={css.metric}>
    <dt>{children}</dt>
    <dd>
      <Fitted text={figure} most={13} />
    </dd>
  </div>
);

/** What a card says while there is nothing to list. */
export const Quiet = ({ children }: { children: ComponentChildren }) => <p class={css.quiet}>{children}</p>;

export const plain = (figure: number): string => formatNumber(Math.floor(Math.max(0, figure || 0)));
export const compact = (figure: number): string => formatCompact(Math.max(0, figure || 0));
export const isOfYear = ({ releaseScope }: WrapSnapshot): boolean => releaseScope === 'calendar-year';
