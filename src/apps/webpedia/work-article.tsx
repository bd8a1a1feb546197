/*
 * Draws the article about one released song or project. The entry component finds the work in the
 * game state by its kind and id and hands it to the song or the project article. Each of these
 * gathers its own credits, tracks and debut, then passes them to one shared fact table, so both
 * kinds show the same core facts in the same order. A work that is missing or unreleased gives a
 * toast and an empty page instead.
 */
import { useEffect } from 'preact/hooks';
import { creditNames, othersOn } from '../../common/credits';
import { formatCompact, formatMoney } from '../../core/format';
import { sameId } from '../../core/ids';
import { count, sumOf } from '../../core/numbers';
import { open, showToast } from '../../core/page';
import { isReleased } from '../../core/record/is-it-out';
import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { inSense } from '../../i18n/in-language';
import {
  getOfficialProjectDebut,
  getOfficialSongDebut,
  isExactDebutRecord,
} from '../../music/catalog/official-debut';
import { isLedByPlayer } from '../../music/catalog/ownership';
import { releaseLabelOf } from '../../music/catalog/release-label';
import { guestLine } from '../../music/catalog/song-facts';
import { projectAllTracks } from '../../music/catalog/tracks';
import { getHighestCertForItem } from '../../music/certifications/highest';
import { cvtGameReleaseYear } from '../../music/release/release-date';
import { useLeaveIfGone } from '../../shell/phone/app-pages';
import { Cover } from '../../ui/cover';
import { FactList } from '../../ui/fact-list';
import { RowText } from '../../ui/row-text';
import { cvtReleaseChartFacts } from '../../world/charts/release-standing';
import { tracksOf } from './career-facts';
import { Heading, Source, WikiPage } from './page';
import { type Pages, way } from './way';
import css from './webpedia.module.css';

/** The article about a song or an album. Only released music has one. */
export function WorkArticle({ kind, id }: Pages['work']) {
  // The kind picks the list, so an id is only looked for among works of its own kind.
  const works: readonly (Song | Project)[] = kind === 'song' ? state.songs : state.projects;
  const work = works.find((each) => sameId(each.id, id) && isReleased(each));
  // This and the effect below stand before the early return, because Preact needs the same hooks
  // in the same order on every render.
  useLeaveIfGone(work);
  // The effect depends on whether the work is missing, not on the work itself. The toast therefore
  // appears when the work goes missing and is not repeated by later renders in which it is still
  // missing.
  useEffect(() => {
    if (!work) showToast('Article unavailable', 'Webpedia only lists released music.', 'error');
  }, [!work]);
  if (!work) return null;
  // The casts hold because the same kind chose the list that the work came from.
  return kind === 'song' ? <SongArticle song={work as Song} /> : <ProjectArticle project={work as Project} />;
}

function SongArticle({ song }: { song: Song }) {
  const writers = creditNames(song.writerCredits);
  // The separate producer field joins the credited producers, and an empty string takes its place
  // when it is not set.
  const producers = creditNames([...song.producerCredits, song.producer ?? '']);
  // The player's name is shown when the player leads the song, otherwise the main artist and then
  // the plain artist field. The guest line is one finished text, so it is wrapped in a list, and
  // the filter empties that list when there are no guests.
  return (
    <WikiPage title={song.title || 'Untitled'} subtitle="Released track">
      <Facts
        work={song}
        artist={isLedByPlayer(song) ? state.name : song.mainArtist || song.artist}
        tracks={[song]}
        type={song.project ? 'Album track' : 'Single'}
        debut={isExactDebutRecord(song) ? getOfficialSongDebut(song) : null}
        people={[
          ['Featured artists', [guestLine(song)].filter(Boolean)],
          ['Writers', writers],
          ['Producers', producers],
        ]}
      />
      <Heading>Sources</Heading>
      <Source name="Song details" go={() => open('showSongDetails', { id: song.id })} /> <OtherSources />
    </WikiPage>
  );
}

/**
 * Uses two track lists: one feeds the listing and the guests, the other feeds the totals in the
 * fact table.
 */
function ProjectArticle({ project }: { project: Project }) {
  const tracks = tracksOf(project);
  // A row without a song object adds no guests. A guest on several tracks is named once, so tracks
  // with A and B, then B, give A, B.
  const guests = distinct(tracks.flatMap(({ song }) => (song ? othersOn(song) : [])));
  // Rows that have a song link to its article. Rows without one are not clickable and name their
  // artist instead. Places count from zero, so the number shown is one higher.
  return (
    <WikiPage title={project.title || 'Untitled'} subtitle="Released project">
      <Facts
        work={project}
        artist={project.artistCredit || state.name}
        tracks={projectAllTracks(project)}
        type={project.type || 'Project'}
        debut={isExactDebutRecord(project) ? getOfficialProjectDebut(project) : null}
        people={[['Featured artists', guests]]}
      />
      <Heading>Track listing</Heading>
      <ol>
        {tracks.map(({ song, title, artist, streams }, place) => (
          <li key={place} class={css.row}>
            <b class="w-6 text-center">{place + 1}</b>
            <RowText onClick={song ? () => way.visit('work', { kind: 'song', id: song.id }) : undefined}>
              <span dir="auto" class={`line-clamp-2 ${song ? css.link : ''}`}>
                {title || 'Untitled'}
              </span>
              {!song && (
                <span dir="auto" class="small block truncate font-sans">
                  {artist}
                </span>
              )}
            </RowText>
            <span class="pointer-events-none font-sans text-[14px]">{formatCompact(streams || 0)}</span>
          </li>
        ))}
      </ol>
      <Heading>Sources</Heading>
      <Source name="Project details" go={() => open('showProjectDetails', { id: project.id })} />{' '}
      <OtherSources />
    </WikiPage>
  );
}

/**
 * A Set keeps the first of equal names and their order, and the filter drops empty ones: A, an
 * empty name, A, B gives A, B.
 */
const distinct = (names: readonly string[]): string[] => [...new Set(names)].filter(Boolean);

const OtherSources = () => (
  <>
    <Source name="Chart history" go={() => open('billboard')} />{' '}
    <Source name="Certification archive" go={() => open('openCertification')} />
  </>
);

interface FactsProps {
  work: Song | Project;
  artist: string;
  /** Whose figures are added up. */
  tracks: readonly Pick<Song, 'streams' | 'weeklyStreams' | 'earnings' | 'coverArt' | 'status'>[];
  type: string;
  /**
   * Null means there is no exact record of the debut. Zero is a real figure and is shown as one.
   */
  debut: number | null;
  /**
   * Pairs of a role and its names. A role without names gets no row.
   */
  people: readonly (readonly [string, readonly string[]])[];
}

function Facts({ work, artist, tracks, type, debut, people }: FactsProps) {
  // Tests for the key and not for its value, so a single whose project is null still counts as a
  // song. Every choice between song and project below rests on this.
  const isSong = 'project' in work;
  const { peak, weeks } = cvtReleaseChartFacts(work, isSong ? 'hot100' : 'top200');
  // A song arrives as a list of one track, so its total is its own figure. A project with tracks
  // of 1,000 and 500 streams shows the sum, 1,500.
  const total = (figure: 'streams' | 'weeklyStreams' | 'earnings') =>
    sumOf(tracks, (track) => count(track[figure]));
  // A work without its own cover borrows the first one found among its tracks. If there is none,
  // no picture is drawn.
  const cover = work.coverArt || tracks.find(({ coverArt }) => coverArt)?.coverArt;
  // A missing or zero peak reads as not charted, while a peak of 3 reads as #3. The debut is
  // compared with null, so that a debut of 0 is still shown as a number.
  return (
    <>
      {cover && <Cover src={cover} size={200} radius={2} class="mx-auto mb-4 block" />}
      <FactList
        class="font-sans"
        facts={[
          ['Artist', artist],
          ['Type', type],
          [inSense('Released', 'on a date'), work.releaseDate || cvtGameReleaseYear(work)],
          ['Label', releaseLabelOf(work as Song)],
          ['Streams', formatCompact(total('streams'))],
          ['This week', formatCompact(total('weeklyStreams'))],
          ['Saved earnings', formatMoney(total('earnings'))],
          [isSong ? 'Hot 100 peak' : 'Top 200 peak', peak ? `#${peak}` : 'Not charted'],
          ['Weeks charted', weeks],
          ['Official debut', debut === null ? 'Not recorded' : formatCompact(debut)],
          [
            'Certification',
            getHighestCertForItem(work, isSong ? 'song' : 'project')?.label ?? 'None recorded',
          ],
          ...people
            .filter(([, names]) => names.length > 0)
            .map(([role, names]) => [role, names.join(', ')] as const),
        ]}
      />
    </>
  );
}
