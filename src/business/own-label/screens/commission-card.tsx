import { formatMoney } from '../../../core/format';
import type { OwnedLabel, RosterArtist } from '../../../core/record/own-label';
import { whyNot } from '../../../core/refusal';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { closeModal } from '../../../shell/overlays/modal';
import { Avatar } from '../../../ui/avatar';
import { atOnceThen, outlookFor, weeksToTurn } from '../forecast';
import { artistNamed } from '../inbox';
import { checkCommission, lblPaceEstimate, lblStartProject, refusalOdds } from '../projects';
import { type LabelFormat, LBL_FORMATS, LBL_STREAM_RATE } from '../tables.data';
import css from './label.module.css';
import { InLabelColours, LabelIcon, MoodWord } from './room';

/** Which record an artist should make, with what one like it has brought. */
export function CommissionCard({ artist: name }: { artist: string }) {
  const label = state.ownedLabel;
  const artist = label && artistNamed(label, name);
  if (!artist) return <p class="text-ink-2">That artist is no longer on the roster.</p>;
  const last = label.releases.findLast(({ artistName }) => artistName === name);
  const odds = Math.round(refusalOdds(label, artist));
  const wait = weeksToTurn(label, artist);
  return (
    <InLabelColours label={label}>
      <div class="mb-3 flex items-center gap-3">
        <Avatar name={name} picture={artist.img} size={56} />
        <p class="small min-w-0">
          <MoodWord mood={artist.mood} />
          {odds > 0 && <span class="text-down"> · {sentence`${odds}% chance they refuse`}</span>}
          {last && (
            <span class="mt-1 block">
              {sentence`“${last.title}” has brought in ${formatMoney(last.totalStreams * LBL_STREAM_RATE)} so far.`}
            </span>
          )}
        </p>
      </div>
      <p class="small mb-3">
        Pick a format. Bigger projects cost more and take more work, but move reputation and label XP further.
        There is no fixed schedule — how fast it lands depends on the artist and your studio.
      </p>
      {wait !== 0 && (
        <p class="mb-1 text-gold">
          <b class="block">
            {wait === undefined
              ? "Better wait until the others' records are out."
              : wait === 1
                ? 'Better wait 1 week.'
                : sentence`Better wait ${wait} weeks.`}
          </b>
          <span class="small block">
            {sentence`Otherwise your team has ${atOnceThen(label, artist, LBL_FORMATS[0])} records on its hands at once, and each one gets less of a push.`}
          </span>
        </p>
      )}
      {LBL_FORMATS.map((format) => (
        <Format key={format.id} label={label} artist={artist} format={format} isTheirTurn={wait === 0} />
      ))}
    </InLabelColours>
  );
}

interface FormatProps {
  label: OwnedLabel;
  artist: RosterArtist;
  format: LabelFormat;
  isTheirTurn: boolean;
}

function Format({ label, artist, format, isTheirTurn }: FormatProps) {
  const { id, name, min, max, cost, icon } = format;
  const { bad, likely, good } = outlookFor(label, artist, format);
  const obstacle = whyNot(() => checkCommission(label, artist, format));
  const pays = likely > cost;
  const isAdvised = pays && isTheirTurn;
  const tracks = min === max ? '1 track' : sentence`${min}–${max} tracks`;
  const start = () => {
    lblStartProject(label, artist.name, id);
    closeModal();
  };
  return (
    <button
      type="button"
      class={`mt-2 flex w-full gap-3 rounded-tile border bg-stage p-3 text-start ${isAdvised && !obstacle ? 'border-(--accent)' : 'border-line'} ${obstacle ? 'opacity-60' : ''}`}
      onClick={start}
    >
      <LabelIcon icon={icon} color="var(--accent-ink)" />
      <span class="min-w-0 flex-1">
        <span class="flex justify-between gap-3">
          <b class="text-ink">{name}</b>
          <b class={css.accent}>{formatMoney(cost)}</b>
        </span>
        <span class="small block">{`${tracks} • ${lblPaceEstimate(label, artist, format)}`}</span>
        <span class={`small mt-1 block ${isAdvised ? 'text-up' : pays ? '' : 'text-down'}`}>
          {obstacle ??
            (pays
              ? sentence`Likely brings in ${formatMoney(bad)} to ${formatMoney(good)} in two years`
              : sentence`Likely brings in only ${formatMoney(bad)} to ${formatMoney(good)} in two years`)}
        </span>
      </span>
    </button>
  );
}
