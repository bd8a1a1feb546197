import type { ComponentChildren } from 'preact';
import { isLetterPicture } from '../../../core/letter-picture';
import { Cover } from '../../../ui/cover';
import { PictureBar } from '../../../ui/picture-bar';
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
  const { title, look, picture, backdrop, tint, artwork, hidesTitle, kicker, trailing, children } = props;
  const { onBack = () => goToTab('home') } = props;
  return (
    <>
      <PictureBar title={title} onBack={onBack} class={css.topBar}>
        {trailing}
      </PictureBar>
      <header
        class={look === 'photo' ? css.photoHeader : css.coverHeader}
        style={tint && { background: `linear-gradient(${tint}, transparent)` }}
      >
        {backdrop ? (
          <div class={`fills-frame ${css.backdrop}`}>{backdrop}</div>
        ) : (
          picture && (
            <img
              src={picture}
              alt=""
              draggable={false}
              class={`fills-frame ${css.backdrop} ${look === 'cover' ? 'picture-glow' : ''} ${isLetterPicture(picture) ? css.letter : ''}`}
            />
          )
        )}
        {look === 'cover' && (
          <div class={css.sleeve}>{artwork ?? <Cover src={picture} size="100%" radius={6} />}</div>
        )}
        {kicker && <p class="relative mb-1 font-[620] text-small">{kicker}</p>}
        <h1
          dir="auto"
          // Also hidden, it stands where the title is, because the bar follows it.
          class={hidesTitle ? 'sr-only relative!' : `line-clamp-4 ${css.pageTitle}`}
          style={{ fontSize: textSize(sizeOf(title, look)) }}
        >
          {title}
        </h1>
        <div class="relative mt-1 text-ink-2 text-small">{children}</div>
      </header>
    </>
  );
}

/** The largest text size at which a name fits on two lines. */
function sizeOf({ length }: string, look: PageHeaderProps['look']): number {
  if (look === 'cover') return length > 40 ? 20 : 26;
  if (length > 32) return 28;
  return length > 16 ? 36 : 48;
}
