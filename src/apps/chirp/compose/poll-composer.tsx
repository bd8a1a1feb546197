import { canPay } from '../../../common/price';
import { Icon } from '../../../ui/icon';
import { useLive } from '../../../ui/use-live';
import { ChirpIcon } from '../pieces/chirp-icon';
import { ChirpPage } from '../pieces/chirp-page';
import { useCaret } from '../pieces/use-caret';
import { WritingHeader } from '../pieces/writing-header';
import { NEW_POLL, pollDraft } from './draft';
import { submitChirpPoll } from './poll';
import css from './poll-composer.module.css';

const MOST_CHOICES = 4;
const WEEKS = [1, 2, 4];

export function PollComposer() {
  const draft = useLive(pollDraft) ?? NEW_POLL;
  const { question, choices, weeks } = draft;
  const { change } = pollDraft;
  const isComplete = question.trim() !== '' && choices.filter((choice) => choice.trim()).length > 1;
  return (
    <ChirpPage>
      <WritingHeader
        title="Create poll"
        canPost={isComplete && canPay({ activity: 'social' })}
        onPost={() => submitChirpPoll(draft)}
        onCancel={() => pollDraft.set(null)}
      />
      <div class={css.form}>
        <label>
          Ask one clear question
          <textarea
            ref={useCaret()}
            id="poll-question"
            rows={2}
            dir="auto"
            maxLength={240}
            placeholder="Ask your fans something…"
            value={question}
            onInput={({ currentTarget }) => change({ question: currentTarget.value })}
          />
        </label>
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
                  type="button"
                  aria-label={`Remove choice ${place + 1}`}
                  onClick={() => change({ choices: choices.toSpliced(place, 1) })}
                >
                  <Icon name="xmark" />
                </button>
              )}
            </li>
          ))}
        </ul>
        {choices.length < MOST_CHOICES && (
          <button type="button" class={css.add} onClick={() => change({ choices: [...choices, ''] })}>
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
