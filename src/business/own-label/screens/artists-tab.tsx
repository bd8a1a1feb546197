/*
 * Lists the label's signed artists, each as one large button that leads to the artist's own panel.
 * `ArtistsTab` shows the roster against the limit of the current tier, or a pointer to the A&R
 * department when nobody is signed. Each row reads the project and the debt of its artist afresh,
 * so it follows the label's state on every render.
 */
import { open } from '../../../core/page';
import type { OwnedLabel, RosterArtist } from '../../../core/record/own-label';
import { sentence } from '../../../i18n/sentence';
import { Avatar } from '../../../ui/avatar';
import { EmptyState } from '../../../ui/empty-state';
import { SectionTitle } from '../../../ui/section-title';
import { owedBy } from '../money';
import { lblMoney, lblNum } from '../money-text';
import { projectOf } from '../projects';
import { lblTier } from '../standing';
import css from './label.module.css';
import { GoButton, MoodWord, Panel, TermLeft } from './room';

export function ArtistsTab({ label }: { label: OwnedLabel }) {
  const { roster, reputation } = label;
  if (roster.length === 0) return <NoArtists />;
  // The heading reads like "3 / 6", and the limit moves with reputation. Names serve as keys, just
  // as lookups elsewhere go by name, so two artists on one roster must not share a name.
  return (
    <>
      <SectionTitle title="Roster" aside={`${roster.length} / ${lblTier(reputation).maxRoster}`} />
      {roster.map((artist) => (
        <Row key={artist.name} label={label} artist={artist} />
      ))}
    </>
  );
}

/**
 * Leads straight to the department whose head brings shortlists, since a roster grows from those.
 */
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
  // Missing when the artist has nothing in the works, and then the row leaves that fact out.
  const project = projectOf(label, name);
  // Shown only while above zero, so an artist who has paid back the advance has a shorter row.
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
        <span class="label block">{sentence`${genre} • ${talent} TAL • ${releaseCount} released`}</span>
        <span class={`${css.facts} mt-2`}>
          <b>{lblNum(weeklyStreams)}/wk</b>
          <TermLeft artist={artist} />
          <MoodWord mood={mood} />
          {project && <span>{project.stage === 'ready' ? 'Delivered' : 'In studio'}</span>}
          {owed > 0 && <span>{sentence`${lblMoney(owed)} owed`}</span>}
        </span>
      </span>
    </button>
  );
}
