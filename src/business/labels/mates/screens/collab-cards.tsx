import { canPay, whyNotPay } from '../../../../common/price';
import { formatCompact } from '../../../../core/format';
import { open } from '../../../../core/page';
import { whyNot } from '../../../../core/refusal';
import { state } from '../../../../core/state';
import { counted } from '../../../../music/catalog/counted';
import { closeModal } from '../../../../shell/overlays/modal';
import { MainButton } from '../../../../ui/main-button';
import { Pill } from '../../../../ui/pill';
import { PlainButton } from '../../../../ui/plain-button';
import { SectionTitle } from '../../../../ui/section-title';
import { Line } from '../../screens/pieces';
import { bandOf, relationWith } from '../../standing';
import { LEAST_RELATION, type Terms } from '../offers';
import { signOffOdds, weeksToAnswer } from '../sign-off';
import { refuseWhileListening } from '../unanswered';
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
          const relation = relationWith(mate);
          const { name, colour } = bandOf('mate', relation);
          const canSing = relation >= LEAST_RELATION.song;
          const canAlbum = relation >= LEAST_RELATION.album;
          const isBusy = canSing ? whyNot(() => refuseWhileListening(mate.name)) : null;
          return (
            <section key={place} class="rounded-tile border border-line bg-stage px-3 pt-1 pb-3">
              <MateRow
                mate={mate}
                line={`${formatCompact(mate.buzz)} buzz`}
                trailing={<Pill dot={colour}>{name}</Pill>}
              />
              <div class="mt-1 grid grid-cols-2 gap-2">
                <Ask
                  isOpen={canSing && !isBusy}
                  name="Feature on Song"
                  onClick={() => open('requestCollabSong', { place })}
                />
                <Ask
                  isOpen={canAlbum && !isBusy}
                  name="Joint Album"
                  onClick={() => open('requestCollabAlbum', { place })}
                />
              </div>
              {isBusy && <p class="small mt-2 text-gold">{isBusy}.</p>}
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

const Ask = ({ isOpen, name, onClick }: { isOpen: boolean; name: string; onClick: () => void }) => (
  <button
    type="button"
    disabled={!isOpen}
    class="min-h-11 rounded-full bg-riser px-2 font-[660] text-[13px] active:opacity-60 disabled:opacity-40"
    onClick={onClick}
  >
    {name}
  </button>
);

/** The price and effect of the record. */
export function Request({ terms }: { terms: Terms }) {
  const { kind, mates, price, buzz, quality, tracks } = terms;
  const mate = state.label.mates[mates[0]!];
  if (!mate) return null;
  const relation = relationWith(mate);
  const isSong = kind === 'song';
  const later = isSong ? Math.min(100, relation + Math.floor(buzz / 500) + 3) : relation;
  const fee = `$${formatCompact(price.cash)}`;
  return (
    <>
      <MateRow
        mate={mate}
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
      <p class="small mt-3">
        {isSong
          ? `${mate.name} gets one more listen before the release: ${Math.round(signOffOdds(later))}% likely to sign off, in ${counted(weeksToAnswer(later), 'week')}. If it's a no, the song stays in the vault and the fee is gone.`
          : `${mate.name} signs off in ${counted(weeksToAnswer(relation), 'week')}. Once it's released, it counts as one album toward your contract.`}
      </p>
      <div class="mt-4 grid gap-2 text-ink">
        <MainButton
          obstacle={canPay(price) ? null : price.cash > state.cash ? 'Insufficient Funds' : whyNotPay(price)}
          onClick={() => open('openCollabNamingStep', { terms })}
        >
          {isSong ? 'Continue — Name Your Track' : 'Continue — Name Your Album'}
        </MainButton>
        <PlainButton onClick={closeModal}>Cancel</PlainButton>
      </div>
    </>
  );
}
