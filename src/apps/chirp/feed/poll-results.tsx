/*
 * Draws the options of a poll with their share of the votes, then the total and the time left.
 */
import { counted } from '../../../common/counted';
import type { ChirpPoll } from '../../../core/record/chirp';
import { state } from '../../../core/state';
import css from './post.module.css';

export function PollResults({ poll }: { poll: ChirpPoll }) {
  // A poll without a closing week is treated as closing now, so it shows 0 weeks left and never
  // the final results.
  const { options, votes, closeWeek = state.week } = poll;
  const total = votes.reduce((sum, count) => sum + count, 0);
  const left = Math.max(0, closeWeek - state.week);
  // The closing week itself still reads "0 game weeks left". The results are final from the week
  // after.
  const end = state.week > closeWeek ? 'Final results' : `${left} game week${left === 1 ? '' : 's'} left`;
  return (
    <div class={css.poll}>
      <ul>
        {options.map((option, place) => {
          // Votes of 2 and 1 give 67% and 33%. Before the first vote the options share evenly,
          // which also avoids dividing by zero. Each share is rounded alone, so three even options
          // show 33% and add up to 99.
          const share = Math.round(total > 0 ? (100 * (votes[place] ?? 0)) / total : 100 / options.length);
          return (
            <li key={place} style={{ '--share': `${share}%` }}>
              <span dir="auto">{option}</span>
              <b>{share}%</b>
            </li>
          );
        })}
      </ul>
      <p>
        {counted(total, 'vote')} · {end}
      </p>
    </div>
  );
}
