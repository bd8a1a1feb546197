/*
 * Collects what a signed artist can ask of the label: the roster, a grid of services, a change of
 * terms and the end of the contract. Nothing is carried out here; each click only opens another
 * page or dialog by its name. Requests that the label may refuse run their check on every render
 * and hand the result to their tile as an obstacle. Faces adds up to three pictures to the roster
 * row.
 */
import { open } from '../../../core/page';
import { whyNot } from '../../../core/refusal';
import { state } from '../../../core/state';
import { ActionTiles } from '../../../ui/action-tiles';
import { Avatar } from '../../../ui/avatar';
import { Icon } from '../../../ui/icon';
import { SectionTitle } from '../../../ui/section-title';
import { SheetRow } from '../../../ui/sheet-row';
import { furtherAdvance } from '../advance';
import { pictureOf } from '../mate-pictures';
import { checkLabelBudget, checkStudioTime } from '../services';
import css from './hub.module.css';

/** The faces of some label mates. */
const Faces = () => (
  <span class="flex">
    {state.label.mates.slice(0, 3).map((mate, place) => (
      <Avatar key={place} name={mate.name} picture={pictureOf(mate, place)} size={30} class="-ml-2.5" />
    ))}
  </span>
);

/** Services that the label offers. */
export function Resources() {
  // The relationship score is also the key of the element around the tiles. When a favor changes
  // the score, Preact discards that element and builds a new one, which is what makes the
  // "rests-first" class take effect again.
  const { label } = state;
  // The count covers the full roster, although Faces stops at three. One mate reads "1 artist",
  // none reads "0 artists".
  const { length } = label.mates;
  return (
    <>
      <section class="card mt-6 py-1">
        <SheetRow
          icon="users"
          value="Label Roster"
          line={`${length} ${length === 1 ? 'artist' : 'artists'} on the roster — tap to view`}
          trailing={<Faces />}
          chevron
          onClick={() => open('openLabelRosterPanel')}
        />
      </section>
      <SectionTitle title="Label Resources" />
      {/* Favors cost goodwill, so a double tap must not ask for two. */}
      <div key={label.relationship} class="rests-first">
        <ActionTiles
          actions={[
            {
              icon: 'money-bill-wave',
              name: 'Request Advance',
              line: 'Emergency cash from label',
              obstacle: whyNot(furtherAdvance),
              // The tile only opens the request. The check above it uses the same whyNot pattern
              // as the promo budget and studio time, so a refusal is known before the click.
              run: () => open('requestLabelAdvance'),
            },
            {
              icon: 'chart-pie',
              name: 'Financial Report',
              line: 'Full earnings breakdown',
              // This tile has no obstacle, and neither do the press service and the collab
              // request: they can be opened whatever the state of the label.
              run: () => open('viewLabelFinancials'),
            },
            {
              icon: 'bullhorn',
              name: 'Request Promo Budget',
              line: 'Fund your campaign',
              obstacle: whyNot(checkLabelBudget),
              run: () => open('requestLabelBudget'),
            },
            {
              icon: 'microphone',
              name: 'Book Studio Time',
              line: 'Label-funded sessions',
              obstacle: whyNot(checkStudioTime),
              run: () => open('askForStudioTime'),
            },
            {
              icon: 'newspaper',
              name: 'PR Service',
              line: 'Manage your press image',
              run: () => open('openLabelPRService'),
            },
            {
              icon: 'handshake',
              name: 'Collab Request',
              line: 'Set up a label-mate feature',
              run: () => open('openLabelCollab'),
            },
          ]}
        />
      </div>
      <section class="card mt-6 py-1">
        <SheetRow
          icon="scale-balanced"
          value="Renegotiate / Buy Masters"
          line="Alter deal terms or reclaim your catalog"
          chevron
          onClick={() => open('renegotiateContract')}
        />
      </section>
      <button type="button" class={css.terminate} onClick={() => open('terminateContract')}>
        <Icon name="file-circle-xmark" />
        Terminate Contract — Penalty Applies
      </button>
    </>
  );
}
