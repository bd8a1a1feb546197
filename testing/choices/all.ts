import { inTheAlbumCreator, withAlbums } from './albums';
import { inTheMagazines, inTheMail, onSoundify } from './apps';
import { atTheAwards } from './awards';
import { withBreaks } from './breaks';
import { withALabel, withAManager, withLabelMates, withTheBank } from './business';
import { onChirp, withTheAccount } from './chirp';
import type { Ideas } from './choice';
import { inTheIndustry } from './industry';
import { inLife, inLuxury, withThePress } from './life';
import { withAStore } from './merch';
import { withFans, withOldMusic } from './old-music';
import { forAlbums, forSongs } from './promotion';
import { onTheRadio } from './radio';
import { withReleases } from './releases';
import { onStage } from './stage';
import { inTheStudio, withRecordings } from './studio';
import { onTour } from './tours';

/** Everything a player can do. Whoever builds more adds a line. */
export const IDEAS: Ideas = {
  ...inTheStudio,
  ...withRecordings,
  ...inTheAlbumCreator,
  ...withAlbums,
  ...withReleases,
  ...forSongs,
  ...forAlbums,
  ...onTheRadio,
  ...onChirp,
  ...withTheAccount,
  ...onSoundify,
  ...inTheMagazines,
  ...inTheMail,
  ...withAManager,
  ...withALabel,
  ...withLabelMates,
  ...withTheBank,
  ...withAStore,
  ...inLife,
  ...inLuxury,
  ...withThePress,
  ...onStage,
  ...onTour,
  ...inTheIndustry,
  ...atTheAwards,
  ...withBreaks,
  ...withOldMusic,
  ...withFans,
};
