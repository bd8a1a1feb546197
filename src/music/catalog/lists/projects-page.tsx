/*
 * Draws the page of all the player's albums, with a search, totals and groups by stage. The albums
 * are read anew at each drawing, then searched, cut to the shared limit and only then grouped. The
 * query belongs to the page, while the limit is shared with the button at the end, which raises
 * it.
 */
import { useState } from 'preact/hooks';
import { worksBy } from '../../../common/search';
import { formatCompact, formatMoney } from '../../../core/format';
import { open } from '../../../core/page';
import { canComeOut, isReleased } from '../../../core/record/is-it-out';
import { state } from '../../../core/state';
import { inSense } from '../../../i18n/in-language';
import { sentence } from '../../../i18n/sentence';
import { EmptyState } from '../../../ui/empty-state';
import { FigureTile } from '../../../ui/figure-tile';
import { Growing } from '../../../ui/growing';
import { Page } from '../../../ui/page';
import { Pill } from '../../../ui/pill';
import { SectionTitle } from '../../../ui/section-title';
import { useLive } from '../../../ui/use-live';
import { ListSearch } from '../list-search';
import { earningsOf, streamsOf } from '../song-totals';
import { allProjects, fullListLimit, groupsOf } from './full-list';
import { LoadMore } from './load-more';
import { ProjectCard } from './project-card';

/**
 * Shared by the pill in the header and the one on the empty page.
 */
const begin = () => open('openProjectCreator');

export function ProjectsPage() {
  // The limit lives outside the page and is still raised when the player comes back. The query
  // starts empty each time.
  const { projects: limit } = useLive(fullListLimit);
  const [query, search] = useState('');
  const albums = allProjects();
  // Taken from all albums and not from the found ones, so the header and the totals don't change
  // with the search. The totals are hidden during a search.
  const released = albums.filter(isReleased);
  // Still newest first. As the limit cuts this list before it is grouped, the number beside a
  // group's name counts only the albums shown, and loading more can add to several groups at once.
  // With 100 found and a limit of 48, the button says 52 remaining; after one click the limit is
  // 84 and 16 remain.
  const found = albums.filter(worksBy(query));
  return (
    <Page
      title="Projects"
      line={sentence`${albums.length} total · ${released.length} released`}
      trailing={
        <Pill icon="plus" onClick={begin}>
          {inSense('New', 'to create')}
        </Pill>
      }
      top={<ListSearch label="Search projects" among={albums.length} query={query} onSearch={search} />}
    >
      {albums.length === 0 && (
        <EmptyState icon="compact-disc" title="No Projects Yet">
          Create your first album, EP, or mixtape.
          <Pill icon="plus" onClick={begin}>
            Create First Project
          </Pill>
        </EmptyState>
      )}
      {released.length > 0 && !query && (
        <Totals
          released={new Set(released.map(({ id }) => String(id)))}
          inProgress={albums.filter(canComeOut).length}
        />
      )}
      {groupsOf(found.slice(0, limit)).map(({ name, projects }) => (
        <section key={name}>
          <SectionTitle title={`${inSense(name, 'several')} (${projects.length})`} />
          <ul class="flex flex-col gap-3" aria-label={inSense(name, 'several')}>
            <Growing onePhone={4}>
              {projects.map((album) => (
                <li key={album.id} class="[contain-intrinsic-size:auto_186px] [content-visibility:auto]">
                  <ProjectCard album={album} />
                </li>
              ))}
            </Growing>
          </ul>
        </section>
      ))}
      {query && found.length === 0 && (
        <EmptyState icon="compact-disc" title={sentence`No projects match “${query}”`} />
      )}
      <LoadMore type="projects" remaining={found.length - limit} />
    </Page>
  );
}

/** The totals of all albums, even if only some are shown. */
function Totals({ released, inProgress }: { released: ReadonlySet<string>; inProgress: number }) {
  // Compares ids as text, since the set holds strings. A song without an album becomes "null",
  // which is no album's id, so singles don't add to these totals.
  const songs = state.songs.filter(({ project }) => released.has(String(project)));
  return (
    <div class="page-tiles [--tiles:2]">
      <FigureTile label="Total Streams" figure={formatCompact(streamsOf(songs))} />
      <FigureTile label="Earnings" figure={formatMoney(earningsOf(songs))} />
      <FigureTile label={inSense('Released', 'several')} figure={released.size} />
      <FigureTile label="In Progress" figure={inProgress} />
    </div>
  );
}
