/*
 * Draws the lists of the player's works for the article: the notable songs, the projects and the
 * table of all released tracks. All of them take their data from the career facts and keep its
 * order, which for songs is the most streamed first. A tap on a title visits the work page, with a
 * kind beside the id that tells songs from projects. Certificates are worked out for each song as
 * its row is drawn.
 */
import { formatCompact } from '../../core/format';
import type { Project } from '../../core/record/project';
import { sentence } from '../../i18n/sentence';
import { isHit } from '../../music/catalog/song-facts';
import { getHighestCert } from '../../music/certifications/estimate';
import { cvtGameReleaseYear } from '../../music/release/release-date';
import { Cover } from '../../ui/cover';
import { Growing } from '../../ui/growing';
import { LongList } from '../../ui/long-list';
import { RowText } from '../../ui/row-text';
import { type CareerFacts, type KnownSong, tracksOf } from './career-facts';
import { Heading } from './page';
import { way } from './way';
import css from './webpedia.module.css';

const NOTABLE = 5;

/** The most streamed songs, with their covers. */
export function NotableWorks({ facts: { songs } }: { facts: CareerFacts }) {
  // Leaving early also drops the heading, which would otherwise stand above an empty list.
  if (songs.length === 0) return null;
  return (
    <>
      <h3 class={css.subheading}>Notable Works</h3>
      <ol>
        {songs.slice(0, NOTABLE).map(({ song }, place) => {
          // A song may have no certificate, and then the badge is left out. In the table of tracks
          // a dash takes its place, as the column there must stay filled.
          const cert = getHighestCert(song);
          return (
            <li key={song.id} class={css.row}>
              <b class="w-4 text-center">{place + 1}</b>
              <Cover src={song.coverArt} size={44} />
              <RowText onClick={() => way.visit('work', { kind: 'song', id: song.id })}>
                <span dir="auto" class={`block truncate ${css.link}`}>
                  "{song.title}"
                </span>
                <span class="small font-sans">
                  {sentence`${cvtGameReleaseYear(song)} · ${formatCompact(song.streams)} streams`}
                </span>
              </RowText>
              {cert && (
                <span class="pointer-events-none font-sans text-[12px]">
                  {cert.emoji} {cert.level}
                </span>
              )}
            </li>
          );
        })}
      </ol>
    </>
  );
}

/**
 * Puts the projects before the tracks, and leaves their part out when there are none. The table of
 * tracks can grow with the career, so LongList gets the songs and a function that draws a row, not
 * finished rows. The fixed row height of 50 belongs to the layout of Track: when one changes,
 * check the other.
 */
export function Discography({ facts: { projects, songs } }: { facts: CareerFacts }) {
  return (
    <section>
      <Heading>Discography</Heading>
      {projects.length > 0 && <Projects projects={projects} />}
      {songs.length > 0 ? (
        <>
          <h3 class={css.subheading}>Released Tracks</h3>
          <div class={`${css.columns} ${css.head} bar-text`}>
            <span>Title</span>
            <span>Year</span>
            <span>Streams</span>
            <span>Peak</span>
            <span>Cert.</span>
          </div>
          <LongList
            label="Released Tracks"
            items={songs}
            rowHeight={50}
            row={(known) => <Track {...known} />}
          />
        </>
      ) : (
        <p class="italic">No discography entries yet.</p>
      )}
    </section>
  );
}

/**
 * Lists the released projects in the order of the state. The format is the first word of the type,
 * so "Studio Album" becomes "Studio", and an empty type becomes "Album". The number of tracks
 * comes from tracksOf, which leaves out tracks that are not released.
 */
function Projects({ projects }: { projects: readonly Project[] }) {
  return (
    <>
      <h3 class={css.subheading}>Studio Albums & Projects</h3>
      <div class={`${css.columns} ${css.head} ${css.projects}`}>
        <span>Title</span>
        <span>Year</span>
        <span>Format</span>
        <span>Tracks</span>
      </div>
      <Growing onePhone={12}>
        {projects.map((project) => (
          <div key={project.id} class={`${css.columns} ${css.line} ${css.projects}`}>
            <RowText onClick={() => way.visit('work', { kind: 'project', id: project.id })}>
              <span dir="auto" class={`line-clamp-2 ${css.link}`}>
                {project.title}
              </span>
            </RowText>
            <span>{cvtGameReleaseYear(project)}</span>
            <span>{project.type.split(' ', 1)[0] || 'Album'}</span>
            <span>{tracksOf(project).length}</span>
          </div>
        ))}
      </Growing>
    </>
  );
}

/**
 * One row of the table, with the song and its best chart place from careerFacts. A peak of null
 * means the song never charted and gives a dash. Places start at 1, so testing for a truthy peak
 * loses none, and only a peak of 1 is set in gold.
 */
function Track({ song, peak }: KnownSong) {
  // The table has room only for the emoji, so the level goes into the label, where a screen reader
  // can find it.
  const cert = getHighestCert(song);
  return (
    <div class={`${css.columns} ${css.line}`}>
      <RowText onClick={() => way.visit('work', { kind: 'song', id: song.id })}>
        <span dir="auto" class={`line-clamp-2 ${css.link}`}>
          {isHit(song) && '🔥 '}"{song.title}"
        </span>
      </RowText>
      <span>{cvtGameReleaseYear(song)}</span>
      <span>{formatCompact(song.streams || 0)}</span>
      <span class={peak === 1 ? 'font-[800] text-gold' : ''}>{peak ? `#${peak}` : '—'}</span>
      <span>
        {cert ? (
          <span role="img" aria-label={cert.level}>
            {cert.emoji}
          </span>
        ) : (
          '—'
        )}
      </span>
    </div>
  );
}
