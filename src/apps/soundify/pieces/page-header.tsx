import type { ComponentChildren } from 'preact';
import { isLetterPicture } from '../../../core/letter-picture';
import { Cover } from '../../../ui/cover';
import { Icon } from '../../../ui/icon';
import { textSize } from '../../../ui/text-size';
import { goToTab } from '../way';
import css from './pieces.module.css';

interface PageHeaderProps {
  title: string;
  /** "photo" fills the header with the artist's picture; "cover" shows a record in front of its own colours. */
  look: 'photo' | 'cover';
  picture?: string | null;
  /** Shown behind everything, instead of the picture. */
  backdrop?: ComponentChildren;
  /** The colour of the background if it isn't taken from the picture. */
  tint?: string;
  /** Shown instead of the plain cover. */
  artwork?: ComponentChildren;
  /** The artwork already contains the title. */
  hidesTitle?: boolean;
  /** Shown above the title. */
  kicker?: ComponentChildren;
  /** Where the arrow leads. Usually to the player's artist page. */
  onBack?: () => void;
  /** Round buttons at the top right. */
  trailing?: ComponentChildren;
  /** Facts below the title. */
  children?: ComponentChildren;
}

export function PageHeader(props: PageHeaderProps) {
  const { title, look, picture, backdrop, tint, artwork, hidesTitle, kicker, onBack, trailing, children } =
    props;
  return (
    <>
      <TopBar title={title} onBack={onBack} trailing={trailing} />
      <header
        class={look === 'photo' ? css.photoHeader : css.coverHeader}
        style={tint && { background: `linear-gradient(${tint}, transparent)` }}
      >
        {backdrop ? (
          <div class={css.backdrop}>{backdrop}</div>
        ) : (
          picture && (
            <img
              src={picture}
              alt=""
              draggable={false}
              class={`${css.backdrop} ${look === 'cover' ? 'picture-glow' : ''} ${isLetterPicture(picture) ? css.letter : ''}`}
            />
          )
        )}
        {look === 'cover' && (
          <div class={css.sleeve}>{artwork ?? <Cover src={picture} size="100%" radius={6} />}</div>
        )}
        {kicker && <p class="relative mb-1 font-[620] text-small">{kicker}</p>}
        <h1
          dir="auto"
          class={hidesTitle ? 'sr-only' : css.pageTitle}
          style={{ fontSize: textSize(sizeOf(title, look)) }}
        >
          {title}
        </h1>
        <div class="relative mt-1 text-ink-2 text-small">{children}</div>
      </header>
    </>
  );
}

/** The bar at the top of the screen. It shows the title as soon as the title on the page has scrolled away. */
function TopBar({
  title,
  onBack = () => goToTab('home'),
  trailing,
}: Pick<PageHeaderProps, 'title' | 'onBack' | 'trailing'>) {
  return (
    <div class={css.topBar}>
      <RoundButton label="Back" icon="chevron-left" onClick={onBack} />
      <b aria-hidden="true" dir="auto" class={css.topTitle}>
        {title}
      </b>
      <span class="ml-auto flex gap-2">{trailing}</span>
    </div>
  );
}

interface RoundButtonProps {
  label: string;
  icon: string;
  onClick?: () => void;
}

export const RoundButton = ({ label, icon, onClick }: RoundButtonProps) => (
  <button type="button" aria-label={label} class={css.round} onClick={onClick}>
    <Icon name={icon} />
  </button>
);

/** The largest text size at which a name fits on two lines. */
function sizeOf({ length }: string, look: PageHeaderProps['look']): number {
  if (look === 'cover') return length > 40 ? 20 : 26;
  if (length > 32) return 28;
  return length > 16 ? 36 : 48;
}
