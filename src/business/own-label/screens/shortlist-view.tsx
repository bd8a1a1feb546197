/*
 * Shows the artists of one scouting report and lets the player offer them a contract or dismiss
 * the whole report. The report is looked up by its id on each render, so no copy of the list is
 * held here. Both handlers change the label first and navigate afterwards, because the offer has
 * to see what is left of the report before it can choose where to go.
 */
import { counted } from '../../../common/counted';
import { open } from '../../../core/page';
import type { OwnedLabel, ShortlistProspect } from '../../../core/record/own-label';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { About } from '../../../ui/about';
import { EmptyState } from '../../../ui/empty-state';
import { Pill } from '../../../ui/pill';
import { PlainButton } from '../../../ui/plain-button';
import { decisionWith } from '../inbox';
import { lblMoney, lblNum } from '../money-text';
import { lblDismissShortlist, lblSignFromShortlist } from '../scouting';
import css from './label.module.css';
import { GoButton, Room } from './room';

/** The artists whom the head of A&R has found. */
export function ShortlistView({ id }: { id: string }) {
  const label = state.ownedLabel;
  const report = label && decisionWith(label, id);
  if (!report) {
    return (
      <Room label={label} title="Scouts">
        <EmptyState icon="magnifying-glass" title="That's off your desk." />
      </Room>
    );
  }
  // The default fills in only for an undefined scout; a null or an empty string would go into the
  // sentence as it is.
  const { scout = 'A&R', list } = report;
  const dismiss = () => {
    lblDismissShortlist(label, id);
    open('openMyLabel', { tab: 'dashboard' });
  };
  return (
    <Room label={label} title="Scouts">
      <p class={`label ${css.accent}`}>Scouting Report</p>
      <h2 class="figure mt-1.5 text-[28px]">Next Generation</h2>
      <p class="mt-2 text-ink-2">{sentence`${scout} shortlisted ${counted(list.length, 'artist')}.`}</p>
      {list.map((prospect) => (
        <Prospect key={prospect.name} label={label} report={id} prospect={prospect} />
      ))}
      <div class="mt-4">
        <PlainButton onClick={dismiss}>Dismiss Report</PlainButton>
      </div>
    </Room>
  );
}

interface ProspectProps {
  label: OwnedLabel;
  /**
   * The id of the report, not the report itself, so that it can be looked up again after an offer.
   */
  report: string;
  prospect: ShortlistProspect;
}

function Prospect({ label, report, prospect }: ProspectProps) {
  const { name, talent, buzz, genre, img, interest, advance } = prospect;
  const offer = () => {
    // The artist is picked out of the report by name, which is also the key in the list, so two
    // artists in one report must not share a name.
    lblSignFromShortlist(label, report, name, interest);
    // A second lookup tells whether the offer used up the report. If it's gone, this page would
    // have nothing but the empty state, so the artists tab opens; if it's still there, the player
    // stays with the list.
    if (!decisionWith(label, report)) open('openMyLabel', { tab: 'artists' });
  };
  return (
    <article class={`${css.prospect} mt-3`}>
      <img class="fills-frame" src={img} alt="" loading="lazy" />
      <p class="mb-auto flex items-start justify-between gap-3">
        <Pill>{genre}</Pill>
        <Pill>
          <b class="figure pe-1 text-[20px]">{talent}</b>
          <span class="label text-ink">Talent</span>
        </Pill>
      </p>
      <h3 class="figure break-words text-[26px]">{name}</h3>
      <p class="my-3 flex flex-wrap gap-2">
        <Pill>{sentence`${lblNum(buzz)} buzz`}</Pill>
        <Pill>{sentence`${interest}% interest`}</Pill>
        <Pill>{lblMoney(advance)}</Pill>
      </p>
      <GoButton onClick={offer}>
        Offer Contract
        <About>{name}</About>
      </GoButton>
    </article>
  );
}
