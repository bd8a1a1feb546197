import type { RecordLabel } from '../../../data/labels.data';
import { type Concession, MOODS, moodAt } from '../negotiate';
import type { Offer } from '../offer';
import { ANSWERS, GESTURES, GIVEN, OPENING, TAKEN_BACK } from '../reactions.data';
import { officeOf, Person } from './executive';
import css from './table.module.css';

/** What was spoken of last. */
export type Topic = 'advance' | 'royalty' | `${'give' | 'keep'} ${Concession}`;

function wordsOn({ moodScore }: Offer, topic: Topic | null): string {
  // Nothing was asked for yet, or the talks have begun anew.
  if (moodScore === 0) return OPENING;
  const { name } = moodAt(moodScore);
  if (!topic) return ANSWERS.advance[name];
  if (topic === 'advance' || topic === 'royalty') return ANSWERS[topic][name];
  const [way, concession] = topic.split(' ') as ['give' | 'keep', Concession];
  return (way === 'give' ? GIVEN : TAKEN_BACK)[concession];
}

/** Where the greed stands on the bar, which ends a little beyond the point of no return. */
const placeOf = (greed: number): number => Math.min(100, (100 * greed) / 3.2);

interface SceneProps {
  offer: Offer;
  label: RecordLabel;
  topic: Topic | null;
}

/** The other side of the table: how they take it, what they say, and how much patience is left. */
export function Scene({ offer, label, topic }: SceneProps) {
  const mood = moodAt(offer.moodScore);
  const posture = MOODS.indexOf(mood);
  return (
    <section
      class={css.scene}
      style={{ '--mood': mood.colour, backgroundImage: officeOf(label.execName) }}
      aria-label="Across the table"
    >
      <div class={css.light} />
      <div class={css.seat}>
        <Person name={label.execName} posture={posture} />
      </div>
      <div class="relative" aria-live="polite">
        <p class="label text-ink-2">{label.execName} is</p>
        <p id="deal-mood" class={`title ${css.mood}`}>
          {mood.name}
        </p>
        <p class={css.said}>“{wordsOn(offer, topic)}”</p>
        <p class="small">{GESTURES[mood.name]}.</p>
      </div>
      <div class={css.table}>
        <div class={css.patience} aria-hidden="true">
          {MOODS.map(({ name, below, colour }, place) => (
            <i
              key={name}
              style={{
                background: colour,
                flexGrow: placeOf(below) - placeOf(MOODS[place - 1]?.below ?? 0),
                opacity: place === posture ? 1 : 0.34,
              }}
            />
          ))}
          <b style={{ left: `${placeOf(offer.moodScore)}%` }} />
        </div>
      </div>
    </section>
  );
}
