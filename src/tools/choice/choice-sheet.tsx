/*
 * Shows options in a sheet with a search field, and hands over the chosen values when Done is
 * tapped. The sheet works on a choice of its own: taps change only that, and `onDone` hears of it
 * once, at the end. Without `several` a tap replaces the choice; with it, `toggled` decides what
 * the tap leads to.
 */
import type { ComponentChildren } from 'preact';
import { useMemo, useState } from 'preact/hooks';
import { searchedBy } from '../../common/search';
import { inSense, textOrName } from '../../i18n/in-language';
import { closeBottomSheet, openWholeSheet } from '../../shell/overlays/sheet';
import { EmptyState } from '../../ui/empty-state';
import { LongList } from '../../ui/long-list';
import { MainButton } from '../../ui/main-button';
import { RowText } from '../../ui/row-text';
import { SearchField } from '../../ui/search-field';
import { Tick } from '../../ui/tick';
import { type Several, toggled } from './several';

/**
 * `value` has to be unique within a list, because it is both the key of the row and what marks an
 * option as chosen.
 */
export interface Option {
  value: string;
  label: string;
  /** A few words below the label. */
  line?: string;
  /**
   * A function, so that a picture is made only when its row or field is drawn.
   */
  picture?: () => ComponentChildren;
}

/** Options that are stored by their English name. A word that means something else here has a `sense`. Call it while you draw. */
export const optionsOf = (names: readonly string[], sense?: string): Option[] =>
  names.map((name) => ({ value: name, label: sense ? inSense(name, sense) : name }));

interface ChoiceProps {
  options: readonly Option[];
  chosen: readonly string[];
  /** Lets the player choose several. */
  several?: Several;
  /** Above the options: what they are good for. */
  line?: string;
  onDone: (chosen: readonly string[]) => void;
}

export const openChoice = (title: string, props: ChoiceProps): void => openWholeSheet(title, Choice, props);

function Choice({ options, chosen: before, several, line, onDone }: ChoiceProps) {
  const [search, setSearch] = useState('');
  // `before` is only the starting point; a later change of the prop doesn't reach this state.
  const [chosen, choose] = useState(before);
  // The labels as the player reads them, in the order of `options`. They are kept between draws,
  // so typing in the search doesn't look them up again while the list is the same one.
  const shown = useMemo(() => options.map(({ label }) => textOrName(label)), [options]);
  const finds = searchedBy(search);
  // The filter runs over the full `options`, not over earlier finds, so `place` points at the
  // matching entry of `shown`. The search gets both the stored and the displayed label.
  const found = options.filter(({ label }, place) => finds(label, shown[place]));
  // The sheet closes before the answer goes out, so whatever `onDone` opens comes after the
  // closing.
  const finish = () => {
    closeBottomSheet();
    onDone(chosen);
  };
  // When no more can be chosen, `toggled` throws before `choose` is called, so the choice stays as
  // it was. In single choice, a tap on the chosen option keeps it.
  const tap = (value: string) => choose(several ? toggled(chosen, value, several) : [value]);
  // The search text is the list's key, so a new search builds the list afresh instead of keeping
  // the state of the old one.
  return (
    <>
      {line && <p class="small">{line}</p>}
      <SearchField label="Search" value={search} onInput={setSearch} />
      {found.length === 0 && <EmptyState icon="magnifying-glass" title="No matching choices." />}
      <LongList
        key={search}
        items={found}
        rowHeight={60}
        keyOf={({ value }) => value}
        label="Choices"
        row={(option) => (
          <OptionRow
            option={option}
            isOn={chosen.includes(option.value)}
            isOneOfSeveral={several !== undefined}
            onClick={() => tap(option.value)}
          />
        )}
      />
      <div class="sheet-dock sheet-dock-over-list">
        <p class="small mb-2.5 text-center">{countOf(chosen, several)}</p>
        <MainButton onClick={finish}>Done</MainButton>
      </div>
    </>
  );
}

/**
 * Two of at most five read "2 / 5 selected". If the value that stands alone is chosen, a count
 * would say nothing, so words replace it.
 */
function countOf(chosen: readonly string[], several: Several | undefined): string {
  if (!several) return chosen.length > 0 ? 'Selected' : 'Choose one';
  const isAlone = several.alone !== undefined && chosen.includes(several.alone);
  return isAlone ? 'Automatic rotation' : `${chosen.length} / ${several.most} selected`;
}

interface OptionRowProps {
  option: Option;
  isOn: boolean;
  isOneOfSeveral: boolean;
  onClick: () => void;
}

/**
 * The tick is square where several can be chosen, which tells the two kinds of list apart.
 */
function OptionRow({ option, isOn, isOneOfSeveral, onClick }: OptionRowProps) {
  const { label, line, picture } = option;
  return (
    <div class="relative flex h-full items-center gap-3">
      {picture?.()}
      <RowText isPressed={isOn} onClick={onClick}>
        <span dir="auto" class="line-clamp-2 break-words text-left font-[640] leading-[1.25]">
          {textOrName(label)}
        </span>
        {line && <span class="small block truncate">{line}</span>}
      </RowText>
      <Tick isOn={isOn} isSquare={isOneOfSeveral} />
    </div>
  );
}
