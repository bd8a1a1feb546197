import { checkChirpGold } from '../apps/chirp/settings/badges';
import { beforeSave } from '../core/saving/save-game';
import { keepOpenAlbum } from '../music/album-creator/draft';
import { shortenGuestLists } from '../music/catalog/guest-lists';
import { repairPlayerOwnership } from '../music/catalog/ownership';
import { keepHype } from '../music/promotion/hype';
import { keepOpenSession } from '../music/studio/draft';
import { repairNpcChartArtwork } from '../world/charts/repair-world';

/** Runs before every save. */
beforeSave.set([
  ["the player's songs carry their name", repairPlayerOwnership],
  ['a song that is being made is kept as a draft', keepOpenSession],
  ['an album that is being made is kept as a draft', keepOpenAlbum],
  ['songs of others carry shipped covers', repairNpcChartArtwork],
  ['the gold tick needs its followers', checkChirpGold],
  ['guest lists stay short', shortenGuestLists],
  ['the hype of unreleased music never falls', keepHype],
]);
