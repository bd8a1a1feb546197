/*
 * Shows the two steps before a record with one label mate gets its name. The picker lists the
 * roster and opens the request for a song or an album with the mate's position. The request card
 * then displays the terms worked out for that choice and hands them on to the naming step. No
 * money is taken on either card. The picker also offers a compilation when the roster is large
 * enough.
 */
import { canPay } from '../../../../common/price';
import { formatCompact, formatMoney } from '../../../../core/format';
import { open } from '../../../../core/page';
import { state } from '../../../../core/state';
import { closeModal } from '../../../../shell/overlays/modal';
import { About } from '../../../../ui/about';
import { MainButton } from '../../../../ui/main-button';
import { Pill } from '../../../../ui/pill';
import { PlainButton } from '../../../../ui/plain-button';
import { SectionTitle } from '../../../../ui/section-title';
import { Line } from '../../screens/pieces';
import { bandOf, relationWith } from '../../standing';
import { LEAST_RELATION, type Terms } from '../offers';
import { MateRow } from './mate';

/** Lets the player choose a label mate and a kind of record. */
export function CollabPicker() {
  const { mates } = state.label;
  return (
    <>
      <p class="text-[14px]">
        The label can broker creative work with roster mates. A song feature adds directly to your
        discography. A joint album is a larger commitment that needs A&R approval.
      </p>
      <div class="mt-3 grid gap-2.5 text-ink">
        {mates.map((mate, place) => {
          // The same limits apply here as when the terms are worked out, so a button is open only
          // where the relationship suffices. At 45, the song is open and the album is closed with
          // a gold hint. At 20, both are closed and the hint changes its colour and text.
          const relation = relationWith(mate);
          const { name, colour } = bandOf('mate', relation);
          const canSing = relation >= LEAST_RELATION.song;
          const canAlbum = relation >= LEAST_RELATION.album;
          return (
            <section key={place} class="rounded-tile border border-line bg-stage px-3 pt-1 pb-3">
              <MateRow
                mate={mate}
                place={place}
                line={`${formatCompact(mate.buzz)} buzz`}
                trailing={<Pill dot={colour}>{name}</Pill>}
              />
              <div class="mt-1 grid grid-cols-2 gap-2">
                <Ask
                  isOpen={canSing}
                  name="Feature on Song"
                  who={mate.name}
                  onClick={() => open('requestCollabSong', { place })}
                />
                <Ask
                  isOpen={canAlbum}
                  name="Joint Album"
                  who={mate.name}
                  onClick={() => open('requestCollabAlbum', { place })}
                />
              </div>
              {!canAlbum && (
                <p class={`small mt-2 ${canSing ? 'text-gold' : 'text-down'}`}>
                  {canSing
                    ? 'Need 60+ relationship for joint album.'
                    : 'Relationship too low for any collab.'}
                </p>
              )}
            </section>
          );
        })}
      </div>
      {mates.length > 1 && (
        <div class="text-ink">
          <SectionTitle title="Full Label Project" />
          <PlainButton
            onClick={() => {
              // Closes the picker before the proposal starts, so that the closing can't hit
              // whatever the proposal opens. The button needs two label mates, which is also the
              // least that a compilation accepts.
              closeModal();
              open('proposeLabelWideAlbum');
            }}
          >
            Propose Label-Wide Compilation
          </PlainButton>
        </div>
      )}
    </>
  );
}

interface AskProps {
  isOpen: boolean;
  name: string;
  who: string;
  onClick: () => void;
}

/**
 * The same two captions repeat for every label mate, so the artist's name goes along to tell the
 * buttons apart.
 */
const Ask = ({ isOpen, name, who, onClick }: AskProps) => (
  <button
    type="button"
    disabled={!isOpen}
    class="min-h-11 rounded-full bg-riser px-2 font-[660] text-[13px] active:opacity-60 disabled:opacity-40"
    onClick={onClick}
  >
    {name}
    <About>{who}</About>
  </button>
);

/** The price and effect of the record. */
export function Request({ terms }: { terms: Terms }) {
  const { kind, mates, price, buzz, quality, tracks } = terms;
  // Terms for a song or a joint album hold exactly one position. If nobody stands there any more,
  // the card stays empty.
  const place = mates[0]!;
  const mate = state.label.mates[place];
  if (!mate) return null;
  const relation = relationWith(mate);
  // Every other kind gets the album layout. It shows tracks and the royalty split instead of a
  // quality bonus, which is 0 in the terms of an album.
  const isSong = kind === 'song';
  // The amount comes from the terms and isn't worked out again. At tier 2 with a mate of 1,000
  // buzz, a song costs 6,400 and an album 20,000. If the player can't pay it, the main button is
  // disabled and says so.
  const fee = formatMoney(price.cash);
  return (
    <>
      <MateRow
        mate={mate}
        place={place}
        square={!isSong}
        line={
          isSong
            ? `${formatCompact(mate.buzz)} buzz • Rel: ${Math.round(relation)}%`
            : `${formatCompact(mate.buzz)} buzz • ${tracks} tracks planned`
        }
      />
      <section class="mt-3 grid gap-2 rounded-tile bg-riser p-3.5 text-ink">
        <Line name={isSong ? 'Label broker fee' : 'Production cost'}>{fee}</Line>
        <Line name="Buzz boost" tone="up">
          +{formatCompact(buzz)}
        </Line>
        {isSong ? (
          <Line name="Quality bonus" tone="up">
            +{quality} pts
          </Line>
        ) : (
          <>
            <Line name="Tracks">{tracks} songs</Line>
            <Line name="Royalty split">50/50</Line>
          </>
        )}
      </section>
      <div class="mt-4 grid gap-2 text-ink">
        <MainButton disabled={!canPay(price)} onClick={() => open('openCollabNamingStep', { terms })}>
          {!canPay(price)
            ? 'Insufficient Funds'
            : isSong
              ? 'Continue — Name Your Track'
              : 'Continue — Name Your Album'}
        </MainButton>
        <PlainButton onClick={closeModal}>Cancel</PlainButton>
      </div>
    </>
  );
}
