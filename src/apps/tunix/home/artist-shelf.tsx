/*
 * Draws a shelf of up to 12 artists, each card leading to the artist's collection page.
 */
import { CHART_DATA } from '../../../core/chart-world';
import { state } from '../../../core/state';
import { catalog } from '../catalogue';
import { Card } from '../pieces/card';
import { Shelf } from '../pieces/shelf';
import { visit } from '../way';
import { unknownArtist } from './unknown-artist';

const MOST = 12;

/** The first artists of the catalogue. Those of the player's songs lead. */
export function ArtistShelf() {
  // A Set keeps the order of first appearance. Empty names are dropped before the cut, so they
  // don't use up places.
  const names = [...new Set(catalog().map(({ artist }) => artist))].filter(Boolean).slice(0, MOST);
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
 * May be null or undefined, and the card then gets a drawn portrait.
 */
const pictureOf = (name: string): string | null | undefined =>
  name === state.name ? state.avatar : CHART_DATA.artists.find((artist) => artist.name === name)?.pic;
