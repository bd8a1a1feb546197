/*
 * Draws the card on which the artist takes or turns down a slot at tonight's show. The card keeps
 * no state of its own: slot, pressure, songs and nominee mark are read from the career while it is
 * drawn. Both buttons hand the show to evening.tsx, which deals with the answer and with what
 * follows it.
 */
import { AWARD_SHOWS, type AwardShow } from '../../career/awards/award-shows.data';
import { isNightAhead } from '../../career/awards/night/ceremony';
import { _aw } from '../../career/awards/palette';
import { offerModal } from '../../shell/overlays/modal';
import { Icon } from '../../ui/icon';
import { MainButton } from '../../ui/main-button';
import { accept, decline, goOnToCeremony } from './evening';
import { isAnswered, isNominee, setList, slotAt } from './performance';
import css from './performance.module.css';

/** Asks the artist to perform. If they have answered already, the evening goes on with the ceremony. */
export function offerStage(showId: string): void {
  const show = AWARD_SHOWS.find(({ id }) => id === showId);
  // An unknown id or a show that is no longer ahead ends here without a card and without an
  // invitation.
  if (!show || !isNightAhead(show)) return;
  // Accepting and declining set the same mark, so an offer that is opened again after either
  // answer can't be answered twice.
  if (isAnswered(show)) goOnToCeremony(show);
  else offerModal('Performance offer', OfferCard, { show }, () => decline(show));
}

function OfferCard({ show }: { show: AwardShow }) {
  // Buzz decides both values: 1,500 gives index 1, the main-stage showcase with pressure 'Med',
  // and from 2,000 on it stays at the headline slot.
  const [slot, pressure] = slotAt();
  // At most three songs, newest first. Without a released song the list is empty, and the card
  // shows a line of text in its place.
  const songs = setList();
  // The 30 is plain text. It has to change together with PERFORMANCE.energy, which is what the
  // artist really pays.
  const facts = [
    ['30', 'Energy'],
    ['Live', 'Broadcast'],
    [pressure, 'Pressure'],
  ] as const;
  // The fee range below is fixed text too. Its ends are the lowest and the highest fee in TIERS,
  // 15,000 and 50,000.
  return (
    <div class={css.offer} style={{ '--accent': _aw(show.id).accent }}>
      <p class="label text-(--accent)">
        {slot}
        {isNominee(show) && ' · Nominee'}
      </p>
      <div class="mt-1.5 flex items-center gap-3">
        <h3 class="figure min-w-0 flex-1 break-words text-[22px] text-ink leading-[1.04]!">
          Take the stage at
          <br />
          {show.name}
        </h3>
        <Icon name="microphone-lines" class="text-(--accent) text-[26px]" />
      </div>
      <p class="mt-3">A live worldwide broadcast and one chance to create the moment of the night.</p>
      <dl class="mt-4 flex flex-wrap gap-2">
        {facts.map(([value, name]) => (
          <div
            key={name}
            class="flex flex-1 basis-[28%] flex-col-reverse rounded-tile bg-riser px-2 py-2.5 text-center"
          >
            <dt class="small">{name}</dt>
            <dd class="figure text-[19px] text-ink">{value}</dd>
          </div>
        ))}
      </dl>
      <h4 class="label mt-5">Tonight's set</h4>
      <ol class="mt-1">
        {songs.map(({ id, title }, place) => (
          <li key={id} class="flex min-h-9 items-center gap-3 border-line border-b">
            <b class="w-4 text-(--accent)">{place + 1}</b>
            <span dir="auto" class="min-w-0 flex-1 break-words text-ink">
              {title || 'Untitled'}
            </span>
          </li>
        ))}
        {songs.length === 0 && <li class="py-2 text-ink">Your latest original material</li>}
      </ol>
      <p class="mt-4 flex flex-wrap items-baseline justify-between gap-x-3">
        <span class="small">Guaranteed appearance fee</span>
        <b class="figure text-[19px] text-ink">$15K–$50K</b>
      </p>
      <div class="mt-4">
        <MainButton onClick={() => accept(show)}>Accept performance</MainButton>
      </div>
      <button
        type="button"
        class="mt-1 min-h-11 w-full text-[14px] active:opacity-60"
        onClick={() => decline(show)}
      >
        Not tonight
      </button>
    </div>
  );
}
