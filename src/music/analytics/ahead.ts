import { notBuiltScreen } from '../../core/not-built';
import type { NoProps } from '../../core/page';
import type { Feature } from '../../shell/features';

declare module '../../core/page' {
  interface Screens {
    openVinylEdition: { id: number };
    openSnippetStudio: { id: number };
    openTikTokCreationForSong: { id: number };
    openVidTubeTeaserForSong: { id: number };
    openDanceChallengeStudio: { id: number };
    /** The video creator, set to an official music video of the song. */
    openVidTubeForSong: { id: number };
    openRadioHub: NoProps;
  }
}

/**
 * Where the page of a song leads and nobody has built a screen yet. Whoever builds one takes its line away; until then
 * the built one wins, because this is the first of all features.
 */
export const aheadOfSongs: Feature = {
  screens: {
    openVinylEdition: notBuiltScreen('Vinyl pressing'),
    openSnippetStudio: notBuiltScreen('Snippet studio'),
    openTikTokCreationForSong: notBuiltScreen('ClipTok videos'),
    openVidTubeTeaserForSong: notBuiltScreen('VidTube teasers'),
    openDanceChallengeStudio: notBuiltScreen('Dance challenges'),
    openVidTubeForSong: notBuiltScreen('VidTube Studio'),
    openRadioHub: notBuiltScreen('Radio'),
  },
};
