/*
 * Asks for mood, word and style in a sheet, then has lyrics written and paid for. The wish lives
 * in the component until GENERATE is tapped. `generateCustomAiLyrics` then puts the text into the
 * session, and `onWritten` only tells the page that opened the sheet.
 */
import { useState } from 'preact/hooks';
import { state } from '../../../core/state';
import { inSense } from '../../../i18n/in-language';
import { sentence } from '../../../i18n/sentence';
import { closeBottomSheet } from '../../../shell/overlays/sheet';
import { Chip } from '../../../ui/chip';
import { closeKeyboard } from '../../../ui/growing-field';
import { MainButton } from '../../../ui/main-button';
import { FIELD } from '../../../ui/text-field';
import { MOODS, STYLES } from './choices';
import { ASSISTANT, generateCustomAiLyrics, type LyricWish } from './lyrics';

/** Writes lyrics to the player's wishes. */
export function LyricAssistant({ onWritten }: { onWritten: () => void }) {
  // Mood and style start with a valid choice, so the wish can be used at once. An empty word is
  // allowed and is replaced by the verse's own.
  const [wish, setWish] = useState<LyricWish>({ mood: 'Heartbroken', word: '', style: 'Simple' });
  const generate = () => {
    // Comes first because it throws when the money is short or the pad is full. The two calls
    // below are then skipped: the sheet stays open with the wish in it, and the page shows no
    // waiting.
    generateCustomAiLyrics(wish);
    closeBottomSheet();
    onWritten();
  };
  return (
    <>
      <Choice
        name="Vibe / Mood"
        options={MOODS}
        chosen={wish.mood}
        onChoose={(mood) => setWish({ ...wish, mood })}
      />
      <label class="block">
        <span class="small">Must Include (Name/Word)</span>
        <input
          type="text"
          dir="auto"
          maxLength={60}
          autocomplete="off"
          enterkeyhint="done"
          placeholder={sentence`e.g. ${state.name}, New York, Baby`}
          class={FIELD}
          value={wish.word}
          onInput={({ currentTarget }) => setWish({ ...wish, word: currentTarget.value })}
          onKeyDown={closeKeyboard}
        />
      </label>
      <Choice
        name={inSense('Writing Style', 'of English lyrics')}
        options={STYLES}
        chosen={wish.style}
        onChoose={(style) => setWish({ ...wish, style })}
      />
      <p class="mt-1 flex items-baseline justify-between">
        Cost <span class="figure text-[19px]">${ASSISTANT.cash}</span>
      </p>
      <MainButton onClick={generate}>GENERATE</MainButton>
    </>
  );
}

/**
 * `Id` ties the three together: `chosen` and the id given to `onChoose` must be keys of `options`.
 */
interface ChoiceProps<Id extends string> {
  name: string;
  options: Record<Id, string>;
  chosen: Id;
  onChoose: (id: Id) => void;
}

/**
 * A row of chips of which one is on. The chips follow the order of the keys in `options`. The cast
 * is needed because `Object.keys` returns plain strings.
 */
function Choice<Id extends string>({ name, options, chosen, onChoose }: ChoiceProps<Id>) {
  return (
    <fieldset>
      <legend class="small mb-1.5">{name}</legend>
      <div class="flex flex-wrap gap-2">
        {(Object.keys(options) as Id[]).map((id) => (
          <Chip key={id} isOn={id === chosen} onClick={() => onChoose(id)}>
            {options[id]}
          </Chip>
        ))}
      </div>
    </fieldset>
  );
}
