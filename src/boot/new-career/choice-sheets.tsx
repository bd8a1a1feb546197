/*
 * Opens the sheets in which the player picks the start year, the starting age and the genre of the
 * new artist. Year and age share `FigureSheet`, which takes a typed number or a quick pick, and
 * the genre has a grid of its own. Every choice goes into the shared draft, and the sheet closes
 * once a choice is accepted.
 */
import { useLayoutEffect, useRef, useState } from 'preact/hooks';
import { isSameGenre, MASTER_GENRES } from '../../data/genres';
import { closeBottomSheet, openSheet } from '../../shell/overlays/sheet';
import { hueOf } from '../../ui/initials';
import { NumberInput } from '../../ui/number-input';
import css from './create.module.css';
import { changeDraft, draft, setCustomAge, setCustomEra } from './draft';

/**
 * Counts up from `first`, with `count` numbers in all: `upFrom(16, 10)` gives 16 to 25, and
 * `upFrom(1960, 91)` ends at 2050.
 */
const upFrom = (first: number, count: number) => Array.from({ length: count }, (_, index) => first + index);
const YEARS = upFrom(1960, 91);
const AGES = upFrom(16, 10);

export function openEraSelector(): void {
  // Read once at opening. The sheet gets this year as a fixed value to start from.
  const { year } = draft.value;
  openSheet('Select Start Year', FigureSheet, {
    prompt: 'Type any year',
    current: year,
    onType: setCustomEra,
    choices: YEARS,
    columns: 4,
    onPick: (year) => changeDraft({ year }),
  });
}

export function openAgeSelector(): void {
  const { startingAge } = draft.value;
  openSheet('Starting Age', FigureSheet, {
    prompt: 'Type any age',
    current: startingAge,
    onType: setCustomAge,
    choices: AGES,
    columns: 5,
    onPick: (startingAge) => changeDraft({ startingAge }),
  });
}

/**
 * What differs between the year sheet and the age sheet.
 */
interface FigureSheetProps {
  prompt: string;
  /**
   * May lie outside `choices`, because the player can type other numbers. No quick pick is marked
   * then.
   */
  current: number;
  /** Returns false if the text isn't valid. */
  onType: (typed: string) => boolean;
  choices: readonly number[];
  columns: number;
  onPick: (choice: number) => void;
}

function FigureSheet({ prompt, current, onType, choices, columns, onPick }: FigureSheetProps) {
  // Typing changes only this local value. The draft stays untouched until "Set" hands the number
  // to `onType` as text, and the sheet stays open if that returns false.
  const [typed, setTyped] = useState<number | null>(current);
  const chosen = useRef<HTMLButtonElement>(null);
  // A layout effect runs before the browser paints, so the long list of years appears with the
  // current one already in the middle. Without a matching choice the ref is null and nothing
  // scrolls.
  useLayoutEffect(() => chosen.current?.scrollIntoView({ block: 'center' }), []);
  return (
    <>
      <div class="list-top pb-0">
        <div class={`flex items-center gap-3 ${css.typed}`}>
          <label class="min-w-0 flex-1">
            <span class="small block">{prompt}</span>
            <NumberInput
              placeholder=""
              class="figure w-full text-[26px] outline-none"
              value={typed}
              onChange={setTyped}
            />
          </label>
          <button type="button" class={css.set} onClick={() => onType(String(typed)) && closeBottomSheet()}>
            Set
          </button>
        </div>
      </div>
      <p class="label mt-2">Quick pick</p>
      <div class="grid gap-2" style={{ gridTemplateColumns: `repeat(${columns}, 1fr)` }}>
        {choices.map((choice) => (
          <button
            key={choice}
            ref={choice === current ? chosen : undefined}
            type="button"
            aria-pressed={choice === current}
            class={css.option}
            onClick={() => {
              // Quick picks skip `onType`, as they come from the fixed list.
              onPick(choice);
              closeBottomSheet();
            }}
          >
            {choice}
          </button>
        ))}
      </div>
    </>
  );
}

export function openGenreSelector(): void {
  openSheet('Select Genre', Genres);
}

/**
 * Stores the genre before closing, like the quick picks.
 */
function selectGenre(genre: string): void {
  changeDraft({ genre });
  closeBottomSheet();
}

function Genres() {
  return (
    <div class="grid grid-cols-2 gap-2">
      {MASTER_GENRES.map((genre) => (
        <button
          key={genre}
          type="button"
          aria-pressed={isSameGenre(genre, draft.value.genre)}
          class={`${css.option} justify-start gap-2.5 px-3.5`}
          onClick={() => selectGenre(genre)}
        >
          <i class={css.genreDot} style={{ '--hue': hueOf(genre) }} />
          {genre}
        </button>
      ))}
    </div>
  );
}
