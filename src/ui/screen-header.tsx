import type { ComponentChildren } from 'preact';
import { Icon } from './icon';
import { WholeWords } from './whole-words';

export interface ScreenHeaderProps {
  /** Wrap names that somebody has typed in a `<bdi>`, here and in `line`. */
  title: ComponentChildren;
  /** For a page that has its real headline below, such as an article: this only says where it stands. */
  isMasthead?: boolean;
  /** A few words below the title. */
  line?: ComponentChildren;
  /** It tells how things are going while the player goes on below, so screen readers say what has changed. */
  isNews?: boolean;
  /** For screens with a way back of their own. Otherwise, this leaves room for the frame's arrow. */
  onBack?: () => void;
  /** Says where that way leads. */
  backLabel?: string;
  /** Shows a cross instead of an arrow. A text is used as its label. */
  closes?: boolean | string;
  trailing?: ComponentChildren;
  /** The title stands beside the arrow, because the controls at the end need much room. */
  isLeft?: boolean;
  /** The header doesn't stand at the top of the phone, but below something else. */
  isInside?: boolean;
}

export function ScreenHeader({
  title,
  isMasthead,
  line,
  isNews,
  onBack,
  backLabel = 'Back',
  closes,
  trailing,
  isLeft,
  isInside,
}: ScreenHeaderProps) {
  const Title = isMasthead ? 'p' : 'h1';
  return (
    <header
      class={`screen-header bar-text ${isLeft ? 'screen-header-left' : ''} ${isInside ? '' : 'pt-[max(env(safe-area-inset-top),12px)]'}`}
    >
      <div class={`-ml-3 min-h-11 min-w-11 ${onBack || isInside ? '' : 'way-back-room'}`}>
        {onBack && (
          <button
            type="button"
            aria-label={typeof closes === 'string' ? closes : closes ? 'Close' : backLabel}
            class="sign-button text-ink-2 active:text-ink"
            onClick={onBack}
          >
            <Icon name={closes ? 'xmark' : 'chevron-left'} class={closes ? 'text-[20px]' : 'text-[18px]'} />
          </button>
        )}
      </div>
      <div aria-live={isNews ? 'polite' : undefined} class={`min-w-0 py-1 ${isLeft ? '' : 'text-center'}`}>
        <Title class="title line-clamp-2 text-balance break-words text-[16px] leading-[1.1]">
          {typeof title === 'string' ? <WholeWords>{title}</WholeWords> : title}
        </Title>
        {line && (
          <p class={`small text-balance leading-tight ${isLeft ? 'line-clamp-3' : 'line-clamp-2'}`}>{line}</p>
        )}
      </div>
      <div class="small flex items-center justify-end gap-2">{trailing}</div>
    </header>
  );
}
