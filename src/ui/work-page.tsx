import type { ComponentChildren } from 'preact';
import { untilEnd } from './at-end';
import { ButtonText } from './button-text';
import { Cover } from './cover';
import { CoverGlow } from './cover-glow';
import { Icon } from './icon';
import { ScreenHeader } from './screen-header';
import { textSize } from './text-size';
import css from './work-page.module.css';

/** A button at the bottom of the page. */
export interface WorkAction {
  name: string;
  /** Shown after the text. */
  icon?: string;
  /** Missing while the player has to wait for somebody's answer. */
  run?: () => void;
  price?: string;
  obstacle?: string | null;
  /** The action that suits most players. */
  isMain?: boolean;
}

interface WorkPageProps {
  title?: ComponentChildren;
  line?: ComponentChildren;
  /** The colours of the cover shine behind the page. */
  cover?: string | null;
  trailing?: ComponentChildren;
  /** Stands in place of the header and its title, for pages with ways out of their own. */
  bar?: ComponentChildren;
  actions?: readonly WorkAction[];
  /** The id of the element that scrolls. */
  id?: string;
  /** Tells what has come of the player's tap. The next tap must not close it unread. */
  isResult?: boolean;
  children: ComponentChildren;
}

/** The page of a song or an album. */
export function WorkPage(props: WorkPageProps) {
  const { title, line, cover, trailing, bar, actions = [], id, isResult, children } = props;
  return (
    <div class={css.page}>
      <CoverGlow src={cover} />
      {bar ?? <ScreenHeader title={title} line={line} trailing={trailing} />}
      <section
        aria-label={typeof title === 'string' ? title : undefined}
        // biome-ignore lint/a11y/noNoninteractiveTabindex: while its tracks load, nothing in it takes the focus
        tabIndex={0}
        class={`custom-scroll -outline-offset-2 ${css.content}`}
        id={id}
      >
        {children}
      </section>
      {actions.length > 0 && (
        <div class={`${css.dock} ${isResult ? 'rests-first' : ''}`}>
          {actions.map(({ name, icon, run, price, obstacle, isMain }) => (
            <button
              key={name}
              type="button"
              class={`wide-button ${css.action} ${isMain ? 'main-button' : 'bg-riser'}`}
              {...untilEnd(!run, run)}
            >
              <ButtonText price={price} obstacle={obstacle}>
                {name}
              </ButtonText>
              {icon && <Icon name={icon} />}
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
  /** The description of the cover. */
  alt: string;
  isBig?: boolean;
  /** Shown if there is no cover. */
  instead: ComponentChildren;
  /** Stands between the cover and the title. */
  badge?: ComponentChildren;
  /** Facts below the title. */
  children: ComponentChildren;
}

/** The top of the page: the cover and the title. */
export function WorkHero({ title, cover, alt, isBig, instead, badge, children }: WorkHeroProps) {
  return (
    <section class={`${css.hero} ${isBig ? css.big : ''}`}>
      {cover ? (
        <Cover src={cover} size="var(--cover)" radius={14} alt={alt} class={css.cover} />
      ) : (
        <span class={`${css.cover} ${css.noCover}`}>{instead}</span>
      )}
      {badge && <div class="mb-3">{badge}</div>}
      <h2
        dir="auto"
        class="figure max-w-full break-words text-balance"
        style={{ fontSize: textSize(titleSize(title)) }}
      >
        {title || 'Untitled'}
      </h2>
      {children}
    </section>
  );
}

/** Short titles are large. Even with the longest, the figures below must stay visible. */
function titleSize(title: string): number {
  const { length } = [...title];
  if (length <= 16) return 34;
  return length <= 36 ? 26 : 20;
}
