/*
 * Lists the label mates and leads on to what can be done with them: open a profile, refer a new
 * artist, or propose a compilation. Everything is read from `state.label` when the page is drawn.
 * Each action goes through `leaving`, which opens the label's page before the action runs. A mate
 * is passed on by their place in the list, not by name.
 */
import { formatCompact } from '../../../../core/format';
import { open } from '../../../../core/page';
import { whyNot } from '../../../../core/refusal';
import { state } from '../../../../core/state';
import { inSense } from '../../../../i18n/in-language';
import { EmptyState } from '../../../../ui/empty-state';
import { FigureTile } from '../../../../ui/figure-tile';
import { Page } from '../../../../ui/page';
import { Pill } from '../../../../ui/pill';
import { PlainButton } from '../../../../ui/plain-button';
import { SectionTitle } from '../../../../ui/section-title';
import { relationWith } from '../../standing';
import { checkScouting } from '../scouting';
import { MateRow } from './mate';

/**
 * The same threshold at which `weeksToAnswer` in the sign-off code goes down to one week, which is
 * why the tile says "sign off fast". The two numbers are separate, so change them together.
 */
const CLOSE = 70;

/** The roster closes, so that whatever comes next ends on the label's page. */
const leaving = (act: () => unknown) => () => {
  // This has to happen before `act`. The other way round, the label's page would be opened after
  // whatever `act` had opened.
  open('openLabelHub');
  act();
};

/** The list of all label mates. */
export function RosterView() {
  // A missing or zero `tier` is shown as 1 further down.
  const { name, mates, tier } = state.label;
  const close = mates.filter((mate) => relationWith(mate) >= CLOSE).length;
  // The check is asked for its reason instead of being run on a tap, so the button can be disabled
  // in advance. Null means that nothing stands in the way.
  const isTooEarly = whyNot(checkScouting) !== null;
  // Only a roster of two or more is offered a compilation; with a single mate the section is left
  // out.
  return (
    <Page title={<bdi>{name}</bdi>} line="Label Roster" trailing={<Pill>{mates.length}</Pill>}>
      <div class="grid grid-cols-3 gap-2">
        <FigureTile label="Artists" figure={mates.length} note="besides you" />
        <FigureTile label={inSense('Close', 'how many people')} figure={close} note="sign off fast" />
        <FigureTile label="Tier" figure={tier || 1} note="of the label" />
      </div>
      <section class="card mt-2 py-1.5">
        {mates.length === 0 && (
          <EmptyState icon="users" title="No other artists on the roster yet.">
            Scout talent to grow your label family.
          </EmptyState>
        )}
        {mates.map((mate, place) => (
          <MateRow
            key={place}
            mate={mate}
            place={place}
            line={`${formatCompact(mate.buzz)} buzz • Roster`}
            hasBar
            onClick={leaving(() => open('openLabelMateProfile', { place }))}
          />
        ))}
      </section>
      <SectionTitle title="A&R — Scout New Artist" />
      <section class="card">
        <p class="mb-3 text-[14px]">
          Refer new talent to A&R for a referral fee. They review independently: it takes strong label
          standing, and the outcome is never guaranteed.
        </p>
        <PlainButton disabled={isTooEarly} onClick={leaving(() => open('scoutNewArtist'))}>
          {isTooEarly ? 'Need 50+ Relationship to Scout' : 'Scout and Refer New Artist'}
        </PlainButton>
      </section>
      {mates.length > 1 && (
        <>
          <SectionTitle title="Label-Wide Project" />
          <section class="card">
            <p class="mb-3 text-[14px]">
              Every artist on the roster decides whether to join a full label compilation.
            </p>
            <PlainButton onClick={leaving(() => open('proposeLabelWideAlbum'))}>
              Propose Label Compilation Album
            </PlainButton>
          </section>
        </>
      )}
    </Page>
  );
}
