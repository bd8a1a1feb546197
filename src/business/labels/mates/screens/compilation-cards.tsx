/*
 * Presents the answers of label mates to a compilation proposed by the player. If nobody agreed, a
 * plain empty state is enough; otherwise the proposal lists who is in, what the record costs and
 * whether it has too few or too many tracks. All figures come from the `Terms` handed in, and
 * nothing is paid here: the main button passes the same terms on to the naming step. The block of
 * sums also serves the record page.
 */
import { canPay } from '../../../../common/price';
import { formatCompact, formatMoney } from '../../../../core/format';
import { open } from '../../../../core/page';
import { state } from '../../../../core/state';
import { inSense } from '../../../../i18n/in-language';
import { getProjectConstraints } from '../../../../music/catalog/track-range';
import { closeModal } from '../../../../shell/overlays/modal';
import { EmptyState } from '../../../../ui/empty-state';
import { MainButton } from '../../../../ui/main-button';
import { Pill } from '../../../../ui/pill';
import { PlainButton } from '../../../../ui/plain-button';
import { Line } from '../../screens/pieces';
import { relationWith } from '../../standing';
import { MOST_TRACKS, type Terms } from '../offers';
import { MateRow } from './mate';

export const NobodyIsIn = () => (
  <EmptyState icon="users-slash" title="Nobody's In">
    None of your label mates agreed. Better relationships improve the chances.
  </EmptyState>
);

/** The label mates who want to join a compilation, and its price. */
export function CompilationProposal({ proposal }: { proposal: Terms }) {
  const { mates, title, price, tracks } = proposal;
  return (
    <>
      <h3 class="label">Artist Decisions</h3>
      <div class="mt-1">
        {state.label.mates.map((mate, place) => {
          // `mates` holds places on the roster, not names, so the index is compared: `[0, 2]`
          // marks the first and third rows as in. The places only mean the same people while the
          // roster keeps its order.
          const isIn = mates.includes(place);
          return (
            <MateRow
              key={place}
              mate={mate}
              place={place}
              line={`Relationship: ${Math.round(relationWith(mate))}%`}
              trailing={
                <Pill dot={isIn ? 'var(--color-up)' : 'var(--color-ink-3)'}>
                  {isIn ? 'In' : inSense('Pass', 'stays out')}
                </Pill>
              }
            />
          );
        })}
      </div>
      <section class="mt-3 rounded-tile bg-riser p-3.5 text-ink">
        <h3 class="label">Proposed Album</h3>
        <p class="title mt-1 mb-3 break-words">"{title}"</p>
        <CompilationSums sums={proposal} />
      </section>
      <p class="small mt-3">
        Each artist contributes 2 tracks. Royalties are split equally among all participants. Counts as one
        album obligation.
      </p>
      <TooFew tracks={tracks} />
      <div class="mt-4 grid gap-2 text-ink">
        <MainButton
          disabled={!canPay(price)}
          onClick={() => open('openCollabNamingStep', { terms: proposal })}
        >
          {canPay(price) ? `Greenlight — ${formatMoney(price.cash)}` : 'Insufficient Funds'}
        </MainButton>
        <PlainButton onClick={closeModal}>Cancel</PlainButton>
      </div>
    </>
  );
}

/**
 * Just the four fields that the sums read, so that a caller without full terms can use them too.
 */
type Sums = Pick<Terms, 'mates' | 'tracks' | 'price' | 'buzz'>;

/**
 * The player isn't among `mates`, hence the one added: three places give "4 (incl. you)".
 */
export const CompilationSums = ({ sums: { mates, tracks, price, buzz } }: { sums: Sums }) => (
  <div class="grid gap-2">
    <Line name="Artists joining">{mates.length + 1} (incl. you)</Line>
    <Line name="Total tracks">{tracks}</Line>
    <Line name="Production cost">{formatMoney(price.cash)}</Line>
    <Line name="Buzz boost" tone="up">
      +{formatCompact(buzz)}
    </Line>
  </div>
);

/** Warns that the compilation is too short to be released. */
function TooFew({ tracks }: { tracks: number }) {
  const { min } = getProjectConstraints('Label Compilation');
  // Tracks over the limit don't count, so both warnings below speak of what would really fit on
  // the record.
  const made = Math.min(tracks, MOST_TRACKS);
  // Were the minimum 10, then 6 tracks would ask for 4 more songs.
  if (made < min) {
    return (
      <p class="small mt-2 text-gold">
        You can't release a compilation with fewer than {min} tracks. You'd have to add {min - made} of your
        songs.
      </p>
    );
  }
  // The two numbers differ only when the limit has cut some tracks off.
  return tracks > made ? <p class="small mt-2 text-gold">There's only room for {made} tracks.</p> : null;
}
