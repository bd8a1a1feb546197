import { state } from '../../core/state';

/**
 * On label compilations, older versions stored all guests of a track as one name, the player among them. This names
 * whoever leads the track, and lists the others.
 */
export function splitJointNames(): void {
  for (const song of state.songs) {
    const { jointAlbum, isFeature, mainArtist, collabArtist, collabs } = song;
    if (!jointAlbum || !collabArtist) continue;
    const partner = isFeature ? mainArtist : collabs[0]?.name;
    if (!partner || partner === collabArtist.name) continue;
    // The player's name can be a part of another one, and have a comma itself.
    const others = `, ${collabArtist.name}, `
      .replace(`, ${state.name}, `, () => ', ')
      .split(', ')
      .filter(Boolean);
    if (isFeature) song.collabs = others.map((name) => ({ name, price: 0 }));
    song.collabArtist = { name: partner };
  }
}
