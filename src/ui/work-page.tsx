import type { ComponentChildren } from 'preact';
import { Cover } from './cover';
import { CoverGlow } from './cover-glow';
import { ScreenHeader } from './screen-header';
import { textSize } from './text-size';
import css from './work-page.module.css';

/** Something to do with the work, at the thumb. */
export interface WorkAction {
  name: string;
  /** Nothing can be done before somebody has answered. */
  run?: () => void;
  /** What stands in the way, said in place of the name. */
  obstacle?: string | null;
  /** The way that most players would take. */
  isMain?: boolean;
}

interface WorkPageProps {
  title: ComponentChildren;
  line?: ComponentChildren;
  /** Lights the stage. */
  cover?: string | null;
  trailing?: ComponentChildren;
  actions?: readonly WorkAction[];
  /** Of the element that scrolls. */
  id?: string;
  children: ComponentChildren;
}

/** The page of a song or an album. */
export function WorkPage(props: WorkPageProps) {
  const { title, line, cover, trailing, actions = [], id, children } = props;
  return (
    <div class={css.page}>
      <CoverGlow src={cover} />
      <ScreenHeader title={title} line={line} trailing={trailing} />
      <div class={`custom-scroll ${css.content}`} id={id}>
        {children}
      </div>
      {actions.length > 0 && (
        <div class={css.dock}>
          {actions.map(({ name, run, obstacle, isMain }) => (
            <button
              key={name}
              type="button"
              disabled={!run}
              class={`wide-button ${css.action} ${isMain ? 'main-button' : 'bg-riser'} ${obstacle ? 'waits' : ''}`}
              onClick={run}
            >
              {obstacle ?? name}
            </button>
          ))}
        </div>
      )}
    </div>
  );
}

interface WorkHeroProps {
  title: string;
  cover: string | null;
  /** Of the cover. */
  alt: string;
  isBig?: boolean;
  /** Stands where the cover is missing. */
  instead: ComponentChildren;
  /** What it is and where it stands. */
  children: ComponentChildren;
}

/** The record on the wall. */
export function WorkHero({ title, cover, alt, isBig, instead, children }: WorkHeroProps) {
  return (
    <section class={`${css.hero} ${isBig ? css.big : ''}`}>
      {cover ? (
        <Cover src={cover} size="var(--cover)" radius={14} alt={alt} class={css.cover} />
      ) : (
        <span class={`${css.cover} ${css.noCover}`}>{instead}</span>
      )}
      <h2 dir="auto" class="figure break-words text-balance" style={{ fontSize: textSize(titleSize(title)) }}>
        {title || 'Untitled'}
      </h2>
      {children}
    </section>
  );
}

/** Short titles are loud; the longest still leave the figures in sight. */
function titleSize(title: string): number {
  const { length } = [...title];
  if (length <= 16) return 34;
  return length <= 36 ? 26 : 20;
}
