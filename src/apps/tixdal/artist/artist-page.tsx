/*
 * Draws the artist page of the Tixdal app in a single component, with the header, royalties, top
 * project, top tracks, shelves and facts written out in turn. Streams, songs and albums come from
 * one call of artistFacts, name and picture from the player's profile, and money from
 * tixdalEarnings. Songs and albums lead to their pages through visit with their id.
 */
import { formatCompact, formatMoney, formatNumber } from '../../../core/format';
import { getPlayerPlatformAvatar, getPlayerPlatformName } from '../../../core/player-profile';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { Cover, FALLBACK_COVER } from '../../../ui/cover';
import { EmptyState } from '../../../ui/empty-state';
import { Below } from '../../../ui/growing';
import { Icon } from '../../../ui/icon';
import { RowText } from '../../../ui/row-text';
import { textSize } from '../../../ui/text-size';
import { Card, Facts, Foot, Row, Section, Shelf, TopBar } from '../pieces/pieces';
import { artistFacts } from '../plays';
import { tixdalEarnings, tixdalPlays } from '../royalties';
import look from '../tixdal.module.css';
import { visit } from '../way';
import css from './artist.module.css';

/**
 * Used for the top project and for the cards of both shelves, so their wording stays the same. The
 * header has a sentence of its own, as it also names the app.
 */
const inStreams = (plays: number): string => sentence`${formatCompact(plays)} streams`;

/**
 * The top project, the albums and the singles are dropped when there are none. Top Tracks keeps
 * its heading in that case and shows the empty state under it, so a new player still learns what
 * belongs there.
 */
export function ArtistPage() {
  const facts = artistFacts();
  // Each entry of albums, like topAlbum, pairs an album with its plays, while top and singles hold
  // bare songs whose plays are looked up by tixdalPlays as they are drawn. The order of top is
  // taken as it comes, and the row numbers are its positions counted from 1.
  const { onTixdal, top, topAlbum, albums, singles } = facts;
  // Its length picks the size of the heading. A name of 12 characters gets 56, one of 13 gets 46,
  // and one of 21 gets 36.
  const name = getPlayerPlatformName();
  // Tracks and Projects in the royalties box are the lengths of the lists drawn below, so they
  // always match the rows and cards. Total Releases in the About section takes its tracks from
  // facts.released instead. The checks on length compare with 0, since a bare 0 would be printed
  // as text.
  return (
    <>
      <TopBar>
        TIXDAL <Icon name="gem" class="ml-1 text-(--app)" />
      </TopBar>
      <header class={css.head}>
        <img src={getPlayerPlatformAvatar() || FALLBACK_COVER} alt="" draggable={false} />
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
        <p class="mt-2 text-ink-2">{sentence`${formatCompact(onTixdal)} streams on Tixdal`}</p>
      </header>
      <div class={css.paid}>
        <p class={look.print}>Tixdal Royalties</p>
        <b class={look.thin}>{formatMoney(tixdalEarnings())}</b>
        <dl>
          <div>
            <dt>Streams</dt>
            <dd>{formatCompact(onTixdal)}</dd>
          </div>
          <div>
            <dt>Tracks</dt>
            <dd>{top.length}</dd>
          </div>
          <div>
            <dt>Projects</dt>
            <dd>{albums.length}</dd>
          </div>
        </dl>
      </div>
      {topAlbum && (
        <Section title="Top Project">
          <div class={css.top}>
            <Cover src={topAlbum.album.coverArt} size={148} radius={2} />
            <RowText onClick={() => visit('album', { id: topAlbum.album.id })}>
              <span class={look.print}>Most Streamed</span>
              <span dir="auto" class={`mt-1.5 line-clamp-4 text-[25px] ${look.thin}`}>
                {topAlbum.album.title}
              </span>
              <span class="mt-2 block text-[13px] text-ink-2">{inStreams(topAlbum.plays)}</span>
            </RowText>
          </div>
        </Section>
      )}
      <Section title="Top Tracks">
        {top.map((song, index) => (
          <Row
            key={song.id}
            place={index + 1}
            title={song.title}
            line={formatNumber(tixdalPlays(song))}
            cover={song.coverArt}
            isExplicit={Boolean(song.explicit)}
            tag="GRAIN"
            onClick={() => visit('song', { id: song.id })}
          />
        ))}
        {top.length === 0 && (
          <EmptyState icon="music" title="No tracks yet">
            <p>Release music to see it here on Tixdal</p>
          </EmptyState>
        )}
      </Section>
      <Below>
        {albums.length > 0 && (
          <Section title="Albums & Projects">
            <Shelf items={albums}>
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
        )}
        {singles.length > 0 && (
          <Section title="Singles & EPs">
            <Shelf items={singles}>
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
        )}
        <Section title="About">
          <Facts
            facts={[
              ['Artist', state.name],
              ['Genre', state.genre],
              ['Total Releases', releases(facts.released, albums.length)],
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

/**
 * Only exactly 1 takes the singular: 1 and 0 give "1 track · 0 projects". Each half chooses its
 * form by its own number.
 */
const releases = (tracks: number, projects: number): string =>
  `${tracks === 1 ? '1 track' : `${tracks} tracks`} · ${projects === 1 ? '1 project' : `${projects} projects`}`;
