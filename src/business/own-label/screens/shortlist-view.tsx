import { useEffect } from 'preact/hooks';
import { formatCompact, formatMoney } from '../../../core/format';
import type { OwnedLabel, ShortlistProspect } from '../../../core/record/own-label';
import { whyNot } from '../../../core/refusal';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { stepOut } from '../../../shell/router/path';
import { Pill } from '../../../ui/pill';
import { PlainButton } from '../../../ui/plain-button';
import { decisionWith } from '../inbox';
import { checkOffer, lblDismissShortlist, lblSignFromShortlist } from '../scouting';
import css from './label.module.css';
import { GoButton, Room } from './room';

/** The artists whom the head of A&R has found. */
export function ShortlistView({ id }: { id: string }) {
  const label = state.ownedLabel;
  const report = label && decisionWith(label, id);
  // The last one on the list has signed, or another report has taken its place.
  useEffect(() => {
    if (!report) stepOut();
  }, [report]);
  if (!report) return <Room label={label} title="Scouts" children={null} />;
  const { scout = 'A&R', list } = report;
  return (
    <Room label={label} title="Scouts" line={scout}>
      <p class={`label ${css.accent} mt-2`}>Scouting Report</p>
      <h2 class="figure mt-1.5 text-[28px]">Next Generation</h2>
      <p class="mt-2 text-ink-2">
        {list.length === 1
          ? sentence`${scout} shortlisted 1 artist.`
          : sentence`${scout} shortlisted ${list.length} artists.`}
      </p>
      {list.map((prospect) => (
        <Prospect key={prospect.name} label={label} report={id} prospect={prospect} />
      ))}
      <div class="mt-4">
        <PlainButton
          onClick={() => {
            lblDismissShortlist(label, id);
            stepOut();
          }}
        >
          Dismiss Report
        </PlainButton>
      </div>
    </Room>
  );
}

interface ProspectProps {
  label: OwnedLabel;
  report: string;
  prospect: ShortlistProspect;
}

function Prospect({ label, report, prospect }: ProspectProps) {
  const { name, talent, buzz, genre, img, interest, advance } = prospect;
  const obstacle = whyNot(() => checkOffer(label, prospect));
  return (
    <article class={`${css.prospect} mt-3`}>
      <img src={img} alt="" loading="lazy" />
      <div>
        <p class="mb-2 flex items-center justify-between gap-3">
          <Pill>{genre}</Pill>
          <span class="text-end">
            <b class="figure text-[30px]">{talent}</b>
            <span class="label block">Talent</span>
          </span>
        </p>
        <h3 class="figure break-words text-[26px]">{name}</h3>
        <p class="my-3 flex flex-wrap gap-2">
          <Pill>{sentence`${formatCompact(buzz)} buzz`}</Pill>
          <Pill>{sentence`${interest}% interest`}</Pill>
        </p>
        <GoButton obstacle={obstacle} onClick={() => lblSignFromShortlist(label, report, name, interest)}>
          {sentence`Offer Contract · ${formatMoney(advance)}`}
        </GoButton>
      </div>
    </article>
  );
}
