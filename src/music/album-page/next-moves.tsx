/*
 * Offers ways to keep a released album going, as tiles that open other screens. What a tile says
 * and does depends on the album: a deluxe edition or reissue that exists is opened instead of
 * created, and a listening party or film that is done loses its action. A tile without a run
 * function has nothing to start. The film tile is also used by the promotion section before the
 * release.
 */
import { open } from '../../core/page';
import type { Project } from '../../core/record/project';
import { ActionTiles, type TileAction } from '../../ui/action-tiles';
import { Section } from '../../ui/section';
import { deluxeStateOf, reissueOf } from '../editions/deluxe-state';
import type { SectionProps } from './section-props';

/** Ideas for keeping a released album in people's minds. */
export function NextMoves({ album }: SectionProps) {
  const { id, listeningPartyHosted } = album;
  const actions: TileAction[] = [
    deluxe(album),
    reissue(album),
    {
      icon: 'record-vinyl',
      name: 'Press vinyl',
      line: 'Create physical copies',
      run: () => open('pressVinylForProject', { id }),
    },
    {
      icon: 'champagne-glasses',
      name: 'Listening party',
      line: listeningPartyHosted ? 'Already hosted' : 'Generate buzz and fans',
      run: listeningPartyHosted ? undefined : () => open('hostListeningParty', { id }),
    },
    albumFilm(album, 'Create a documentary or visual album'),
  ];
  return (
    <Section label="Extend the era" title="Next moves">
      <ActionTiles actions={actions} chevrons />
    </Section>
  );
}

/**
 * The order of the cases matters. An album that is itself an edition gets a locked tile, then a
 * linked deluxe gets a link, and what remains may create one.
 */
function deluxe(album: Project): TileAction {
  const state = deluxeStateOf(album);
  // The type text is checked as well as the link between albums. The word must stand alone in any
  // case of letters, so "Deluxe Edition" matches and "Deluxes" doesn't.
  if (state.kind === 'edition' || /\bdeluxe\b/i.test(album.type)) {
    return { icon: 'lock', name: 'Deluxe edition', line: 'This project is already a deluxe edition' };
  }
  if (state.kind === 'exists') {
    const { id, title } = state.deluxe;
    // An edition with an empty title still gets a readable line.
    const line = title || 'Open the linked deluxe edition';
    return { icon: 'gem', name: 'View deluxe', line, run: () => open('showProjectDetails', { id }) };
  }
  return {
    icon: 'layer-group',
    name: 'Create deluxe',
    line: 'Add bonus tracks and relaunch',
    run: () => open('createDeluxeVersion', { id: album.id }),
  };
}

/**
 * Works like the deluxe tile but without a locked case: an existing reissue is opened under its
 * title, otherwise a new one is offered.
 */
function reissue(album: Project): TileAction {
  const made = reissueOf(album);
  const icon = 'compact-disc';
  if (made) {
    const { id, title } = made;
    return { icon, name: 'View reissue', line: title, run: () => open('showProjectDetails', { id }) };
  }
  return {
    icon,
    name: 'Create reissue',
    line: 'Add 1–2 new songs for a fresh single',
    run: () => open('createReissueVersion', { id: album.id }),
  };
}

/** An album film can be made before or after the release, but only once. */
export const albumFilm = ({ id, movieCreated }: Project, offer: string): TileAction => ({
  icon: 'film',
  name: 'Album film',
  line: movieCreated ? 'Already produced' : offer,
  run: movieCreated ? undefined : () => open('_albumCreateMovie', { id }),
});
