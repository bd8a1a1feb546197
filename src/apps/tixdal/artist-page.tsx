/*
 * Draws the player's own artist page in the Tixdal app, from the header and royalties down to the
 * shelves and facts. ArtistPage asks artistFacts once and passes the parts down, so the sections
 * agree on plays and order. Two things are fetched lower down: Royalties reads the earnings
 * itself, and rows of songs ask tixdalPlays for each song. Presses on albums and songs go through
 * visit, while going back from here closes the app.
 */
import { counted } from '../../common/counted';
import { formatCompact, formatMoney, formatNumber } from '../../core/format';
import { getPlayerPlatformAvatar, getPlayerPlatformName } from '../../core/player-profile';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { inSense } from '../../i18n/in-language';
import { sentence } from '../../i18n/sentence';
import { closeApp } from '../../shell/phone/open-app';
import { Cover, FALLBACK_COVER } from '../../ui/cover';
import { EmptyState } from '../../ui/empty-state';
import { Below } from '../../ui/growing';
import { Icon } from '../../ui/icon';
import { RowText } from '../../ui/row-text';
import { Shelf } from '../../ui/shelf';
import { textSize } from '../../ui/text-size';
import css from './artist.module.css';
import { Card, Facts, Foot, Row, Section, TopBar } from './pieces';
import { type AlbumOnTixdal, artistFacts } from './plays';
import { tixdalEarnings, tixdalPlays } from './royalties';
import look from './tixdal.module.css';
import { visit } from './way';

/**
 * The tag receives the figure apart from the word around it, so the phrase is handled as one
 * sentence with a slot.
 */
const inStreams = (plays: number): string => sentence`${formatCompact(plays)} streams`;

/**
 * The top tracks appear exactly once. With a top album they move down into Below, after it;
 * without one they take its place under the royalties. Albums and singles are left out when empty,
 * and the lengths are compared with 0 because Preact would print a bare 0.
 */
export function ArtistPage() {
  const facts = artistFacts();
  // onTixdal counts the streams shown as Tixdal's own, in the header and the royalties. The About
  // section uses facts.streams for the total and facts.released for the number of tracks, so its
  // figures may differ from those above.
  const { onTixdal, top, topAlbum, albums, singles } = facts;
  return (
    <>
      <TopBar end={['Settings', 'gear']} onBack={closeApp}>
        TIXDAL <Icon name="gem" class="ml-1 text-(--app)" />
      </TopBar>
      <Header plays={onTixdal} />
      <Actions />
      <Royalties
        figures={[
          ['Streams', formatCompact(onTixdal)],
          ['Tracks', top.length],
          ['Projects', albums.length],
        ]}
      />
      {topAlbum ? <TopProject {...topAlbum} /> : <TopTracks songs={top} />}
      <Below>
        {topAlbum && <TopTracks songs={top} />}
        {albums.length > 0 && <Albums albums={albums} />}
        {singles.length > 0 && <Singles songs={singles} />}
        <Section title="About">
          <Facts
            facts={[
              ['Artist', state.name],
              ['Genre', state.genre],
              [
                'Total Releases',
                `${counted(facts.released, 'track')} · ${counted(albums.length, 'project')}`,
              ],
              ['Total Streams', formatCompact(facts.streams)],
              ['Audio Quality', 'Studio Master · Full Grain'],
            ]}
          />
        </Section>
        <Foot lines={['Tixdal HiFi · Full Grain Audio', 'Lossless · Straight from the tape']} />
      </Below>
    </>
  );
}

function Header({ plays }: { plays: number }) {
  // The longer the name, the smaller it is set: up to 12 characters at 56, 13 to 20 at 46, and
  // from 21 at 36.
  const name = getPlayerPlatformName();
  // The fallback cover also replaces an avatar that is an empty string, since the test is for any
  // falsy value.
  return (
    <header class={css.head}>
      <img class="fills-frame" src={getPlayerPlatformAvatar() || FALLBACK_COVER} alt="" draggable={false} />
      <p>
        <span class={look.tag}>HiFi Master</span>
      </p>
      <h1
        dir="auto"
        class={`mt-3 ${look.thin}`}
        style={{ fontSize: textSize(name.length > 20 ? 36 : name.length > 12 ? 46 : 56) }}
      >
        {name}
      </h1>
      <p class="mt-2 text-ink-2">{sentence`${formatCompact(plays)} streams on Tixdal`}</p>
    </header>
  );
}

/** What the page of every artist has. Nobody plays or follows themselves here. */
const Actions = () => (
  <div class={css.actions}>
    <button type="button" class={css.following}>
      {inSense('Following', 'an account')}
    </button>
    <button type="button" aria-label="More">
      <Icon name="ellipsis" />
    </button>
    <button type="button" aria-label="Shuffle" class="ml-auto">
      <Icon name="shuffle" />
    </button>
    <button type="button" aria-label="Play" class={css.play}>
      <Icon name="play" />
    </button>
  </div>
);

/**
 * Takes the three small figures from the page but computes the sum of money itself through
 * tixdalEarnings.
 */
const Royalties = ({
  figures,
}: {
  /**
   * Figures arrive ready to show, so large ones must be formatted by the caller. The name is also
   * the key and has to be unique in the list.
   */
  figures: readonly (readonly [name: string, figure: string | number])[];
}) => (
  <div class={css.paid}>
    <p class={look.print}>Tixdal Royalties</p>
    <b class={look.thin}>{formatMoney(tixdalEarnings())}</b>
    <dl>
      {figures.map(([name, figure]) => (
        <div key={name}>
          <dt>{name}</dt>
          <dd>{figure}</dd>
        </div>
      ))}
    </dl>
  </div>
);

/**
 * Takes the album together with its plays, just as artistFacts pairs them, so nothing is counted
 * again. A long title is cut after four lines.
 */
const TopProject = ({ album, plays }: AlbumOnTixdal) => (
  <Section title="Top Project">
    <div class={css.top}>
      <Cover src={album.coverArt} size={148} radius={2} />
      <RowText onClick={() => visit('album', { id: album.id })}>
        <span class={look.print}>Most Streamed</span>
        <span dir="auto" class={`mt-1.5 line-clamp-4 text-[25px] ${look.thin}`}>
          {album.title}
        </span>
        <span class="mt-2 block text-[13px] text-ink-2">{inStreams(plays)}</span>
      </RowText>
    </div>
  </Section>
);

/**
 * Numbers the songs in the order given and sorts nothing. Plays are written out in full here,
 * while the singles below show them in compact form. Without songs the empty state replaces the
 * whole section, heading included.
 */
const TopTracks = ({ songs }: { songs: readonly Song[] }) =>
  songs.length === 0 ? (
    <EmptyState icon="music" title="No tracks yet">
      <p>Release music to see it here on Tixdal</p>
    </EmptyState>
  ) : (
    <Section title="Top Tracks">
      {songs.map((song, index) => (
        <Row
          key={song.id}
          place={index + 1}
          title={song.title}
          line={formatNumber(tixdalPlays(song))}
          cover={song.coverArt}
          isExplicit={Boolean(song.explicit)}
          tag="GRAIN"
          hasDots
          onClick={() => visit('song', { id: song.id })}
        />
      ))}
    </Section>
  );

/**
 * Each item brings its plays along, and they share the card's second line with the type. An album
 * without a type is called Album.
 */
const Albums = ({ albums }: { albums: readonly AlbumOnTixdal[] }) => (
  <Section title="Albums & Projects">
    <Shelf items={albums} class="gap-4.5">
      {({ album, plays }) => (
        <Card
          key={album.id}
          title={album.title}
          line={`${inStreams(plays)} · ${album.type || 'Album'}`}
          cover={album.coverArt}
          tag="MASTER"
          onClick={() => visit('album', { id: album.id })}
        />
      )}
    </Shelf>
  </Section>
);

/**
 * These are plain songs without a count attached, so each card asks tixdalPlays for its own.
 */
const Singles = ({ songs }: { songs: readonly Song[] }) => (
  <Section title="Singles & EPs">
    <Shelf items={songs} class="gap-4.5">
      {(song) => (
        <Card
          key={song.id}
          title={song.title}
          line={inStreams(tixdalPlays(song))}
          cover={song.coverArt}
          tag="GRAIN"
          onClick={() => visit('song', { id: song.id })}
        />
      )}
    </Shelf>
  </Section>
);
