import type { RecordLabel } from '../../../data/labels.data';
import { type Concession, MOODS, moodAt } from '../negotiate';
import type { Offer } from '../offer';
import { ANSWERS, GESTURES, GIVEN, OPENING, TAKEN_BACK } from '../reactions.data';
import css from './table.module.css';
import { Visit } from './visit';

/** What the player changed last. */
export type Topic = 'advance' | 'royalty' | `${'give' | 'keep'} ${Concession}`;

function wordsOn({ moodScore }: Offer, topic: Topic | null): string {
  // The player hasn't asked for anything yet, or the negotiation has started again.
  if (moodScore === 0) return OPENING;
  const { name } = moodAt(moodScore);
  if (!topic) return ANSWERS.advance[name];
  if (topic === 'advance' || topic === 'royalty') return ANSWERS[topic][name];
  const [way, concession] = topic.split(' ') as ['give' | 'keep', Concession];
  return (way === 'give' ? GIVEN : TAKEN_BACK)[concession];
}

/** The position of the greed on its bar. The end of the bar is a little beyond the point where the label leaves. */
const placeOf = (greed: number): number => Math.min(100, (100 * greed) / 3.2);

interface OtherSideProps {
  offer: Offer;
  label: RecordLabel;
  topic: Topic | null;
}

/** The label's representative, with their mood, their answer and their patience. */
export function OtherSide({ offer, label, topic }: OtherSideProps) {
  const mood = moodAt(offer.moodScore);
  const posture = MOODS.indexOf(mood);
  return (
    <section class={css.scene} aria-label="Across the table">
      <Visit
        name={label.execName}
        posture={posture}
        colour={mood.colour}
        says={wordsOn(offer, topic)}
        aside={GESTURES[mood.name]}
        table={<Patience greed={offer.moodScore} />}
        class="h-full"
      >
        <p class="label bar-text text-ink-2">{label.execName}</p>
        <p id="deal-mood" class="title text-[25px] leading-none" style={{ color: mood.colour }}>
          {mood.name}
        </p>
      </Visit>
    </section>
  );
}

/** The remaining patience, divided by mood. */
const Patience = ({ greed }: { greed: number }) => (
  <div class={css.patience} aria-hidden="true">
    {MOODS.map((mood, place) => (
      <i
        key={mood.name}
        style={{
          background: mood.colour,
          flexGrow: placeOf(mood.below) - placeOf(MOODS[place - 1]?.below ?? 0),
          opacity: mood === moodAt(greed) ? 1 : 0.34,
        }}
      />
    ))}
    <b style={{ left: `${placeOf(greed)}%` }} />
  </div>
);
