import { formatMoney } from '../../../core/format';
import type { LabelDecision, OwnedLabel, RosterArtist } from '../../../core/record/own-label';
import { whyNot } from '../../../core/refusal';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { closeModal } from '../../../shell/overlays/modal';
import { Avatar } from '../../../ui/avatar';
import { SheetRow } from '../../../ui/sheet-row';
import { isLastCall } from '../contracts';
import {
  type Answer,
  artistNamed,
  checkAnswer,
  decisionWith,
  feeOf,
  isFirstAdvised,
  lblResolve,
} from '../inbox';
import { InLabelColours, MoodWord } from './room';

/** One decision. Each answer says what it costs, how likely it works, and what it does to the mood. */
export function DecisionCard({ id }: { id: string }) {
  const label = state.ownedLabel;
  const decision = label && decisionWith(label, id);
  if (!decision) return <p class="text-ink-2">That's off your desk.</p>;
  const artist = artistNamed(label, decision.artist);
  return (
    <InLabelColours label={label}>
      {artist && (
        <div class="mb-4 flex items-center gap-3">
          <Avatar name={artist.name} picture={artist.img} size={64} />
          <p class="min-w-0">
            <b class="block truncate text-[17px] text-ink">{artist.name}</b>
            <span class="small">
              <MoodWord mood={artist.mood} /> · {sentence`${Math.floor(artist.mood)}% morale`}
            </span>
          </p>
        </div>
      )}
      {decision.body.split('\n').map((paragraph) => (
        <p key={paragraph} class="mb-3 text-ink-2">
          {paragraph}
        </p>
      ))}
      {decision.kind === 'expiry' && (
        <p class="mb-3 text-gold">If they say no, they leave at once, and the money is gone.</p>
      )}
      <div class="divide-y divide-line">
        {answersTo(decision, artist).map(([answer, name, line]) => (
          <SheetRow
            key={answer}
            value={name}
            line={line}
            tone={answer === 'a' && isFirstAdvised(label, decision) ? 'action' : undefined}
            obstacle={whyNot(() => checkAnswer(decision, answer))}
            onClick={() => resolve(label, id, answer)}
          />
        ))}
      </div>
    </InLabelColours>
  );
}

function resolve(label: OwnedLabel, id: string, answer: Answer): void {
  lblResolve(label, id, answer);
  closeModal();
}

type Option = readonly [answer: Answer, name: string, line: string];

function answersTo(decision: LabelDecision, artist: RosterArtist | undefined): Option[] {
  const { kind, optA = 'Yes', optB = 'No', odds, oddsB } = decision;
  const price = (answer: Answer) => formatMoney(feeOf(decision, answer));
  switch (kind) {
    case 'expiry':
      return [
        ['a', sentence`Standard extension • ${price('a')}`, sentence`${odds ?? 0}% chance they sign`],
        ['b', sentence`Improved terms • ${price('b')}`, sentence`+5% to them • ${oddsB ?? 0}% chance`],
        artist && !isLastCall(artist)
          ? ['c', 'Not now', 'They stay until their contract ends or their advance is earned back.']
          : ['c', 'Let the contract lapse', 'They leave now. You keep their records.'],
      ];
    case 'raise':
      return [
        ['a', optA, '+25% morale. Their share grows for good.'],
        ['b', optB, '−30% morale. An unhappy artist may refuse to record.'],
      ];
    case 'poach':
      return [
        ['a', optA, sentence`${price('a')}, earned back like an advance · +30% morale`],
        ['b', optB, '−3 prestige. You keep their records.'],
      ];
    case 'heat':
      return [
        ['a', optA, '−45% Heat'],
        ['b', optB, '+15% Heat'],
      ];
    default:
      return [
        ['a', optA, ''],
        ['b', optB, ''],
      ];
  }
}
