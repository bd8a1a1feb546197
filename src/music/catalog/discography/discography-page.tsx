/*
 * Presents the player's music on one page: the most popular songs, the latest project, a recent
 * single, joint albums and features. One call gathers all these lists from the game state, and the
 * small components below it just lay out what they are given. Sections for popular songs, the
 * latest project and the single stay visible with a short text when they are empty, whereas joint
 * albums and features disappear. The page changes nothing itself; its buttons open other screens
 * by name.
 */
import { counted } from '../../../common/counted';
import { qualityText } from '../../../common/quality-text';
import { formatCompact, formatNumber } from '../../../core/format';
import { open } from '../../../core/page';
import type { Project } from '../../../core/record/project';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { asNamed } from '../../../i18n/in-language';
import { sentence } from '../../../i18n/sentence';
import { Cover } from '../../../ui/cover';
import { Icon } from '../../../ui/icon';
import { LongList } from '../../../ui/long-list';
import { Pill } from '../../../ui/pill';
import { PlainButton } from '../../../ui/plain-button';
import { ProgressBar } from '../../../ui/progress-bar';
import { RowText } from '../../../ui/row-text';
import { SectionTitle } from '../../../ui/section-title';
import { RowFigure, SONG_ROWS, SongRow } from '../../../ui/song-row';
import { WholeWords } from '../../../ui/whole-words';
import { WorkPage } from '../../../ui/work-page';
import { discography, eraOf, type JointAlbum, partnersOf } from './discography';
import css from './discography.module.css';
import { FIRST_COVER, Tag } from './shown';

/** An overview of the player's music that looks good when shown to others. */
export function DiscographyPage() {
  // Worked out anew on each render, so the sections of one render all come from the same call. The
  // latest project and the single can be missing, and the lists can be empty.
  const { popular, latestProject, recentSingle, jointAlbums, features } = discography();
  // The page takes the cover of the most popular song, or that of the latest project if the song
  // is missing or its cover is null or undefined. An empty string doesn't count as missing here,
  // unlike in the rows below, which use their own replacement for it.
  return (
    <WorkPage
      title={<bdi>{state.name || 'Your Artist'}</bdi>}
      cover={popular[0]?.coverArt ?? latestProject?.coverArt}
    >
      <div class={css.head}>
        <div class="bar-text flex flex-wrap items-end justify-between gap-x-3 gap-y-2">
          <h2 class={`figure ${css.title}`}>MUSIC</h2>
          <EraBadge />
        </div>
      </div>
      <div class="mt-5 grid grid-cols-2 gap-2 large-text:grid-cols-1">
        <Door
          icon="record-vinyl"
          name="Track Vault"
          line={`${formatNumber(state.songs.length)} Total`}
          onClick={() => open('openTrackVault')}
        />
        <Door icon="award" name="Plaques" line="View" onClick={() => open('openCertification')} />
      </div>

      <SectionTitle
        title="Most Popular"
        aside={
          <Pill trailingIcon="chevron-right" onClick={() => open('showReleasesScreen')}>
            Releases
          </Pill>
        }
      />
      {popular.length > 0 ? (
        <ol>
          {popular.map((song, place) => (
            <Popular key={song.id} song={song} rank={place + 1} />
          ))}
        </ol>
      ) : (
        <p class="small py-2">No released music.</p>
      )}
      <SectionTitle
        title="Latest Drop"
        aside={latestProject && <Tag class="text-violet-light">New Project</Tag>}
      />
      {latestProject ? (
        <LatestDrop album={latestProject} />
      ) : (
        <p class="grid justify-items-center gap-2.5 rounded-card border border-ink-3 border-dashed py-9 text-ink-2">
          <Icon name="compact-disc" class="text-[28px] text-ink-3" />
          No Projects Yet
        </p>
      )}
      <SectionTitle title="Recent Single" />
      {recentSingle ? <RecentSingle song={recentSingle} /> : <p class="small py-2">No singles released.</p>}

      {jointAlbums.length > 0 && (
        <>
          <SectionTitle title="Joint Albums" />
          <LongList
            items={jointAlbums}
            {...SONG_ROWS}
            keyOf={({ title }) => title}
            label="Joint Albums"
            row={(album) => <JointRow album={album} />}
          />
        </>
      )}
      {features.length > 0 && (
        <>
          <SectionTitle title="Features" />
          <LongList
            items={features}
            {...SONG_ROWS}
            keyOf={({ id }) => id}
            label="Features"
            row={(song) => <FeatureRow song={song} />}
          />
        </>
      )}
      <div class="mt-6">
        <PlainButton onClick={() => open('feature-history')}>View All Collabs</PlainButton>
      </div>
    </WorkPage>
  );
}

/**
 * Takes no props, but reads the whole game state to find the era.
 */
function EraBadge() {
  const { name, colour, glows } = eraOf(state);
  // The colour is handed over as a CSS variable, because it is known just at run time and can't be
  // part of a class name. The glow is a separate class, added for eras that ask for it.
  return (
    <span class={`${css.era} ${glows ? css.glows : ''}`} style={{ '--era': colour }}>
      {name}
    </span>
  );
}

interface DoorProps {
  icon: string;
  name: string;
  /**
   * The small second line, either a figure such as the number of songs or a plain word.
   */
  line: string;
  onClick: () => void;
}

/**
 * The text column may shrink and the icon may not, so a long name wraps within the tile and
 * doesn't push the icon out of shape.
 */
const Door = ({ icon, name, line, onClick }: DoorProps) => (
  <button
    type="button"
    class="flex min-h-16 min-w-0 items-center gap-3 rounded-tile border border-line bg-stage/80 p-3 text-left active:bg-riser"
    onClick={onClick}
  >
    <Icon name={icon} class="w-6 shrink-0 text-center text-[20px] text-violet-light" />
    <span class="min-w-0 flex-1">
      <b class="block font-[680] leading-tight">
        <WholeWords>{name}</WholeWords>
      </b>
      <span class="small block">{line}</span>
    </span>
  </button>
);

/**
 * The rank counts from 1 and comes from the order of the list, so the songs must arrive already
 * sorted. The first one gets a class of its own and a crown.
 */
function Popular({ song, rank }: { song: Song; rank: number }) {
  // The partner is named just if the song has a collabArtist. People who were merely hired for it,
  // which are in collabs, don't appear in this row.
  const { title, coverArt, streams, collabArtist } = song;
  return (
    <li class={rank === 1 ? css.first : ''}>
      <SongRow
        rank={rank}
        title={title}
        cover={coverArt || FIRST_COVER}
        line={
          collabArtist
            ? sentence`${formatCompact(streams)} streams · w/ ${asNamed(partnersOf(song))}`
            : `${formatCompact(streams)} streams`
        }
        trailing={rank === 1 && <Icon name="crown" class="text-[18px] text-gold" />}
      />
    </li>
  );
}

/**
 * The whole card is one button, so nothing inside it may be a control of its own; the play symbol
 * is just an icon and the tap opens the project's details. The date line is left out if there is
 * no release date.
 */
function LatestDrop({ album: { id, title, type, coverArt, releaseDate } }: { album: Project }) {
  return (
    <button type="button" class={css.drop} onClick={() => open('showProjectDetails', { id })}>
      <Cover src={coverArt} instead={FIRST_COVER} size="100%" radius={0} class={css.dropCover} />
      <span class={css.dropText}>
        <span class="min-w-0 flex-1">
          <span class="label block text-ink-2">{type}</span>
          <span dir="auto" class="figure mt-1.5 line-clamp-3 break-words pb-0.5 text-[26px]">
            {title}
          </span>
          {releaseDate && <span class="small mt-1 block">{releaseDate}</span>}
        </span>
        <span class="grid size-12 shrink-0 place-items-center rounded-full bg-ink text-[17px] text-night">
          <Icon name="play" class="translate-x-px" />
        </span>
      </span>
    </button>
  );
}

/**
 * Unlike the project card above, the card isn't a button itself: the click handler sits on the
 * text beside the cover and opens the song's details.
 */
function RecentSingle({ song: { id, title, coverArt, streams, quality } }: { song: Song }) {
  // The quality is divided by 100 for the progress bar, so it is expected on a scale up to 100: a
  // song of quality 75 fills the bar to 0.75. The text beside the streams gets the undivided
  // value.
  return (
    <div class="card relative flex items-center gap-3.5 p-3">
      <Cover src={coverArt} instead={FIRST_COVER} size={76} />
      <RowText onClick={() => open('showSongDetails', { id })}>
        <span dir="auto" class="line-clamp-2 break-words font-[680] text-[17px] leading-tight">
          {title}
        </span>
        <span class="small mt-1 mb-2 flex flex-wrap justify-between gap-x-2">
          <span>{formatCompact(streams)} streams</span>
          <span class="text-ink-3">{qualityText(quality)}</span>
        </span>
        <ProgressBar value={quality / 100} label="Quality" class="h-1" />
      </RowText>
    </div>
  );
}

/**
 * A joint album is identified by its title alone, both as the key in the list and when its details
 * are opened, so two with the same title couldn't be told apart. "Unknown" is a word of the game
 * and not somebody's name, so it is passed on without being marked as a name.
 */
const JointRow = ({ album: { title, cover, partner, tracks, streams } }: { album: JointAlbum }) => (
  <SongRow
    title={title}
    cover={cover || FIRST_COVER}
    line={sentence`w/ ${partner === 'Unknown' ? partner : asNamed(partner)} · ${counted(tracks.length, 'track')} · ${formatCompact(streams)} streams`}
    chevron
    onClick={() => open('openJointAlbumDetail', { title })}
  />
);

/**
 * The row names whoever partnersOf finds for the song and shows its streams as a figure at the
 * end. It has no click handler, in contrast to the rows of joint albums.
 */
const FeatureRow = ({ song }: { song: Song }) => (
  <SongRow
    isArtist
    title={song.title}
    cover={song.coverArt || FIRST_COVER}
    line={sentence`ft. ${asNamed(partnersOf(song))}`}
    trailing={<RowFigure figure={song.streams} unit="streams" />}
  />
);
