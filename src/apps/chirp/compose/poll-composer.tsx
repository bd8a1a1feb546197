/*
 * Draws the form for writing a poll and keeps what the player enters in the shared `pollDraft`,
 * not in the component. Each field hands `change` just the part it edits; the live draft then
 * comes back through `useLive` and redraws the form. Post passes that draft to `submitChirpPoll`,
 * which makes the real checks and clears it on success. The one piece of local state remembers
 * whether the last allowed choice was added.
 */
import { useState } from 'preact/hooks';
import { isBlank } from '../../../core/blank';
import { goBack } from '../../../shell/router/path';
import { GrowsWithText } from '../../../ui/growing-field';
import { Icon } from '../../../ui/icon';
import { useLive } from '../../../ui/use-live';
import { ChirpIcon } from '../pieces/chirp-icon';
import { ChirpPage } from '../pieces/chirp-page';
import { PageHeader } from '../pieces/page-header';
import writing from '../pieces/writing.module.css';
import { useCaret } from '../pieces/writing-field';
import { NEW_POLL, pollDraft } from './draft';
import { submitChirpPoll } from './poll';
import css from './poll-composer.module.css';

const ASKED = 'Ask your fans something…';
/**
 * The limit is kept by taking away the add button, as `submitChirpPoll` sets no upper bound. The
 * lower bound comes from the remove button, which is drawn from the third choice on, so two fields
 * remain.
 */
const MOST_CHOICES = 4;
/**
 * Durations in game weeks. The chosen number is added to the current week on posting: in week 10,
 * a choice of 2 closes the poll in week 12.
 */
const WEEKS = [1, 2, 4];

export function PollComposer() {
  // While no draft is stored, the form shows an empty question, two empty choices and one week.
  const draft = useLive(pollDraft) ?? NEW_POLL;
  const { question, choices, weeks } = draft;
  const { change } = pollDraft;
  // With all choices there, the button is gone until the next poll, even if one is removed.
  const [wasFull, setFull] = useState(false);
  // `choices` is still the list from this render, so the new length is counted as one more. With 3
  // choices the sum is 4 and the button goes; with 2 it is 3 and the button stays.
  const add = () => {
    change({ choices: [...choices, ''] });
    setFull(choices.length + 1 === MOST_CHOICES);
  };
  // Affects just the look of the Post button, which can still be pressed. An incomplete poll then
  // gets its explanation from the refusals in `submitChirpPoll`, which also finds duplicate
  // choices that this test doesn't.
  const isComplete = !isBlank(question) && choices.filter((choice) => !isBlank(choice)).length > 1;
  return (
    <ChirpPage>
      <PageHeader
        title={
          <div>
            <h1>Create poll</h1>
            <p>Ask one clear question</p>
          </div>
        }
        way={{ label: 'Back', onClick: goBack }}
        end={
          <span class="flex justify-end pr-1">
            <button
              type="button"
              class={`finger ${writing.post} ${isComplete ? '' : writing.idle}`}
              onClick={() => submitChirpPoll(draft)}
            >
              Post
            </button>
          </span>
        }
      />
      <div class={css.form}>
        <GrowsWithText text={question} placeholder={ASKED} class={css.question}>
          <textarea
            ref={useCaret()}
            id="poll-question"
            rows={1}
            dir="auto"
            maxLength={240}
            placeholder={ASKED}
            value={question}
            aria-label="Your question"
            onInput={({ currentTarget }) => change({ question: currentTarget.value })}
          />
        </GrowsWithText>
        <ul>
          {choices.map((choice, place) => (
            <li key={place}>
              <input
                id={`poll-opt${place + 1}`}
                dir="auto"
                maxLength={80}
                aria-label={`Choice ${place + 1}`}
                placeholder={`Choice ${place + 1}`}
                value={choice}
                onInput={({ currentTarget }) => change({ choices: choices.with(place, currentTarget.value) })}
              />
              {place > 1 && (
                <button
                  // The next choice takes the number of this one. The second half of a double tap must not remove it, too.
                  key={choices.length}
                  type="button"
                  class="rests-first"
                  aria-label={`Remove choice ${place + 1}`}
                  onClick={() => change({ choices: choices.toSpliced(place, 1) })}
                >
                  <Icon name="xmark" />
                </button>
              )}
            </li>
          ))}
        </ul>
        {!wasFull && (
          <button type="button" class={css.add} onClick={add}>
            <ChirpIcon name="plus" size={18} /> Add choice
          </button>
        )}
        <fieldset>
          <legend>Poll duration</legend>
          {WEEKS.map((count) => (
            <button
              key={count}
              type="button"
              aria-pressed={count === weeks}
              onClick={() => change({ weeks: count })}
            >
              {count} game week{count === 1 ? '' : 's'}
            </button>
          ))}
        </fieldset>
        <p class={css.note}>
          Votes are calculated from your active Chirp audience. Results stay on the post after the poll
          closes.
        </p>
      </div>
    </ChirpPage>
  );
}
