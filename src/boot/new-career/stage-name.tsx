import css from './create.module.css';
import { nameType } from './name-type';

const LONGEST = 120;

/** The stage name as it is printed, and typed, on the sleeve. It grows downwards where one line is not enough. */
export function StageName({ name, onChange }: { name: string; onChange: (name: string) => void }) {
  const { size, stretch, ems } = nameType(name || 'Artist name');
  return (
    <div class={css.stageName} style={{ '--size': `${size}px`, '--stretch': `${stretch}%`, '--ems': ems }}>
      {/* Gives the field its height. */}
      <span aria-hidden="true" dir="auto">
        {name || 'Artist name'}{' '}
      </span>
      <textarea
        id="input-name"
        rows={1}
        dir="auto"
        maxLength={LONGEST}
        placeholder="Artist name"
        aria-label="Artist name"
        autocomplete="off"
        autocapitalize="words"
        spellcheck={false}
        enterkeyhint="done"
        value={name}
        onInput={({ currentTarget }) => onChange(currentTarget.value.replace(/\s*\n\s*/g, ' '))}
        onKeyDown={closeKeyboard}
      />
    </div>
  );
}

/** A name has one line. While a word is being composed, Enter only confirms it. */
export function closeKeyboard(event: KeyboardEvent): void {
  if (event.key !== 'Enter' || event.isComposing) return;
  event.preventDefault();
  (event.currentTarget as HTMLElement).blur();
}
