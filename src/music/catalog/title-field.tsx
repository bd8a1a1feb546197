/*
 * Edits a title that the parent holds: typed and drawn titles both leave through `onChange` and
 * return as `title`. The component itself remembers just the last drawn idea. While the two are
 * equal, it announces the idea to screen readers and warns if the catalog already has it. A title
 * that differs from the idea gets no warning.
 */
import { useState } from 'preact/hooks';
import { state } from '../../core/state';
import { ideaForTitle } from '../../data/titles';
import { GrowingField } from '../../ui/growing-field';
import { Icon } from '../../ui/icon';
import { textSize } from '../../ui/text-size';

interface TitleFieldProps {
  work: 'song' | 'album';
  title: string;
  onChange: (title: string) => void;
  label: string;
  placeholder: string;
  id: string;
  isCentred?: boolean;
  /** Opens the search for a real song or album to start from. */
  onRealOne?: () => void;
}

/** The field for a title, with a button for ideas. */
export function TitleField(props: TitleFieldProps) {
  const { work, title, onChange, label, placeholder, id, isCentred, onRealOne } = props;
  const [idea, setIdea] = useState('');
  // Both calls need the same string: `isTaken` and the status text compare `title` with `idea`, so
  // they react once the parent has passed the draw back.
  const draw = () => {
    const drawn = ideaForTitle(work);
    setIdea(drawn);
    onChange(drawn);
  };
  // The cheap comparisons run first, so the catalog is searched just while a drawn idea stands
  // unchanged.
  const isTaken = idea !== '' && idea === title && catalogHasTitle(title, work);
  return (
    <div class={isCentred ? 'text-center [&_textarea]:text-center' : ''}>
      <GrowingField
        id={id}
        class="pt-1.5 pb-2 font-[760] leading-[1.12] tracking-[-0.02em] [font-stretch:112%] [&_textarea]:placeholder:text-ink-3"
        style={{ fontSize: textSize(titleSize(title)) }}
        label={label}
        placeholder={placeholder}
        required
        isReplaced={title === idea}
        value={title}
        onChange={onChange}
      />
      <p class={`flex flex-wrap items-center gap-x-3 gap-y-3.5 ${isCentred ? 'justify-center' : ''}`}>
        <button type="button" class="finger small active:text-ink" onClick={draw}>
          <Icon name="dice" class="mr-1.5" />
          Another idea
        </button>
        <span role="status" dir="auto" class="sr-only">
          {title === idea && idea}
        </span>
        {onRealOne && (
          <button type="button" class="finger small active:text-ink" onClick={onRealOne}>
            <Icon name="magnifying-glass" class="mr-1.5" />A real {work}
          </button>
        )}
        {isTaken && (
          <span id={`${id}-random-note`} class="small text-verdict-modest">
            Already in your catalog
          </span>
        )}
      </p>
    </div>
  );
}

/** The font size in pixels. Long titles are smaller, so that they need few lines. */
export function titleSize(title: string): number {
  // Spreading counts code points, not UTF-16 units, so 🔥 counts as 1, not 2. A title of 14 gets 27
  // pixels, one of 15 gets 22.
  const { length } = [...title];
  if (length <= 14) return 27;
  if (length <= 28) return 22;
  return length <= 60 ? 18 : 15;
}

function catalogHasTitle(title: string | undefined, kind: 'song' | 'album'): boolean {
  const wanted = plain(title);
  const catalog = kind === 'album' ? state.projects : state.songs;
  // Without the first check, a blank title would match any work whose own title is missing or
  // blank.
  return wanted !== '' && catalog.some((work) => plain(work.title) === wanted);
}

const plain = (title: string | undefined): string => (title ?? '').trim().toLowerCase();
