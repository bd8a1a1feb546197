import type { ComponentChildren } from 'preact';
import { textOrName } from '../../i18n/in-language';
import { closeApp } from '../../shell/phone/open-app';
import { Icon } from '../../ui/icon';
import { SignButton } from '../../ui/sign-button';
import { hasArticle } from './career-facts';
import { way } from './way';
import css from './webpedia.module.css';

/** The bar above every page. Artists without an article have nothing to look up. */
export const Bar = ({ line }: { line?: string }) => (
  <header class={`bar-text ${css.bar}`}>
    <SignButton
      icon="arrow-left"
      label={hasArticle() ? 'Close Webpedia' : 'Back'}
      class="rounded-full text-[15px]"
      onClick={closeApp}
    />
    <p class="flex items-center justify-center gap-2 text-[19px]">
      <span aria-hidden="true" class={css.emblem}>
        W
      </span>
      <span class="grid">
        Webpedia
        {line && <small class="text-[10px] leading-none">{line}</small>}
      </span>
    </p>
    <span class="flex justify-end">
      {hasArticle() && (
        <>
          <SignButton
            icon="magnifying-glass"
            label="Search Webpedia"
            class="rounded-full text-[15px]"
            onClick={() => way.visit('search')}
          />
          <SignButton
            icon="book-open"
            label="Game concepts"
            class="rounded-full text-[15px]"
            onClick={() => way.visit('concepts')}
          />
        </>
      )}
    </span>
  </header>
);

const LONG_TITLE = 24;

/** The name of what the page is about. Long ones are smaller, so that the page itself is still in view. */
export const Title = ({ children, class: place = '' }: { children: string; class?: string }) => (
  <h1 dir="auto" class={`${css.name} ${children.length > LONG_TITLE ? css.longName : ''} ${place}`}>
    {textOrName(children)}
  </h1>
);

interface BackLinkProps {
  name?: string;
  go?: () => unknown;
}

/** Leads to the article about the artist, whichever page led here. */
export const BackLink = ({ name = 'Back', go = () => way.returnTo('artist') }: BackLinkProps) => (
  <button type="button" class={`min-h-11 font-sans text-[14px] ${css.link}`} onClick={() => void go()}>
    <Icon name="arrow-left" /> {name}
  </button>
);

interface WikiPageProps {
  title: string;
  /** In small letters above the title. */
  subtitle?: string;
  /** Another way back, or none. */
  back?: ComponentChildren;
  /** Beside the title. */
  badge?: ComponentChildren;
  children: ComponentChildren;
}

/** All pages behind the article. */
export const WikiPage = ({ title, subtitle, back = <BackLink />, badge, children }: WikiPageProps) => (
  <>
    <Bar />
    <div class={css.article}>
      {back}
      {subtitle && <p class={`mt-2 ${css.kind}`}>{subtitle}</p>}
      <div class={`mb-4 flex items-center gap-3 ${subtitle ? '' : 'mt-2'}`}>
        {badge}
        <Title>{title}</Title>
      </div>
      {children}
    </div>
  </>
);

export const Heading = ({ children }: { children: string }) => <h2 class={css.heading}>{children}</h2>;

/** A link to the screen of the game from which the figures come. */
export const Source = ({ name, go }: { name: string; go: () => unknown }) => (
  <button type="button" class={css.source} onClick={() => void go()}>
    [{name}]
  </button>
);
