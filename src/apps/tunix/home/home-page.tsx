/*
 * Builds the Home tab from shelves of cards: editorial playlists, personal mixes, concerts, new
 * releases, artists and charts. The lists are read from the catalogue and the state while drawing,
 * so the page holds no state of its own. Mixes and artists open the same collection page and
 * differ only in the key they pass.
 */
import { CHART_DATA } from '../../../core/chart-world';
import { state } from '../../../core/state';
import { inLanguage } from '../../../i18n/in-language';
import { Below } from '../../../ui/growing';
import { initials } from '../../../ui/initials';
import { catalog, newSongs, own } from '../catalogue';
import { Card, ChartCard, editorialCards, SongCard } from '../pieces/cards';
import { Concerts } from '../pieces/concerts';
import { PageHead } from '../pieces/page-head';
import { Shelf } from '../pieces/shelf';
import { REGIONS } from '../regions';
import { visit } from '../way';

/**
 * The mixes stand in an array, so each needs a `key`. The picture of a mix is missing while there
 * are no songs, which its card must accept. The line break in the overlay puts the player's name
 * above "Essentials".
 */
export const HomePage = () => (
  <>
    <PageHead title="Home" />
    <Shelf title="Editorial Playlists">{editorialCards()}</Shelf>
    <Shelf title="Made for You">
      {[
        <Mix
          key="new"
          of="new"
          title={inLanguage('New Music Mix')}
          line="Recent releases from your world"
          picture={newSongs()[0]?.cover}
        />,
        <Mix
          key="station"
          of="station"
          title={inLanguage('Personal Station')}
          line="Your catalogue, rediscovered"
          picture={own()[0]?.cover}
        />,
        <Mix
          key="essentials"
          of="essentials"
          title={inLanguage('Essentials')}
          overlay={`${state.name}\n${inLanguage('Essentials')}`}
          line="Your defining songs"
          picture={state.avatar}
        />,
      ]}
    </Shelf>
    <Below>
      <Concerts />
      <Shelf title="New Releases for You">
        {newSongs()
          .slice(0, 10)
          .map((track) => (
            <SongCard key={track.id} track={track} />
          ))}
      </Shelf>
      <ArtistShelf />
      <TopCharts />
    </Below>
  </>
);

/**
 * Shared with the New tab.
 */
export const TopCharts = () => (
  <Shelf title="Weekly Top 100">
    {REGIONS.map((region) => (
      <ChartCard key={region.key} region={region} />
    ))}
  </Shelf>
);

interface MixProps {
  /**
   * The second half of the key, after `mix:`. It must be a name in the `MIXES` table, or the page
   * finds nothing and closes.
   */
  of: string;
  title: string;
  line: string;
  picture?: string | null;
  /**
   * The words on the picture. The title stands there if this is left out.
   */
  overlay?: string;
}

const Mix = ({ of, title, line, picture, overlay = title }: MixProps) => (
  <Card
    title={title}
    line={line}
    picture={picture}
    overlay={overlay}
    onClick={() => visit('collection', { of: `mix:${of}` })}
  />
);

const MOST_ARTISTS = 12;

/** The first artists of the catalogue. Those of the player's songs lead. */
function ArtistShelf() {
  // For songs by A, B, A and an empty name, this gives A and B. The names must be unique because
  // they are also the keys of the cards.
  const names = [...new Set(catalog().map(({ artist }) => artist))].filter(Boolean).slice(0, MOST_ARTISTS);
  return (
    <Shelf title="Popular Artists">
      {names.map((name) => (
        <Card
          key={name}
          title={name}
          line="Artist"
          picture={pictureOf(name) || unknownArtist(name)}
          onClick={() => visit('collection', { of: `artist:${name}` })}
        />
      ))}
    </Shelf>
  );
}

/**
 * The player is checked first, so their avatar wins over a chart artist of the same name. An empty
 * result makes the shelf draw initials instead.
 */
const pictureOf = (name: string): string | null | undefined =>
  name === state.name ? state.avatar : CHART_DATA.artists.find((artist) => artist.name === name)?.pic;

/** A portrait for artists without a picture: a head in the dark, with their initials. */
const unknownArtist = (name: string): string =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 200 200"><path fill="#1b181f" d="M0 0h200v200H0z"/><g fill="#4b4453"><circle cx="100" cy="74" r="38"/><path d="M22 200c0-50 34-74 78-74s78 24 78 74z"/></g><text x="100" y="188" text-anchor="middle" font-family="Arial" font-weight="800" font-size="40" fill="#f8f3ea">${initials(name)}</text></svg>`,
  )}`;
