import { formatCompact, formatMoney } from '../../../core/format';
import { open } from '../../../core/page';
import type { OwnedLabel, RosterArtist } from '../../../core/record/own-label';
import { sentence } from '../../../i18n/sentence';
import { Avatar } from '../../../ui/avatar';
import { EmptyState } from '../../../ui/empty-state';
import { owedBy } from '../money';
import { projectOf } from '../projects';
import { lblTier } from '../standing';
import css from './label.module.css';
import { GoButton, MoodWord, Panel, TermLeft } from './room';

export function ArtistsTab({ label }: { label: OwnedLabel }) {
  const { roster, reputation } = label;
  if (roster.length === 0) return <NoArtists />;
  const { maxRoster, team } = lblTier(reputation);
  return (
    <>
      <p class="label mt-3">{`${roster.length} / ${maxRoster}`}</p>
      <p class="small mt-1">
        {sentence`Your team can push ${team} artists at once. That grows with your label's prestige.`}
      </p>
      {roster.map((artist) => (
        <Row key={artist.name} label={label} artist={artist} />
      ))}
    </>
  );
}

const NoArtists = () => (
  <Panel>
    <EmptyState icon="users" title="No artists signed">
      <p>Staff your A&R department and they will bring you a shortlist every week.</p>
      <GoButton onClick={() => open('label-dept', { dept: 'anr' })}>Open A&R</GoButton>
    </EmptyState>
  </Panel>
);

function Row({ label, artist }: { label: OwnedLabel; artist: RosterArtist }) {
  const { name, img, genre, talent, releaseCount, weeklyStreams, mood } = artist;
  const project = projectOf(label, name);
  const owed = owedBy(artist);
  return (
    <button
      type="button"
      class={`${css.panel} mt-2 flex w-full items-center gap-3.5 text-start`}
      onClick={() => open('label-artist', { name })}
    >
      <Avatar name={name} picture={img} size={60} />
      <span class="min-w-0 flex-1">
        <b class="block truncate text-[17px]">{name}</b>
        <span class="small block truncate">{sentence`${genre} • ${talent} talent • ${releaseCount} released`}</span>
        <span class="small mt-1.5 flex flex-wrap gap-x-2.5 gap-y-1">
          <b class="text-ink">{formatCompact(weeklyStreams)} a week</b>
          <TermLeft artist={artist} />
          <MoodWord mood={mood} />
          {project && <span>{project.stage === 'ready' ? 'Delivered' : 'In studio'}</span>}
          {owed > 0 && <span>{sentence`${formatMoney(owed)} owed`}</span>}
        </span>
      </span>
    </button>
  );
}
