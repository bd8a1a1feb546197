import { inLanguage } from '../i18n/in-language';
import { Icon } from './icon';

interface SegmentedTabsProps<Id extends string> {
  /** The count stands behind the name, if it isn't 0. */
  tabs: readonly (readonly [id: Id, label: string, icon?: string, count?: number])[];
  current: Id;
  onChange: (id: Id) => void;
  /** The name of the tabs, for screen readers. */
  label: string;
  /** Something else stands beside them, such as a button. */
  sharesRow?: boolean;
}

/** Two to five tabs. */
export function SegmentedTabs<Id extends string>(props: SegmentedTabsProps<Id>) {
  const { tabs, current, onChange, label, sharesRow } = props;
  const place = tabs.findIndex(([id]) => id === current);
  const names = tabs.map(([, name, , count]) => inLanguage(name) + (count ? ` ${count}` : ''));
  const room = sharesRow ? BESIDE_OTHERS : WHOLE_ROW;
  const inOneLine = names.map(widthOf);
  const widths = sum(inOneLine) > room ? names.map(widthInTwoLines) : inOneLine;
  const isTight = Math.max(...inOneLine) > room / tabs.length;
  const share = (count: number) => sum(widths.slice(0, count)) / sum(widths);

  return (
    <div
      role="tablist"
      aria-label={label}
      class="segmented bar-text"
      style={{ '--tabs': tabs.length, ...(isTight && { '--by-name': 1 }) }}
    >
      {place >= 0 && (
        <span
          class="segmented-thumb"
          style={{ '--place': place, '--before': share(place), '--share': share(place + 1) - share(place) }}
        />
      )}
      {tabs.map(([id, name, icon, count], index) => (
        <button
          key={id}
          type="button"
          role="tab"
          aria-selected={id === current}
          tabIndex={id === current || place < 0 ? 0 : -1}
          class="segmented-tab finger"
          style={{ '--share': share(index + 1) - share(index) }}
          onClick={() => onChange(id)}
        >
          {icon && <Icon name={icon} class="text-[17px]" />}
          <span class="line-clamp-2">
            {name} {count ? <span class="text-violet-light">{count}</span> : null}
          </span>
        </button>
      ))}
    </div>
  );
}

/** So many letters fit into all tabs of a row, on the smallest phone. */
const [WHOLE_ROW, BESIDE_OTHERS] = [42, 20];

const sum = (widths: readonly number[]) => widths.reduce((total, width) => total + width, 0);

/** The approximate width of a name with its padding. */
const widthOf = (name: string): number =>
  [...name].reduce((width, letter) => width + (/[ijlrtf.· ]/.test(letter) ? 0.6 : 1), 1.2);

/** Names break between their words, so that both lines are about as long. */
function widthInTwoLines(name: string): number {
  const words = name.split(' ');
  const broken = words.map((_, at) =>
    Math.max(widthOf(words.slice(0, at).join(' ')), widthOf(words.slice(at).join(' '))),
  );
  return Math.min(...broken);
}
