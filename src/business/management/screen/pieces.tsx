import type { ComponentChildren } from 'preact';
import { capitalised } from '../../../core/format';
import { inBothLanguages } from '../../../i18n/in-language';
import { EmptyState } from '../../../ui/empty-state';
import { Icon } from '../../../ui/icon';
import type { ManagerCategory } from '../record';
import { isFound, managementSearch } from './shown';

/** The icon and colour for each kind of work, or the logo of the app. */
const LOOK: Record<ManagerCategory, { icon: string; colour: string; app?: string }> = {
  promotion: { icon: 'bullhorn', colour: 'var(--color-violet-light)' },
  chirp: { icon: 'comment', colour: 'var(--color-app-chirp)', app: 'chirp' },
  awards: { icon: 'trophy', colour: 'var(--color-gold)' },
  instapic: { icon: 'image', colour: 'var(--color-app-instapic)', app: 'instapic' },
  events: { icon: 'music', colour: 'var(--color-verdict-hit)' },
  cliptok: { icon: 'video', colour: 'var(--color-app-cliptok)', app: 'cliptok' },
};

export const CardTitle = ({ title, badge }: { title: string; badge: string }) => (
  <div class="flex items-baseline justify-between gap-x-3 large-text:flex-wrap">
    <h3 class="font-[700] text-[17px]">{title}</h3>
    <span class="label shrink-0 large-text:shrink">{badge}</span>
  </div>
);

/** The icon for a kind of work. */
export function WorkMark({ category }: { category: ManagerCategory }) {
  const { icon, colour, app } = LOOK[category];
  if (app) return <img src={`assets/apps/${app}.png`} alt="" class="size-[38px] shrink-0 rounded-[11px]" />;
  return (
    <span class="icon-tile icon-tile-tinted" style={{ '--tint': colour }}>
      <Icon name={icon} />
    </span>
  );
}

interface ChoicesProps<Value extends string> {
  label: string;
  choices: readonly (readonly [value: Value, name: string])[];
  chosen: Value;
  onChoose: (value: Value) => void;
  /** All options get the same width. By default, each is as wide as its text. */
  fills?: boolean;
}

/** A choice between two or three options, small enough for the end of a row. */
export function SmallChoice<Value extends string>(props: ChoicesProps<Value>) {
  const { label, choices, chosen, onChoose, fills } = props;
  return (
    <fieldset
      aria-label={label}
      class="flex shrink-0 rounded-full bg-riser large-text:shrink p-[3px] large-text:flex-wrap large-text:rounded-[22px]"
    >
      {choices.map(([value, name]) => (
        <button
          key={value}
          type="button"
          aria-pressed={value === chosen}
          class={`finger rounded-full px-2.5 py-2 font-[640] text-[12px] text-ink-3 leading-tight aria-pressed:bg-violet-deep aria-pressed:text-white ${fills ? 'flex-1' : ''}`}
          onClick={() => onChoose(value)}
        >
          {name}
        </button>
      ))}
    </fieldset>
  );
}

/** Players may type single English words in their own language. */
const inOwnWords = (words: string): readonly string[] =>
  words.split(' ').map((word) => inBothLanguages(capitalised(word)));

/** The cards that match the search, or a message if there are none. A text is a list of English words. */
export function FoundCards({
  cards,
}: {
  cards: readonly (readonly [terms: string | readonly string[], card: ComponentChildren])[];
}) {
  const found = cards.filter(([terms]) =>
    typeof terms === 'string' ? isFound(terms, ...inOwnWords(terms)) : isFound(...terms),
  );
  if (managementSearch.value && found.length === 0) return <NothingFound />;
  return <div class="grid grid-cols-1 gap-2.5">{found.map(([, card]) => card)}</div>;
}

export const NothingFound = () => <EmptyState icon="magnifying-glass" title="No matching results." />;
