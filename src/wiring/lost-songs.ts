import { takeOffPlaylists } from '../apps/soundify/playlists/lost-songs';
import { takeOffRecords } from '../business/merch/exclusives';
import { loseSoundtrack } from '../life/cinema/shoot';
import { takeOffAlbums, takeOffDraft } from '../music/album-creator/lost-songs';
import { onSongsGone } from '../music/catalog/works/purge';
import { dropWaysTo, dropWhatIsAbout } from '../music/catalog/works/traces';
import { takeOffCharts } from '../world/charts/lost-songs';

/**
 * Removes every trace of songs that were deleted, except for things that were said or happened: posts, news, awards,
 * campaigns and the ledger.
 */
onSongsGone.set([
  ['albums go on without them', takeOffAlbums],
  ['the album that is being made goes on without them', takeOffDraft],
  ["the player's playlists go on without them", takeOffPlaylists],
  ['vinyl records no longer list them', takeOffRecords],
  ['the film that is being shot goes on without them', loseSoundtrack],
  ['videos, clips and reviews go', dropWhatIsAbout],
  ['nothing that stays leads to them', dropWaysTo],
  ['the charts forget them', takeOffCharts],
]);
