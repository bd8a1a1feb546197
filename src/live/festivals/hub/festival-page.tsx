/*
 * Puts together the page of one festival from its id: banner, key figures, application, lineup and
 * the player's past shows. `FestivalPage` looks up the festival, this year's entry and the bill
 * once and hands them down, while `Figures` and `History` read the player's record themselves by
 * the festival's id. The lineup section is left out once the festival is past, but the history
 * stays.
 */
import { capitalised } from '../../../core/format';
import { inSense } from '../../../i18n/in-language';
import { sentence } from '../../../i18n/sentence';
import { EmptyState } from '../../../ui/empty-state';
import { FigureTile } from '../../../ui/figure-tile';
import { PictureBar } from '../../../ui/picture-bar';
import { SectionTitle } from '../../../ui/section-title';
import { type BillRow, fesBill, fesBillAnnounced } from '../bill';
import { fesDecisionWeek, isPast } from '../calendar';
import { type Festival, fesById } from '../catalogue.data';
import { Face } from '../pieces/face';
import { fesEntry, fesHistory, standingWith } from '../record';
import { signedPoints } from '../signed';
import { fesStatusChip } from '../status';
import { Banner, StatusMark } from './banner';
import { Booking } from './booking';
import css from './hub.module.css';
import type { Pages } from './way';

/** The page of a festival. */
export function FestivalPage({ id }: Pages['festival']) {
  // The `!` makes a known id a precondition: the next lines already read from the festival and
  // would fail on undefined.
  const festival = fesById(id)!;
  const entry = fesEntry(id);
  // The bill is only requested once it is announced. Until then the empty array stands for "not
  // known yet" and makes the page show `NoLineup` instead of a list.
  const bill = fesBillAnnounced(festival) ? fesBill(festival) : [];
  return (
    <div style={{ '--accent': festival.accent }}>
      <PictureBar title={festival.name} />
      <div class={css.top}>
        <Banner festival={festival} />
        <StatusMark entry={entry} />
      </div>
      {/* biome-ignore lint/a11y/noNoninteractiveTabindex: keys scroll what they can reach */}
      <div tabIndex={0} class="px-edge pb-8 -outline-offset-2">
        <p class="mt-4">{festival.blurb}</p>
        <Figures festival={festival} />
        <Booking festival={festival} entry={entry} />
        {!isPast(festival) && (
          <>
            <SectionTitle title="Lineup" />
            {bill.length > 0 ? <Lineup bill={bill} /> : <NoLineup festival={festival} />}
          </>
        )}
        <History festival={festival} />
      </div>
    </div>
  );
}

function Figures({ festival: { id, prestige, cap } }: { festival: Festival }) {
  const standing = standingWith(id);
  // Zero is a tone of its own: +2 is shown as up, −1 as down, and 0 stays muted, so a festival
  // without any standing doesn't look like a good or bad one.
  const tone = standing > 0 ? 'text-up' : standing < 0 ? 'text-down' : 'text-ink-3';
  // Capacity is rounded to whole thousands from 1,000 upwards: 45,400 becomes "45K" and 1,500
  // becomes "2K", while 999 is shown as it is. The range in the note for standing is plain text;
  // nothing here enforces it, so it has to follow the rule that sets the limits.
  return (
    <div class="mt-5 grid grid-cols-2 gap-2">
      <FigureTile label="PRESTIGE" figure={prestige} tone="text-(--accent)" note="out of 100" />
      <FigureTile
        label="CAPACITY"
        figure={cap >= 1_000 ? `${Math.round(cap / 1_000)}K` : cap}
        note="people a day"
      />
      <FigureTile label="STANDING" figure={signedPoints(standing)} tone={tone} note="from −4 to +5" />
      <FigureTile label="PLAYED" figure={`${fesHistory(id).length}×`} note="by you" />
    </div>
  );
}

/**
 * Rows keep the order of the bill. The act's name is the key, so names have to be unique within
 * one bill. The player's own row differs by weight and by the accent colour that the page sets on
 * its outer element.
 */
const Lineup = ({ bill }: { bill: readonly BillRow[] }) => (
  <ul>
    {bill.map((act) => (
      <li key={act.name} class={css.act}>
        <Face act={act} marksPlayer />
        <span class="min-w-0 flex-1">
          <b dir="auto" class={`block break-words ${act.isPlayer ? 'font-[800]' : 'font-[620]'}`}>
            {act.name}
          </b>
          <span class={`small ${act.isPlayer ? 'text-(--accent)' : ''}`}>
            {inSense(capitalised(act.sub), 'an act')}
          </span>
        </span>
        <span class="small text-right">{act.billing}</span>
      </li>
    ))}
  </ul>
);

/**
 * Names the same decision week that the application section gives to a player who is waiting for
 * an answer, because both take it from `fesDecisionWeek`.
 */
const NoLineup = ({ festival }: { festival: Festival }) => (
  <EmptyState icon="lock" title="Lineup not announced">
    {sentence`${festival.name} confirms its bill in week ${fesDecisionWeek(festival)}. Nobody knows who is playing until then — including you.`}
  </EmptyState>
);

function History({ festival }: { festival: Festival }) {
  // The same list gives the PLAYED figure above, so that number and the count of rows here agree.
  const played = fesHistory(festival.id);
  // Returns before the title is drawn, so a festival without past shows has no empty heading.
  if (played.length === 0) return null;
  return (
    <>
      <SectionTitle title="Your History Here" />
      <ul>
        {played.map((entry) => {
          // Each row is coloured by its own entry. The year is the key, which assumes at most one
          // entry per festival and year.
          const { label, tint } = fesStatusChip(entry);
          return (
            <li key={entry.year} class={css.act}>
              <b class="figure text-[17px]">{entry.year}</b>
              <span class="min-w-0 flex-1">{entry.slot ?? 'Undercard'}</span>
              <span class="small" style={{ color: tint }}>
                {label}
              </span>
            </li>
          );
        })}
      </ul>
    </>
  );
}
