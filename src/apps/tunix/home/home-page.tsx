import { state } from '../../../core/state';
import { inLanguage } from '../../../i18n/in-language';
import { sentence } from '../../../i18n/sentence';
import { Below } from '../../../ui/growing';
import { newSongs, own } from '../catalogue';
import { Card } from '../pieces/card';
import { ChartCard, editorialCards, SongCard } from '../pieces/cards';
import { Concerts } from '../pieces/concerts';
import { PageHead } from '../pieces/page-head';
import { Shelf } from '../pieces/shelf';
import { REGIONS } from '../regions';
import { visit } from '../way';
import { ArtistShelf } from './artist-shelf';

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
          overlay={sentence`${state.name}\nEssentials`}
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

export const TopCharts = () => (
  <Shelf title="Weekly Top 100">
    {REGIONS.map((region) => (
      <ChartCard key={region.key} region={region} />
    ))}
  </Shelf>
);

interface MixProps {
  of: string;
  title: string;
  line: string;
  picture?: string | null;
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
