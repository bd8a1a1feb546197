/*
 * Tells the player which dated releases the label must hear first, once as a note in the contract
 * and once as a list after signing. Both parts get their works from datedBefore and draw nothing
 * if there are none. The list pitches through pitchItemToLabel, which marks a work as pending and
 * so turns its button into a status.
 */
import { effort, inOneLine, whyNotPay } from '../../../common/price';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { datedBefore } from '../../../music/release/held';
import { untilRelease } from '../../../music/release/release-date';
import { Cover } from '../../../ui/cover';
import { Pill } from '../../../ui/pill';
import { SheetRow } from '../../../ui/sheet-row';
import { LABEL_PITCH, pitchItemToLabel } from '../review';

/** Warns in the contract that existing release dates will need the label's approval. */
export function DatedWorksNote({ label }: { label: string }) {
  // One work is named and the rest are counted: three works read as the first title “and 2 more”.
  const [first, ...others] = datedBefore();
  if (!first) return null;
  return (
    <p class="small mt-4">
      {others.length === 0
        ? sentence`“${first.title}” has a date.`
        : sentence`“${first.title}” and ${others.length} more have a date.`}{' '}
      {sentence`Once you've signed, you can't release anything until ${label} has heard it and said yes.`}
    </p>
  );
}

/** The same after signing, with a button to get the approval. */
export function DatedWorks() {
  const works = datedBefore();
  if (works.length === 0) return null;
  return (
    <section class="mt-2 rounded-tile border border-violet p-3.5 text-start text-ink">
      <h3 class="label">They want to hear this first</h3>
      <p class="small mt-1.5">
        {works.length === 1
          ? sentence`It keeps its date if ${state.label.name} says yes in time.`
          : sentence`These keep their dates if ${state.label.name} says yes in time.`}
      </p>
      {works.map((work) => {
        const { id, title, coverArt, approvalStatus } = work;
        // Only projects have a songs field. The kind must be right, because pitchItemToLabel looks
        // up the id among songs or among projects depending on it.
        const kind = 'songs' in work ? 'project' : 'song';
        // Every status but pending leaves the button in place, so a rejected work can be pitched
        // again for another 10 energy. The reason why the player can't pay is left out while a
        // work is pending, since there is nothing to pay for then.
        const isPitched = approvalStatus === 'pending';
        return (
          <SheetRow
            key={id}
            picture={<Cover src={coverArt} size={44} />}
            value={<bdi>{title}</bdi>}
            line={`Out ${untilRelease(work)}`}
            obstacle={isPitched ? null : whyNotPay(LABEL_PITCH)}
            trailing={
              isPitched ? (
                <Pill dot="var(--color-gold)">Under Review</Pill>
              ) : (
                <Pill icon="headphones" onClick={() => pitchItemToLabel(kind, id)}>
                  {inOneLine('Pitch', effort(LABEL_PITCH.energy))}
                </Pill>
              )
            }
          />
        );
      })}
    </section>
  );
}
